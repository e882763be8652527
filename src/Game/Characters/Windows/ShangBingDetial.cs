namespace Canglan.Game.Characters;

/// <summary>What an injury does to its bearer, and the way to treat it.</summary>
public sealed class ShangBingDetial : WindowInstance<ShangBingDetial>
{
    public void Show(BodyPart part, float rate) => throw new NotImplementedException();
}
