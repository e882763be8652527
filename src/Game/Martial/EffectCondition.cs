namespace Canglan.Game.Martial;

/// <summary>What must hold in a fight before an art's further effect comes.</summary>
public abstract class EffectCondition
{
    public abstract bool Check(Character character, Character target);
}

/// <summary>Our main element restrains theirs.</summary>
public sealed class WuXingKeZhiCheck : EffectCondition
{
    public override bool Check(Character character, Character target) =>
        WuXingMgr.IsXiangKe(character.MainWuXing, target.MainWuXing);
}

/// <summary>Our own elements flow well.</summary>
public sealed class WuXingZhengCheck : EffectCondition
{
    public override bool Check(Character character, Character target) => WuXingMgr.Instance.IsGood(character.currentEffectID);
}

/// <summary>They don't.</summary>
public sealed class WuXingFuCheck : EffectCondition
{
    public override bool Check(Character character, Character target) => !WuXingMgr.Instance.IsGood(character.currentEffectID);
}
