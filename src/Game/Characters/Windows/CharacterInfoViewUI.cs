namespace Canglan.Game.Characters;

/// <summary>
/// The character sheet, an open book: at the left who this is, at the right what they have. It watches the person's numbers
/// itself; only whoever changes what a page lists calls <see cref="Refresh"/>.
/// </summary>
public sealed class CharacterInfoViewUI : WindowInstance<CharacterInfoViewUI>
{
    /// Each time a person is shown.
    public readonly TriggerAction onOpenTrigger = new();

    readonly SheetHead head = new() { Left = 46, Top = 38, Width = 600 };
    readonly PageTabs about = new() { Left = 44, Top = 430 }, belongings = new() { Left = 712, Top = 32 };
    readonly CharacterStatuUI statuUi;
    readonly CharacterShangBingUI shangBingWindow;
    readonly InventoryUI beibao;
    readonly EquipmentViewUI equipment;
    string lastInventoryWarningCharacterId = "";

    public CharacterInfoViewUI()
    {
        NoticesFrom = 760;      // below what is chosen from
        var info = about.AddPage("信息", new ExperiencePage());
        statuUi = about.AddPage("属性", new CharacterStatuUI());
        shangBingWindow = about.AddPage("伤病", new CharacterShangBingUI());
        beibao = belongings.AddPage("背包", new InventoryUI());
        var jiyi = belongings.AddPage("技艺", new JiYiViewUI());
        var gongfa = belongings.AddPage("武功", new WoGongListView());
        equipment = belongings.AddPage("装备", new EquipmentViewUI());
        about.Changed += _ => LeafPlace.CloseAll();
        belongings.Changed += _ => LeafPlace.CloseAll();
        exitButton = new CloseButton();

        this.With(new Ground { TakesPointer = true }, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Sheet { Left = 32, Right = 32, Top = 24, Height = 984, Padding = 0 }.With(new Panel { Grow = 1 }.With(
                new Panel { Left = 52, Top = 506, Width = 588, Bottom = 36 }.With(info, statuUi, shangBingWindow),
                new Panel { Left = 712, Top = 108, Right = 40, Bottom = 36 }.With(beibao, jiyi, gongfa, equipment),
                head,
                new Fold { Left = 658, Width = 44, Top = 30, Bottom = 30 },
                new Rule { Left = 52, Top = 488, Width = 588 },
                new Rule { Left = 716, Top = 90, Right = 50 },
                about, belongings, exitButton)),
            new Row { Left = 64, Top = 1026, Gap = 10 }.With(
                new KeyCap(Key.Q), new KeyCap(Key.E), Hint("换页"), new KeyCap(Key.Escape), Hint("合上"))));
        openTween = this.Prepare(TweenControl.CharacterView, 0.2, share => Opacity = share);
    }

    public static bool IsShown => IsReady && I.IsActive;

    /// <summary>The person shown last is the player, whose things can be used.</summary>
    public static bool isPlayerInfo { get; private set; }

    /// <summary>The person shown.</summary>
    public Character? current { get; private set; }

    public bool IsShijiaSignActive => GetShijiaText() != "";

    /// <summary>The family on the sheet's sign; empty without one.</summary>
    public string GetShijiaText() => head.Family;

    /// <summary>The player's own sheet, with numbers that are up to date.</summary>
    public static void ShowPlayer()
    {
        GameData.Player.Refresh();
        I.Show(GameData.Player);
    }

    /// <summary>The player's own sheet at one of their injuries.</summary>
    public static void ShowInjury(BodyPart part)
    {
        ShowPlayer();
        I.about.Show(I.shangBingWindow);
        ShangBingDetial.I.Show(part);
    }

    /// <param name="stayPage">The right page stays as it is; otherwise it shows the bag.</param>
    public void Show(Character character, bool stayPage = false)
    {
        (current, isPlayerInfo) = (character, character.IsPlayer);
        onOpenTrigger.OnTrigger();
        Open();
        Fill(stayPage);
    }

    /// <summary>Shows the same person anew, on the same pages, after something that they have or know has changed.</summary>
    public void Refresh()
    {
        if (OpenSelf) Fill(stayPage: true);
    }

    protected override void WindowOpen()
    {
        if (!OpenSelf) TweenControl.RestartPlayerIcon(false);
        base.WindowOpen();
    }

    protected override void WindowClose()
    {
        about.Close();
        belongings.Close();
        lastInventoryWarningCharacterId = "";
        TweenControl.RestartPlayerIcon(true);
        TweenControl.PlayCharacterView(false);
    }

    protected override void Update()
    {
        if (current != null) head.RefreshNumbers(current);
    }

    void Fill(bool stayPage)
    {
        head.Show(current!);
        var allowed = CharacterBelongings.CanViewInventory(current!);
        belongings.TabOf(beibao).Enabled = belongings.TabOf(equipment).Enabled = allowed;
        about.Show(stayPage ? null : statuUi);
        belongings.Show(stayPage ? null : beibao);
        if (allowed || current!.characterId == lastInventoryWarningCharacterId) return;
        lastInventoryWarningCharacterId = current.characterId;
        WarningWindow.Tell("此人不在同一位置，无法查看其装备与背包，已切换至技艺界面。");
    }

    static Text Hint(string words) => new(words, TextStyle.Note);
}
