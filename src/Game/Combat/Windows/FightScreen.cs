namespace Canglan.Game.Combat;

/// <summary>
/// Where a fight is seen: the player's side at the left, the others at the right. What happens has been computed before; here it
/// only gets its time, its sounds and its weight.
/// </summary>
public sealed partial class FightScreen : WindowInstance<FightScreen>, IFightScreen
{
    const string SpeedKey = "加速";
    const int FastMode = 5, NormalMode = 1;
    const double FastScale = 3;

    /// Logical units to one of the figures and effects.
    const float FigureSize = 0.88f;

    /// Device pixels to a logical unit. On denser screens figures are enlarged when they are drawn, to save memory.
    const float Finest = 1.2f;

    static readonly TextStyle
        heading = TextStyle.Title with { HasHalo = true }, label = TextStyle.Lead with { HasHalo = true },
        fatigue = TextStyle.Body with { HasHalo = true, Color = Palette.Ochre };

    readonly FightGround combatArea = new();
    readonly Panel cameraShakeRect = new(), ground = new() { Width = 1920, Height = 1080 }, plates = new();
    readonly FightLine figures = new();
    readonly HitFx effects = new();
    readonly DamageTextMgr texts = new();
    readonly SkillNameUI left = new(isLeft: true), right = new(isLeft: false);
    readonly CombatMsgUI messages = new() { Left = 34, Bottom = 54 };
    readonly Text title = new("", heading), roundText = new("", label), piLao = new("", fatigue);
    readonly PlayerPanel player = new() { Left = 40, Top = 28 };
    readonly PushButton speedUpBtn = new() { Shortcut = Key.Tab }, runAwayBtn = new() { Shortcut = Key.Q };
    readonly RunAwaySheet runAwaySheet = new();
    readonly FlowScope acting = new();
    readonly Dictionary<EntityUnit, CombatUnitUI> unitOf = [];
    readonly Dictionary<EntityUnit, UnitPlate> plateOf = [];
    Fight? fight;

    public FightScreen()
    {
        IsStory = true;
        openTween = this.Prepare(nameof(FightScreen), 0.35, share => Opacity = share);
        cameraShakeRect.Fill();
        plates.Fill();
        this.With(
            cameraShakeRect.With(combatArea, ground.With(figures, plates, effects, texts)),
            player,
            new Column { Top = 22, Gap = 2, Across = Align.Centre, IsGhost = true }.With(title, roundText, piLao),
            left, right, messages,
            new Row { Right = 46, Top = 28, Gap = 42 }.With(speedUpBtn, runAwayBtn),
            runAwaySheet);
        speedUpBtn.Clicked += OnSpeedUpClick;
        runAwayBtn.Clicked += AskToRunAway;
    }

    /// <summary>Everything takes a third of its time. The setting stays for the next fight.</summary>
    public bool isSpeedUp
    {
        get => Host.Current.Preferences.GetInt(SpeedKey) == FastMode;
        private set
        {
            Host.Current.Preferences.Set(SpeedKey, value ? FastMode : NormalMode);
            ApplySpeed();
        }
    }

    static float Sharpness => MathF.Min(Host.Current.Screen.Scale, Finest);

    string RunAwayLabel => fight is { IsMingBu: true } ? "投降" : "逃跑";

    public override void WindowInit()
    {
        base.WindowInit();
        CombatSystem.Instance.Screen = this;
    }

    public void Show(Fight fight)
    {
        CollectUI();
        this.fight = fight;
        CancelClosing();
        Open();
        effects.Prepare(FigureSize, Sharpness, [FightEffect.Hit, FightEffect.Block, FightEffect.PalmWave,
            .. fight.baseAllUnits.SelectMany(unit => unit.skillses).Select(art => EffectOf(art, DamageMode.Nei)).Distinct()]);
        texts.Prepare(fight.baseAllUnits);
        combatArea.Place = CombatSystem.Instance.Ground;
        title.Content = fight.combatType switch { CombatType.QieCuo => "切磋", CombatType.Adventure => "遭遇战", _ => "对决" };
        (roundText.Content, piLao.Content, runAwayBtn.Text) = ("第1回合", "", RunAwayLabel);
        Line(fight.playerUnits, leader: 560);
        Line(fight.enemyUnits, leader: 1290);
        player.Show(fight.current);
        ApplySpeed();
        AduioMgr.Instance.PlayBattle();
    }

    public Task Play(IReadOnlyList<FightEvent> act) => acting.Start(() => PlayAct(act));

    public void Hide()
    {
        Close();
        Host.Current.Clock.Scale = 1;
    }

    protected override void OnEscape() { }   // there is no way round a fight

    protected override void WindowClose() => CollectUI();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        acting.Cancel();
    }

    /// <summary>
    /// The leader stands in front, the others to both sides of the rows behind him. Their names lie in two rows on the open ground
    /// before all of them.
    /// </summary>
    void Line(List<EntityUnit> units, float leader)
    {
        const float Front = 830, Back = 752, Names = 850, NamesBehind = 932, Farther = 0.88f, Widest = 240, Room = 560;

        var pitch = MathF.Min(Widest, Room / Math.Max(1, units.Count - 1));
        if (units.Count * pitch > Room) leader -= 60;
        for (var i = 0; i < units.Count; i++)
        {
            var isInFront = i % 2 == 0;
            SKPoint home = new(leader + (units[i].IsPlayerSide ? -pitch : pitch) * i, isInFront ? Front : Back);
            figures.Add(unitOf[units[i]] = new(units[i], home, FigureSize * (isInFront ? 1 : Farther), Sharpness));
            plates.Add(plateOf[units[i]] = new(units[i], new(home.X, isInFront ? Names : NamesBehind), MathF.Min(Widest, 2 * pitch - 16)));
        }
    }

    void CollectUI()
    {
        acting.Cancel();
        texts.CollectAll();
        messages.CollectAll();
        effects.CollectAll();
        figures.Clear();
        plates.Clear();
        unitOf.Clear();
        plateOf.Clear();
        combatArea.Darkness = 0;
        left.Hide();
        right.Hide();
        runAwaySheet.SetActive(false);
    }

    void OnSpeedUpClick() => isSpeedUp = !isSpeedUp;

    void ApplySpeed()
    {
        Host.Current.Clock.Scale = isSpeedUp ? FastScale : 1;
        (speedUpBtn.Text, speedUpBtn.IsOn) = isSpeedUp ? ("x 2", true) : ("x 1", false);
    }

    /// <summary>Time stands still until the player has made up their mind.</summary>
    void AskToRunAway()
    {
        if (fight is not { isBattle: true })
        {
            MessageUI.Tell("胜负已分");
            return;
        }
        Host.Current.Clock.Scale = 0;
        SetAsLastSibling();     // whoever was speaking falls silent
        runAwaySheet.Show(RunAwayLabel, RunAway, ApplySpeed);
    }

    void RunAway()
    {
        ApplySpeed();
        if (!CombatSystem.Instance.RunAway()) return;
        Host.Current.Clock.Scale = 1;
        StatuCanvas.I.Show(fight!.IsMingBu ? "投降" : "溜之大吉", 1.5f);
        acting.Cancel();
        acting.Start(Leave);
    }
}
