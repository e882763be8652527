/*
 * Gives the player one piece of equipment on completion, and takes its card, rarity and origin
 * note from that same item.
 */
namespace Canglan.Game.Missions;

[MessagePackObject(true)]
public sealed class EquipmentReward : MissionReward
{
    public EquiomentData result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override ViewData GetReward() => new(result, "装备");
    public override int GetRarity() => result.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}
