namespace Canglan.Game.World;

/// <summary>A place where an adventure waits.</summary>
[MessagePackObject(true)]
public sealed class AdventureData : InteractionData
{
    public const int DEFAULT_ROUND = 12;

    public string adventureID = "";

    /// The strength of whoever is there.
    public int diffcult;

    /// <summary>The title whose bearers are as strong.</summary>
    [IgnoreMember] public string DiffcultLevel => LevelByAdventure.Instance.GetTitleByStreath(diffcult);
    [IgnoreMember] public Rarity DiffcultRariry => CharacterTypeMgr.Instance.GetRarity(DiffcultLevel);

    [IgnoreMember] public override Action? OnClickEnter => () => AdventureWindow.I.Show(this);

    public void Init(Loc pos, Adventure adventure)
    {
        currentPos = pos;
        roundLeft = DEFAULT_ROUND + Host.Current.Random.Next(-5, 5);
        adventureID = adventure.advenTureID;
        diffcult = adventure.streath;
    }

    /// <summary>After a load: the same den may be easier or harder by now.</summary>
    public void Measure() => diffcult = Definition?.streath ?? diffcult;

    public override string GetName() => Definition?.adventureName ?? "";
    public override string GetDes() => Definition?.adventureDes ?? "";
    public override string GetDes_Second() =>
        $"危险[{Definition?.streath}]{ColorMgr.Package(DiffcultLevel, ColorMgr.GetRarityColor(DiffcultRariry))} ";
    public override string ToString() => $"{base.ToString()}adventureID:{adventureID} diffcult:{diffcult}";

    Adventure? Definition => AdventureAssetMgr.Instance.Get(adventureID);
}
