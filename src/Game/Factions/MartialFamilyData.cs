namespace Canglan.Game.Factions;

/// <summary>A martial family: a clan with a name, a head, arts of its own and an enemy.</summary>
[MessagePackObject(true)]
public sealed partial class MartialFamilyData : IGetRelation, IRival
{
    public string familyId = "", surname = "", familyName = "";

    /// Its story, with colours, written once.
    public string familyDescription = "";
    public RelationDataInfo relation;

    /// -1 without one.
    public int enemyBangPaiId = -1;
    public string enemyFamilyId = "";
    public AreaDataInfo areaDataInfo = new() { areaName = "" };

    /// The character that runs through its names.
    public string namingKey = "";
    public string familyThemeName = "";

    /// One for each grade, all different.
    public List<string> rarityTokens = [];
    public string familySpecialTokenA = "", familySpecialTokenB = "";

    /// The two above together: the names of its arts begin so.
    public string familyGongFaPrefix = "";

    /// -1 without one.
    public int titleStyleId = -1;
    public string titleStyleName = "";
    public List<string> memberCharacterIds = [];

    /// Its head: the id, then name, title on the ladder and title in the family, as they were when chosen.
    public string leaderCharacterId = "", leaderName = "", leaderTitle = "", leaderRoleTitle = "";
    public List<string> ancestorNames = [];
    public List<GongFaData> familyGongFaDatas = [], familyCollectionGongFaDatas = [];

    string IFaction.Name => familyName;
    ref AreaDataInfo IFaction.Home => ref areaDataInfo;
    string IRival.Id => familyId;
    ref string IRival.Enemy => ref enemyFamilyId;

    public RelationDataInfo RelationDataInfo() => relation;
}
