using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// <summary>
/// What whoever builds the game can do to a running life. Each method with an <see cref="AdmBtn"/> is a button of the console, each
/// public field a setting; a <see cref="CategoryAttribute"/> names the page of what follows. The outcome goes to the log.
/// </summary>
public sealed partial class TestMgr
{
    [Description("记录每次名捕概率"), Category("名捕")] public bool enableMingBuChanceLog;

    /// Positions among the options, or -1.
    [Description("所选世家"), ChosenFrom(nameof(GetFamilyOptions)), Category("世家")] public int selectedFamilyIndex = -1;
    [Description("所选成员"), ChosenFrom(nameof(GetFamilyMemberOptions))] public int selectedMemberIndex = -1;
    [Description("记录结伴")] public bool characterTest;

    [Description("世家数下限"), Category("验证")] public int expectedFamilyMin = 5;
    [Description("世家数上限")] public int expectedFamilyMax = 5;
    [Description("成员数下限")] public int expectedMemberMin = 18;
    [Description("成员数上限")] public int expectedMemberMax = 23;

    [Description("奇遇半径"), Category("地点")] public int discoverSpawnRadius = 3;
    [Description("奇遇品级")] public Rarity discoverSpawnRarity = Rarity.WuPin;
    [Description("奇遇月数")] public int discoverRoundLeft = 12;
    [Description("副本半径")] public int adventureSpawnRadius = 3;

    [DisplayOnly("当前月数"), Category("光阴")] public int currentRound;
    [DisplayOnly("最近门派活动月")] public int nextActivityRoundMin;
    [DisplayOnly("最近城镇活动月")] public int nextTownActivityRoundMin;

    bool isMingBuChanceLogged;

    TestMgr() { }

    public static TestMgr I => Host.Current.The(() => new TestMgr());

    /// <summary>Each roll for constables tells its chance.</summary>
    public static bool EnableMingBuChanceLog => Host.Current.Options.Workshop && I.isMingBuChanceLogged;

    /// <summary>Companions tell when they meet and part.</summary>
    public static bool IsCharacterTest => Host.Current.Options.Workshop && I.characterTest;

    static GameData Life => GameData.I;
    static WorldData World => GameData.World;

    /// <summary>Brings up to date what is only shown.</summary>
    public void RefreshStatus()
    {
        currentRound = Life.roundCount;
        nextActivityRoundMin = World.nextSectActivityRoundBySect.Values.DefaultIfEmpty().Min();
        nextTownActivityRoundMin = World.nextTownActivityRoundByCity.Values.DefaultIfEmpty().Min();
    }

    static void Tell(string line) => Host.Current.Log.Message(line);
    static void Info(string text) => Tell($"[TestMgr] {text}");
    static void Warn(string text) => Host.Current.Log.Warning($"[TestMgr] {text}");
    static void Fail(string text) => Host.Current.Log.Error($"[TestMgr] {text}");
}
