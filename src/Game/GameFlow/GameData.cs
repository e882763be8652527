using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>
/// One playthrough: all that is saved hangs here, under these names. Records are saved by value; where two places share one, they
/// are bound together again by its id after a load.
/// </summary>
[MessagePackObject(true)]
public sealed partial class GameData
{
    public const int MAX_MISSION_AMOUNT = 12;
    const int LongestHistory = 51;

    public string saveVersion = "";
    public List<HistoryData> worldHistoryDatas = [];
    public CharacterEvent characterEvent = new();
    public PlayerPrisonData playerPrisonData = new();

    /// Ids of people whom the player has marked.
    public List<string> recordPerson = [];
    public GuideData guideData = new();
    public DailyData dailyData = new();
    public GiftCodes gifts = new();

    /// Ids of towns that the player has been to.
    public List<string> knownCity = [];
    public string deviceID = "";
    public bool debugMode;

    /// How far the edges of the screen are kept free, as shares of its width.
    public float screenLeftPercent, screenRightPercent;
    public bool hasCustomScreenSafeArea;

    /// What earlier lives have left behind, and who they were.
    public List<EquiomentData> lastLifeEquips = [];
    public List<Character> allHistortyC = [];

    /// The player's own.
    public Sect? sect;
    public bool bigUpData, characterUpDate;
    public List<MissionBase> currentMissions = [];
    public WorldData worldData = new();
    public BangPaiSaveData bangPaiSaveData = new();
    public PlayerCharacter playerCharacter = new();
    public SlightData[,] hasDetected = new SlightData[0, 0];

    /// Days of this month, and months since the beginning.
    public float currentRoundLeft;
    public int roundCount;
    public Loc currentPos;

    /// The step of the story that the player is at.
    public string lastMainMission = "";

    /// The folder of this playthrough, and how its last save went.
    public string folderName = "", saveResult = Saved;
    public bool skipTeach;

    /// How often the player has been born anew.
    public int lunHui;

    /// <summary>The running game.</summary>
    public static GameData I { get; set; } = null!;
    public static WorldData World => I.worldData;
    public static PlayerCharacter Player => I.playerCharacter;

    public static CityData GetCity(string id) => World.cityDatas[id];

    public static string TimeText(int round) => $"第{round / 12 + 1}年{round % 12 + 1}月";
    public static string CurrentTimeText => TimeText(I.roundCount);

    public void Init()
    {
        hasDetected = new SlightData[MapData.WorldWidth, MapData.WorldHeight];
        if (playerCharacter.type == CharacterType.Unknown) playerCharacter.type = CharacterType.Player;
    }

    public void InitGuied() => guideData = new();

    /// <summary>Once in each load: a new day of the player's calendar has new counters.</summary>
    public void InitLoad()
    {
        var now = DateTime.Now;
        if (now.Date != dailyData.saveTime.Date) dailyData = new() { saveTime = now };
    }

    public void AddHistory(string text)
    {
        if (worldHistoryDatas.Count >= LongestHistory) worldHistoryDatas.RemoveAt(0);
        worldHistoryDatas.Add(new() { round = roundCount, content = text });
    }

    /// <summary>The strength for mazes that the mount spares its rider.</summary>
    [IgnoreMember] public int JingLiAddtional =>
        EquiomentData.IsWorn(playerCharacter.ride) ? (int)(MathF.Pow(playerCharacter.ride.health, 0.7f) * 0.5f) : 0;

    /// <summary>What a good deed brings somebody as skilled as the player.</summary>
    [IgnoreMember] public int LiLianAmount => 40 * playerCharacter.WuXue();

    /// <summary>The share of the price that a shop pays the player.</summary>
    public static float PriceFix(ShopWindow.ItemType type)
    {
        var share = type switch { ShopWindow.ItemType.Item => 0.1f, ShopWindow.ItemType.Miji => 0.2f, _ => 0.3f };
        return share + share * MathF.Pow(Player.GetJiYiLevel(JiYiData.TRADE), 0.65f) * 0.05f;
    }

    public void AddItem(string id, int amount) => playerCharacter.AddItem(id, amount);
    public void MinusItem(string id, int amount) => playerCharacter.MinusItem(id, amount);

    public bool HasKnown(Loc loc) => hasDetected[loc.x, loc.y].hasKnown;

    public void OnMoveIn(Loc loc)
    {
        if (loc.x >= 0 && loc.x < hasDetected.GetLength(0) && loc.y >= 0 && loc.y < hasDetected.GetLength(1))
            hasDetected[loc.x, loc.y].hasKnown = true;
    }
}
