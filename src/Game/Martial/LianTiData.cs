namespace Canglan.Game.Martial;

/// <summary>An art that hardens the body.</summary>
[MessagePackObject(true)]
public sealed class LianTiData : GongFaData
{
    public int hpAddtional, defAddtional;

    /// They count only at mastery.
    public List<AttAmount> attAmounts = [];

    [IgnoreMember] public int hpAddtionFix => AtLevel(hpAddtional);
    [IgnoreMember] public int defAddtionalFix => AtLevel(defAddtional);

    public override string GetFirstDes() => throw new NotImplementedException();
    public override string GetDes() => throw new NotImplementedException();

    protected override void SectImprove() => throw new NotImplementedException();
    protected override void FamilyImprove() => throw new NotImplementedException();

    int AtLevel(int amount) => Level > 9 ? amount : (int)((Level + 1) / 10f * amount);
}
