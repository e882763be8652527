namespace Canglan.Game.Items;

/// <summary>What a fine piece does beside its numbers. All pieces of a name share it, so it remembers nothing.</summary>
[Kinds(typeof(AddtionHp), typeof(AddtionWuXing), typeof(AttribureEffect), typeof(HealEffect),
    typeof(WuXingStreath), typeof(AddtionDamageEffect), typeof(ReturnDamageEffect))]
public abstract class EquipEffect
{
    public string effectName = "";

    /// The main type of the pieces that can have it.
    public string targetEquipType = "";

    public virtual void OnCharacterRefresh(Character character, EquiomentData piece) { }

    /// <summary>Comes first, before health is worked out.</summary>
    public virtual void OnCharacterRefreshHp(Character character, EquiomentData piece) { }

    /// <summary>The wearer has made a move of an attack.</summary>
    /// <param name="damageRate">The move's share of the attack.</param>
    public virtual void CharacterAttack(EntityUnit self, EntityUnit target, DamageMode damageMode, float damageRate) { }

    /// <summary>The wearer's attack is over.</summary>
    public virtual void CharacterAttackDone(EntityUnit self, EntityUnit target, string weaponType) { }

    /// <summary>A blow has reached the wearer.</summary>
    public virtual void CharacterHit(EntityUnit self, EntityUnit from) { }

    /// <summary>One line, with its colours.</summary>
    public string GetDes(EquiomentData piece) => $"[<color={TextColor.Red}>{effectName}</color>]{Describe(piece)}";

    protected abstract string Describe(EquiomentData piece);

    protected void Show(EntityUnit wearer) => wearer.Fight.Tell(new EquipmentActed(wearer, effectName, targetEquipType));

    protected static string Value(string words) => $"<color={TextColor.DeepBlue}>{words}</color>";
}
