namespace Canglan.Game.Items;

public sealed class ReturnDamageEffect : EquipEffect
{
    const float Share = 0.2f;

    public DamageMode mode;

    /// <summary>However hard the blow was, it is the wearer's own inner force that answers.</summary>
    public override void CharacterHit(EntityUnit self, EntityUnit from)
    {
        from.OnHitDamage(mode, (int)MathF.Round(Share * self.baseneiDamage), defenceEffect: 1, "无");
        Show(self);
    }

    protected override string Describe(EquiomentData piece) =>
        "受到伤害时,根据伤害量,反弹给对方" + Value($"{Localization.GetStr($"{mode}")}伤害");
}
