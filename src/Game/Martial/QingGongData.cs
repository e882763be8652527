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

    public float GetScaledEffectRate(EffectAmount effect) => Scale * effect.rate;
    public int GetScaledSpeed() => (int)MathF.Round(Scale * speed);

    public override string GetFirstDes() => throw new NotImplementedException();
    public override string GetDes() => throw new NotImplementedException();

    protected override void SectImprove() => throw new NotImplementedException();
    protected override void FamilyImprove() => throw new NotImplementedException();

    /// A tenth for the beginner, the whole at mastery.
    float Scale => Math.Clamp(Level / 10f, 0, 1) * 0.9f + 0.1f;
}
