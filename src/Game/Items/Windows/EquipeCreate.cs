/*
 * Runs the forging window from two pieces of state, the chosen type and the chosen material. A
 * tile sets the type and clears the material, the item picker sets the material, and after either
 * change Refresh derives the whole display anew, including whether forging is allowed. The forge
 * button has Forging do the actual work at once; Creating then only plays the show with the
 * controls locked, unlocks them, and presents the leftover and the reward.
 */
namespace Canglan.Game.Items;

/// <summary>The forge, read from left to right: which piece, of what, and what becomes of it.</summary>
public sealed class EquipeCreate : WindowInstance<EquipeCreate>
{
    const float WorkTime = 0.5f;

    static readonly TextStyle words = new(30, Palette.BurntInk, 1.2f);

    /// <summary>At the next opening.</summary>
    public readonly TriggerAction onOpenTrigger = new();

    readonly Text zhiZuoLevel = new("", TextStyle.Lead);
    readonly Grid tran = new() { Columns = 3, Cell = new(146, 158), Gap = new(22, 12) };
    readonly MaterialView itemViewGo = new(side: 148, name: 44) { Left = 0, Right = 0 }, yinZi = new(side: 116, name: 36);
    readonly Column yinziGo = new() { Gap = 28 };
    readonly WorkRing ring = new();
    readonly ValueLine targetRarity = new("品级"), qulity = new("品质"), caiZhi = new("材质");
    readonly Column result = new() { Width = 400 };
    readonly Strip leftOver = new("", "灵", Palette.Malachite) { Left = 650, Bottom = 60, IgnoresLayout = true };
    readonly PushButton selectItemBtn, createBtn;
    /// <summary>
    /// Empty while no type is chosen; SelectItem then asks for one instead of opening the picker.
    /// </summary>
    string currentSelectType = "";
    ItemJsonData? currentItem;

    public EquipeCreate()
    {
        exitButton = new CloseButton();
        selectItemBtn = new("选材料", SelectItem) { Width = 200, Shortcut = Key.R };
        createBtn = new("打造", OnStartCreate, words) { IsMain = true, IsCostly = true, Width = 300, Height = 72, Shortcut = Key.Space };
        foreach (var type in EquipmentFactory.allType) tran.Add(new TypeViewUI(type, OnTypeSelected));
        this.With(new Veil(), new Sheet { Width = 1740, Height = 920, Padding = new(56, 36, 56, 40), Gap = 12 }.With(
            new Row { Gap = 26 }.With(new Text("锻造", TextStyle.Title), zhiZuoLevel),
            new Row { Grow = 1, Gap = 34 }.With(
                tran,
                new Arrow(),
                new Column { Grow = 1, Height = 470, Gap = 28 }.With(
                    new Panel { Height = 148 }.With(itemViewGo),
                    new Row { selectItemBtn },
                    yinziGo.With(new Rule(), yinZi)),
                new Arrow(),
                new Column { Width = 480, Height = 730, Gap = 14, Across = Align.Centre }.With(
                    ring, result.With(targetRarity, qulity, caiZhi, new Row { Height = 100, Along = Align.Centre }.With(createBtn)))),
            leftOver, exitButton));
    }

    static PlayerCharacter Player => GameData.Player;

    public bool IsYinZiGoActive => yinziGo.ActiveSelf;

    /// <summary>
    /// Lasts only until the next Refresh, which shows or hides the catalyst by the chosen material.
    /// </summary>
    public void ForceSetYinZiGoActiveForTest(bool isActive) => yinziGo.SetActive(isActive);

    /// <summary>Nothing is chosen any more.</summary>
    public void Init() => OnTypeSelected("");

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // The trigger comes before Init, so a type or material chosen directly in response to it
        // is cleared again.
        onOpenTrigger.OnTrigger();
        Init();
    }

    void OnTypeSelected(string type)
    {
        currentSelectType = type;
        foreach (var tile in tran.Children.OfType<TypeViewUI>()) tile.IsSelected = tile.current == type;
        // The materials on offer depend on the type, so one chosen for the previous type must not
        // carry over.
        currentItem = null;
        Refresh();
    }

    void SelectItem()
    {
        if (currentSelectType == "") WarningWindow.Tell("请先选择您要制作的物品的类型");
        else ItemRootUI.I.Show(OnItemSelected, Forging.Materials(currentSelectType));
    }

    void OnItemSelected(string id)
    {
        // An id that the catalogue lacks gives null, which Refresh treats as no material chosen.
        currentItem = ItemAssetMgr.Instance.GetItem(id);
        Refresh();
    }

    void Refresh()
    {
        // Hidden on every refresh, so anything that shows the leftover has to do so afterwards.
        leftOver.SetActive(false);
        zhiZuoLevel.Content = $"练<b>{Player.GetJiYiLevel(JiYiData.ZHIZUO)}</b>";
        (ring.Icon, ring.Grade) = (SpriteMgr.GetSprite(currentSelectType), null);
        // An empty refusal means that forging may go ahead; any other text disables the button and
        // serves as its tooltip, so the player can read the reason.
        createBtn.Tooltip = Forging.Refusal(currentItem);
        createBtn.Enabled = createBtn.Tooltip == "";
        foreach (var part in new Control[] { itemViewGo, result }) part.SetActive(currentItem != null);
        // Null means that no catalyst is shown, either because no material is chosen or because
        // its grade has none.
        var catalyst = currentItem == null ? null : Forging.Catalyst(currentItem.GetRarity());
        yinziGo.SetActive(catalyst != null);
        if (catalyst != null) yinZi.Show(ItemAssetMgr.Instance.GetItem(catalyst.id)!, catalyst.amount);
        if (currentItem != null) ShowResult(currentItem);
    }

    void ShowResult(ItemJsonData material)
    {
        itemViewGo.Show(material, Forging.Needed);
        var grade = material.GetRarity();
        // Hardness comes from the material and decides both the picture in the ring and the
        // material line, while the grade gives the colour.
        var (color, hardness) = (ColorMgr.GetRarityColor(grade), Forging.Hardness(material));
        (ring.Icon, ring.Grade) = (SpriteMgr.GetSprite(EquipmentFactory.PictureOf(currentSelectType, hardness)), color);
        targetRarity.Value = ColorMgr.Package(Localization.GetStr($"{grade}"), color);
        // The range follows from the crafting skill alone; the material has no influence on it
        // here.
        var (worst, best) = Forging.Quality(Player.GetJiYiLevel(JiYiData.ZHIZUO));
        qulity.Value = $"{worst}-{best}";
        caiZhi.Value = Localization.GetStr($"{hardness}");
    }

    void OnStartCreate()
    {
        // Forging happens before the show starts, so the outcome is settled and Creating receives
        // only the finished result. The material must not be null here, which rests on Refusal
        // giving a reason for null and so keeping the button disabled.
        var forged = Forging.Forge(currentSelectType, currentItem!);
        Start(() => Creating(forged));
    }

    /// <summary>The piece is in the bag already.</summary>
    async Task Creating(Forged forged)
    {
        SetCraft(true);
        try
        {
            AduioMgr.Instance.PlayCraft();
            StatuCanvas.I.Show("制作中", WorkTime);
            await ring.Work(WorkTime);
        }
        finally
        {
            // In the finally block, so the controls come back even if the work ring throws. The
            // order matters: SetCraft enables the forge button regardless of materials, and
            // Refresh then disables it again if what is left no longer suffices.
            SetCraft(false);
            Refresh();
        }
        // Has to follow the Refresh above, which would hide the leftover again.
        ShowLeftOver(forged);
        RewardPanel.I.Show("打造成功!!", [new(forged.Piece, "装备")]);
    }

    /// <summary>It stays there until something else is chosen.</summary>
    void ShowLeftOver(Forged forged)
    {
        var (name, amount) = (ItemAssetMgr.Instance.GetItemName(forged.Left.id), forged.Left.amount);
        leftOver.SetActive(true);
        // A piece above the lowest grade gets the long text with the amount; at rarity 0 only the
        // name is given.
        leftOver.Words.Content = forged.Piece.rarity > 0
            ? $"匠神显灵,引子必出!\n灵光一闪获得!{name}x{amount}"
            : $"灵光一闪获得!{name}";
    }

    void SetCraft(bool isRunning)
    {
        // The tiles are not in the button list below, so their grid is made a ghost to keep the
        // type from changing during the show.
        tran.IsGhost = isRunning;
        foreach (var button in new[] { exitButton!, selectItemBtn, createBtn }) button.Enabled = !isRunning;
    }

    sealed class Arrow : Control
    {
        public Arrow() => (Width, Height) = (66, 56);

        protected override void Draw(Painter painter) => painter.Kept(typeof(Arrow), SKRect.Create(Size), (canvas, size) =>
        {
            // The path is drawn in units of a 66 wide arrow. At a width of 132 everything doubles,
            // including the stroke, from 6 to 12.
            canvas.Scale(size.Width / 66f);
            using var paint = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = 6, StrokeCap = SKStrokeCap.Round, Color = Palette.HeavyInk,
            };
            using var path = SKPath.ParseSvgPathData("M4 29Q30 21 58 28M40 11Q51 22 61 28Q50 36 42 48");
            canvas.DrawPath(path, paint);
        });
    }
}
