namespace Canglan.Game.Characters;

partial class Character
{
    static readonly WuXingXiangXing[] phases =
        [WuXingXiangXing.Jin, WuXingXiangXing.Mu, WuXingXiangXing.Shui, WuXingXiangXing.Huo, WuXingXiangXing.Tu];

    [IgnoreMember] public bool IsPlayer => characterId == CHRARCTER_ID;

    [IgnoreMember] public float RelationWithPlayer
    {
        get => Math.Clamp(relationWithPlayer + relationWithPlayer_Fix, -100, 100);
        set => relationWithPlayer = value;
    }

    /// <summary>The numbers that count; read these rather than the field.</summary>
    [IgnoreMember] public CharacterStatu Statu
    {
        get => GetStatu();
        set => SetStatu(value);
    }

    [IgnoreMember] public int AllAtt =>
        Statu.gengu + Statu.wuxing + Statu.meili + Statu.qili + Statu.lingMin + Statu.congHui;

    /// <summary>The place of their martial score on the ladder of adventures.</summary>
    [IgnoreMember] public int Streath => LevelByAdventure.Instance.GetIndex(CharacterTypeMgr.Instance.GetTitle(WuXue()));

    [IgnoreMember] public WuXingXiangXing MainWuXing => phases.MaxBy(Combat.GetWuXing);
    [IgnoreMember] public WuXingXiangXing SecondWuXing => phases.Where(phase => phase != MainWuXing).MaxBy(Combat.GetWuXing);

    /// <summary>The arts that they fight with: the equipped ones, or all when none is.</summary>
    [IgnoreMember] public List<WuGongData> AllEquipWoGong
    {
        get
        {
            List<WuGongData> all = [.. learnedGongFaDatas.OfType<WuGongData>()];
            List<WuGongData> equipped = [.. all.Where(art => art.equip)];
            return equipped.Count > 0 ? equipped : all;
        }
    }

    /// <summary>The seven worn slots, empty ones included. The mount isn't among them.</summary>
    [IgnoreMember] public List<EquiomentData?> allWearEquips => [wp, head, body, shoe, j1, j2, j3];

    /// <summary>What they fight with, such as 剑; empty for bare hands.</summary>
    [IgnoreMember] public string WeaponInHand => EquiomentData.IsWorn(wp) ? wp.subType : "";

    public int GetEquippedWuGongCount() => learnedGongFaDatas.OfType<WuGongData>().Count(art => art.equip);

    public virtual CharacterStatu GetStatu() => statu;
    public virtual void SetStatu(CharacterStatu value) => statu = value;
}
