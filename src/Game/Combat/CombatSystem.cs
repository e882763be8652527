namespace Canglan.Game.Combat;

/// <summary>
/// Where every fight begins and ends. It lets the fight be seen act by act if there is a <see cref="Screen"/>, moves the player
/// who runs away, and tells exactly one of the two who wait for the end.
/// </summary>
public sealed class CombatSystem : MonoSingleton<CombatSystem>
{
    const double NormalOverDelay = 1.3, RunAwayOverDelay = 0.8;

    static readonly string[] contents =
    [
        "休要猖狂，留下命来！", "尔等狂徒，我岂能容你！", "究竟是谁给了你熊心豹子胆，敢来挑战我！", "你可知道怕了，晚了！",
        "汝等鼠辈也敢挡我去路！", "多说无益，动手吧！", "今日便是你的末日，受死吧！", "你这厮，竟敢在此撒野！",
        "来者何人，报上名来！", "我看你是活得不耐烦了！", "既然你找死，那我就成全你！",
    ];

    static readonly string[] contents_qiecuo = ["幸会幸会!", "早已听闻阁下武学了得,还请赐教！", "来吧，让我看看你的本事！"];

    /// Each runs its callbacks once: when the first words are said, and when it is decided.
    public readonly TriggerAction onStartTrigger = new(), onWinTrigger = new(), onLoseTrigger = new();

    /// Once, when the next fight is decided.
    public Action? onCombatOver;

    /// <summary>The fight waits after the first words while this is set.</summary>
    public bool isWaiting;

    /// <summary>The next fight is one against constables. Every entry sets it.</summary>
    public bool isMingBuFight;

    /// <summary>Without one, a fight is over in the frame after its beginning.</summary>
    public IFightScreen? Screen { get; set; }

    /// <summary>The running fight, or the last one.</summary>
    public Fight? Fight { get; private set; }

    /// <summary>What the deeds of the running or last fight are worth.</summary>
    public LiLianData currentData => Fight?.currentData ?? new();

    /// <summary>The picture behind it.</summary>
    public Sprite? Ground { get; private set; }

    public CombatType combatType => Fight?.combatType ?? CombatType.None;

    /// <summary>
    /// Begins a fight. The player is among the first side, and the first of the other leads it. One of the callbacks runs once,
    /// when everybody has taken home what the fight did to them.
    /// </summary>
    /// <param name="place">Where it is; the picture behind it follows from that, unless one is given.</param>
    public void OnInit(List<Character> players, List<Character> enemies, Action? onWin, Action? onLose, CombatType type,
        string place, Sprite? picture = null)
    {
        Ground = picture ?? FightGround.GetCombatBackgroundSprite(place) ?? Ground;
        isWaiting = false;
        Fight = new(players, enemies, type, place) { IsMingBu = isMingBuFight };
        Session.I.Flows.Start(() => StartCombat(Fight, onWin, onLose));
    }

    /// <summary>Gives the running fight up. False if it is already decided, even if that is still to be seen.</summary>
    public bool RunAway()
    {
        if (Fight?.RunAway(out var lostHp) != true) return false;
        if (lostHp > 0) MessageUI.Tell($"逃跑损失{lostHp}点气血");
        if (CombatRunAwayHelper.ShouldMoveAfterRunAway(Fight.combatType)) PlayerManager.Instance.TryMoveAfterEscape(1, 3);
        return true;
    }

    async Task StartCombat(Fight fight, Action? onWin, Action? onLose)
    {
        try
        {
            Steps.Run("fight screen", () => Screen?.Show(fight));
            await Play([new Spoke(fight.enemyUnits[0], FirstWords(fight))]);
            Steps.Run("first words", onStartTrigger.OnTrigger);
            await Wait.Until(() => !isWaiting);
            foreach (var act in fight.Acts()) await Play(act);

            Steps.Run("end of the fight", () => TellOfEnd(fight));
            if (Screen != null) await Wait.Seconds(fight.isRunAwayOver ? RunAwayOverDelay : NormalOverDelay);
            Steps.Run("after the fight", () => (fight.isPlayerWin ? onWin : onLose)?.Invoke());
            var here = PlayerManager.Instance;
            here.currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(here.currentPos);
        }
        finally
        {
            if (Fight == fight) Screen?.Hide();     // otherwise the next one has begun there
        }
    }

    /// When both sides have fallen, both kinds of listeners hear of it.
    void TellOfEnd(Fight fight)
    {
        if (!fight.isPlayerWin || fight.playerUnits.Count == 0) onLoseTrigger.OnTrigger();
        if (fight.isPlayerWin) onWinTrigger.OnTrigger();
        (var isOver, onCombatOver) = (onCombatOver, null);
        isOver?.Invoke();
    }

    /// A screen that fails doesn't keep the fight from going on.
    Task Play(IReadOnlyList<FightEvent> act) =>
        Screen is { } screen ? Steps.Run("fight screen", () => screen.Play(act)) : Task.CompletedTask;

    static string FirstWords(Fight fight) => fight.combatType == CombatType.QieCuo ? contents_qiecuo.Line()
        : fight.IsMingBu ? MingBuTalkProvider.GetInFightLine(fight.enemyUnits[0].current.cNamhe)
        : fight.enemyUnits[0].current is BangPaiCharacter { IsRevealed: true } gangster
            ? BangPaiTalkMgr.GetTalkByType(gangster, BangPaiTalkMgr.BeforeFight) ?? contents.Line()
        : contents.Line();
}
