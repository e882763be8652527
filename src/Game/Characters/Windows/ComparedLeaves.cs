namespace Canglan.Game.Characters;

/// <summary>A piece of equipment on its leaf, and beside it what the player wears in its place, with the difference.</summary>
public sealed class ComparedLeaves
{
    EquiomentData current = null!;
    Character owner = null!;

    public ComparedLeaves(Control? close = null)
    {
        Leaf = new(close);
        Worn = new(Describe);
    }

    public EquipmentLeaf Leaf { get; }
    public EquipmentSubDetial Worn { get; }

    /// <param name="character">Whose piece it is, or is to be.</param>
    /// <param name="isWorn">Then there is nothing to compare it with.</param>
    public void Show(EquiomentData e, Character character, bool isWorn = false)
    {
        (current, owner) = (e, character);
        Leaf.Show(e, isWorn);
        if (!isWorn && owner.IsPlayer) Worn.CompareWith(e, owner);
        else Worn.SetActive(false);
        Describe();
    }

    /// <summary>Writes the difference into both descriptions.</summary>
    void Describe()
    {
        var extra = DianJiEffectApplier.GetExtraForgeLevel(owner);
        var other = Worn.ActiveSelf ? Worn.Current : null;
        Leaf.Description = EquipmentDetialDiffTextBuilder.BuildWithDelta(current.GetDes(extra), current, other, extra);
        if (other == null) return;
        Worn.Show(other, isWorn: false);   // so that both qualities are judged alike
        Worn.Description = EquipmentDetialDiffTextBuilder.BuildWithDelta(other.GetDes(extra), other, current, extra);
    }
}
