/*
 * Holds the full speed and effect rates of a light-body art and gives out the part that Scale
 * allows at the present level. AttachToCharacter itself passes on just the speed; the effects are
 * scaled through GetScaledEffectRate, here for the text. Enhance and the improvements change the
 * stored full amounts.
 */
namespace Canglan.Game.Martial;

/// <summary>An art that lightens the body: speed, and now and then a stance at the beginning of a fight.</summary>
[MessagePackObject(true)]
public sealed class QingGongData : GongFaData
{
    /// The chance of the stance, in percent.
    public const int FixedJiaShiRate = 30;

    public List<EffectAmount> effectAmount = [];
    public int speed;
    public float sameSectBuff;

    /// <summary>
    /// Stays unrounded; FormatRate cuts it down for display only.
    /// </summary>
    public float GetScaledEffectRate(EffectAmount effect) => Scale * effect.rate;
    /// <summary>
    /// At level 5 Scale is 0.55, so a speed of 32 gives 17.6, rounded to 18.
    /// </summary>
    public int GetScaledSpeed() => (int)MathF.Round(Scale * speed);

    public override void AttachToCharacter(Character character)
    {
        base.AttachToCharacter(character);
        character.Statu.speedAddtionl += GetScaledSpeed();
    }

    public override string GetFirstDes()
    {
        ApplyFamilyImproveIfNeeded();
        // Once IsDne holds, the full value is no longer shown beside the present one.
        var limit = IsDne ? "" : $"/<color={TextColor.DarkGrey}>{speed}</color>";
        return $"运转效果:速度<color={TextColor.Slate}>{GetScaledSpeed()}</color>{limit}。架势几率<color={TextColor.Slate}>{FixedJiaShiRate}%</color>\n" +
            $"(<color={MasteryColor}>当前修习阶段：{(Level == 0 ? "基础" : GetLevelDes(Level))}</color>)";
    }

    public override string GetDes()
    {
        ApplyFamilyImproveIfNeeded();
        return $"战斗开始时架势（{FixedJiaShiRate}%），增加:" + string.Join(',', effectAmount.Select(Describe));
    }

    public override void Enhance(float factor)
    {
        base.Enhance(factor);
        speed = Raised(speed, factor);
        ImproveEffects(factor);
    }

    /// <summary>
    /// Raises the effects and leaves speed as it is, where FamilyImprove raises both.
    /// </summary>
    protected override void SectImprove() => ImproveEffects(1.2f);

    protected override void FamilyImprove()
    {
        speed = (int)(speed * 1.2f);
        ImproveEffects(1.2f);
    }

    /// <summary>
    /// Cuts each rate to a whole number, so 36 times 1.2 gives 43, and repeated raises can lose a
    /// little each time.
    /// </summary>
    void ImproveEffects(float factor) => effectAmount =
        [.. effectAmount.Select(effect => effect with { rate = MathF.Truncate(effect.rate * factor) })];

    string Describe(EffectAmount effect)
    {
        var limit = IsDne ? "" : $"/<color={TextColor.DarkGrey}>{FormatRate(effect.rate)}</color>";
        return $"[{Localization.GetStr(effect.effId)}]<color={TextColor.Slate}>{FormatRate(GetScaledEffectRate(effect))}</color>{limit}";
    }

    static string FormatRate(float rate) => $"{MathF.Floor(rate)}";

    /// A tenth for the beginner, the whole at mastery.
    float Scale => Math.Clamp(Level / 10f, 0, 1) * 0.9f + 0.1f;
}
