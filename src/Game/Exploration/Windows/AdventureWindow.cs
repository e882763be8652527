namespace Canglan.Game.Exploration;

/// <summary>
/// The way through an adventure: column by column the player chooses whom to fight or what to look into. It ends with the last
/// fight, with a defeat or by running away, never by a key.
/// </summary>
public sealed partial class AdventureWindow : WindowInstance<AdventureWindow>
{
    const float Healthy = 0.75f;
    const string Unknown = "Level_0", Camp = "敌人营地";

    /// Once, when the next adventure has been won.
    public readonly TriggerAction onWin = new();

    /// Once, when the next one is entered.
    public readonly TriggerAction onEnterAdventureTrigger = new();

    readonly Panel canvasGroup = new();
    readonly Backdrop land = new("wilderness", mist: 0.52f);
    readonly AdventureWay root = new();
    readonly Text adventureName = new("", TextStyle.Title with { HasHalo = true });
    readonly HealthLine health = new();
    readonly AdventureCombatLiLianAllocator combatLiLianAllocator = new();
    Adventure currentAssets = null!;
    string currentPlace = "";
    int currentIndex;

    /// The warning before a fight has been given.
    bool hasTiped;

    public AdventureWindow()
    {
        IsStory = true;
        canvasGroup.Fill();
        Add(canvasGroup.With(
            land,
            root,
            new Column { Top = 40, Across = Align.Centre }.With(adventureName, health),
            new Row { Bottom = 66, Gap = 60 }.With(
                new PushButton("逃跑", OnRun) { Width = 220 },
                new PushButton("食用菜肴", Use) { Width = 240, Shortcut = Key.F },
                new PushButton("补满气血", TryRecoverAllHp) { Width = 240, Shortcut = Key.R })));
    }

    /// <summary>The place on the map that the player is in.</summary>
    public AdventureData current { get; private set; } = null!;

    public void Show(AdventureData point)
    {
        combatLiLianAllocator.Reset();
        currentPlace = Camp + (MapData.I[point.currentPos].type is { Length: > 0 } type ? type : "默认");
        onEnterAdventureTrigger.OnTrigger();
        current = point;
        currentAssets = AdventureAssetMgr.Instance.Get(point.adventureID) ?? AdventureAssetMgr.Instance.Get(Unknown)!;
        (currentIndex, hasTiped) = (0, false);
        Open();
        land.Picture = FightGround.GetCombatBackgroundSprite(currentPlace) ?? land.Picture;
        ComeBack();
        adventureName.Content = currentAssets.adventureName;
        root.Show(currentAssets.allEnemyCountByRounds.Count);
        root.Target(0);
    }

    /// <summary>Begins the fight of a column. A wounded player is warned first, once before each fight.</summary>
    public void EnterAdventure(int column)
    {
        if (!hasTiped)
        {
            hasTiped = true;
            if (GameData.Player.Statu.currrentHpRate < Healthy)
            {
                WarningWindow.Tell("气血不满,是否先恢复气血");
                return;
            }
        }
        var enemies = currentAssets.GetEnemy(column);
        Pass(column);
        Session.I.Flows.Start(() => Fight(enemies));
    }

    public void Pass(int column)
    {
        currentIndex = column;
        root.Columns[column].OnPass();
    }

    /// <summary>On to the next column, or to the reward.</summary>
    public void OnPass()
    {
        if (currentIndex < root.Columns.Count - 1) root.Target(currentIndex + 1);
        else AdventureEnd();
    }

    public void OnRun() =>
        FuntionWindows.I.Show("确定要逃跑吗", "请三思而后行!", HandleAdventureEscapeOrLose);

    /// <summary>The place is lost, with all training points that were held back.</summary>
    public void HandleAdventureEscapeOrLose()
    {
        combatLiLianAllocator.Reset();
        GameData.World.OnAdventureExpired(current);
        PlayerManager.Instance.TryMoveAfterEscape(1, 3);
        Close();
    }

    public void AdventureEnd()
    {
        onWin.OnTrigger();
        var scholarship = MathF.Pow(current.diffcult, 0.6f) * 1.5f;
        GameData.Player.OnGianJiYiExp(JiYiData.XUESHI, scholarship);
        var extra = combatLiLianAllocator.ConsumeDeferredLiLian();
        var point = current;
        AdventureReward.I.Show(currentAssets, scholarship, extra, () =>
        {
            GameData.World.OnAdventureDone(point);
            PlayerManager.Instance.OnAdventureFinish();
        });
        Close();
    }

    protected override void WindowClose() => AduioMgr.Instance.ChangeToBackGround();

    protected override void Update() => health.Refresh();

    void ComeBack()
    {
        canvasGroup.SetActive(true);
        AduioMgr.Instance.PlayAdventure();
    }

    async Task Fight(List<Character> enemies)
    {
        var loot = CharacterMgr.Instance.GenerateAdventureReward(enemies[0], current.diffcult, enemies.Count);
        var fight = new Encounter(enemies, CombatType.Adventure, currentPlace)
        {
            Picture = land.Picture,
            Loot = () => loot,
            Share = combatLiLianAllocator.ResolveImmediateLiLian,
            Note = "遭遇即时结算20%，其余80%并入总奖励",
            BeforeResult = _ =>
            {
                canvasGroup.SetActive(true);
                return Task.CompletedTask;
            },
        };
        canvasGroup.SetActive(false);
        var isWon = await fight.Play();
        hasTiped = false;
        if (isWon)
        {
            ComeBack();
            OnPass();
        }
        else WarningWindow.Tell("你受了重伤,无奈逃出遭遇", HandleAdventureEscapeOrLose);
    }
}
