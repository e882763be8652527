namespace Canglan.Game.Law;

/// <summary>A gang: a leader, two 贼首, six 头目 and ten members. The places in the lists say who stands under whom.</summary>
[MessagePackObject(true)]
public sealed partial class BangPaiData : IFaction
{
    /// Under which 头目 each of the ten members stands.
    static readonly int[][] memberToTouMuMap = [[0], [0, 1], [1], [1, 2], [2], [3], [3, 4], [4], [4, 5], [5]];

    public string bangPaiName = "";
    public int bangPaiID;
    public AreaDataInfo areaDataInfo = new() { areaName = "" };
    public float effective;
    public BangPaiMember? leader;
    public List<BangPaiMember> zeiShou = [], toumu = [], members = [];
    public float streagth, wealth;
    public BangPaiConfig bangPaiConfig = new();
    public Loc baseLocation, territoryCenter;
    public int territoryRadius = 15;
    public float reputation = 100;

    /// Ids of members whom the player has found out, and of those who have died, even if they came back.
    public List<string> foundMemberIds = [], deadMemberIds = [];

    string IFaction.Name => bangPaiName;
    ref AreaDataInfo IFaction.Home => ref areaDataInfo;

    /// <summary>How much each rank weighs.</summary>
    public static int GetTypeWeight(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => 100,
        BangPaiCharacterType.ZeiShou => 75,
        BangPaiCharacterType.TouMu => 50,
        BangPaiCharacterType.Member => 20,
        _ => 10,
    };

    /// <summary>From the leader down, each rank in its order.</summary>
    public List<BangPaiMember> GetAllMembers()
    {
        List<BangPaiMember> below = [.. zeiShou, .. toumu, .. members];
        return leader == null ? below : [leader, .. below];
    }

    public BangPaiMember? GetMemberById(string id) => GetAllMembers().Find(member => member.memberId == id);

    public int[] GetTouMuIndicesForMemberIndex(int member) =>
        member >= 0 && member < memberToTouMuMap.Length ? memberToTouMuMap[member] : [];

    public int[] GetTouMuIndicesForZeiShouIndex(int zeiShou) => [3 * zeiShou, 3 * zeiShou + 1, 3 * zeiShou + 2];
}
