namespace Canglan.Game.Law;

/// <summary>
/// Somebody in a gang, as the rest of the game deals with people. Their place and the notes about them are those of the
/// <see cref="BangPaiMember"/>, who is saved; this is not.
/// </summary>
[NeverSaved]
public sealed partial class BangPaiMemberBehavior : CharacterBehavior
{
    public BangPaiMemberBehavior(BangPaiMember member) =>
        (this.member, character, npcInfos) = (member, member.characterEntity!, member.npcInfos);

    public BangPaiMember member { get; }

    public override Loc currentPos
    {
        get => member.currentLocation;
        set => member.currentLocation = value;
    }

    /// <summary>In prison he is on no cell.</summary>
    public override bool HasDistance() => currentPos != BangPaiMember.Nowhere;

    public override bool IsInWorld => member.characterEntity == character;
}
