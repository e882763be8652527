/*
 * Lists the pieces that a character carries; Show copies them, so later changes need another Show.
 */
namespace Canglan.Game.Characters;

/// <summary>The equipment that a person carries.</summary>
public sealed class EquipmentUIRoot()
    : ScrollList<EquiomentData>(new SKSize(370, 102), data => new EquipmentUI(data, funtion: true, delete: true))
{
    public void Show(Character character) => Items = [.. character.equiomentData];
}
