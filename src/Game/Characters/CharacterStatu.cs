namespace Canglan.Game.Characters;

/// <summary>
/// A person's numbers. What is innate stands in <see cref="self"/> and how hurt they are in <see cref="currrentHpRate"/>; the
/// rest is worked out anew at every refresh, so changing it lasts only until the next one.
/// </summary>
[MessagePackObject(true)]
public sealed partial class CharacterStatu
{
    public int baseHp = 100, hpLimit, currentHp;

    /// Innate; then what gear, arts and effects give; then what the sect gives.
    public AttInfos self, addtional, sect;
    public string sectID = "";
    public AddtionGongFa addtionGongFa;
    public int gongfaWaiAtt, gongfaNeiAtt, gongfaWaiDef, gongfaNeiDef;
    public int speedAddtionl;
    public int waiAtt, neiAtt, waiDef, neiDef;

    /// The same four before the five elements count.
    public int waiAttBase, neiAttBase, waiDefBase, neiDefBase;
    public int speed, evade, critical;
    public int hpAddtional;
    public float criticalDamageFix;

    /// The share of health left. It lasts; the number of points follows from it.
    public float currrentHpRate;

    public void Init()
    {
        hpAddtional = speedAddtionl = 0;
        gongfaWaiAtt = gongfaNeiAtt = gongfaWaiDef = gongfaNeiDef = 0;
        waiAttBase = neiAttBase = waiDefBase = neiDefBase = 0;
    }

    public void FirstInitHp()
    {
        currrentHpRate = 1;
        currentHp = hpLimit;
    }

    public void OnHpChange() => currrentHpRate = (float)currentHp / hpLimit;

    public void SetHpWithRate() => currentHp = Math.Max(1, (int)MathF.Round(currrentHpRate * hpLimit));
}
