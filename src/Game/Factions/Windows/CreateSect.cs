/*
 * Lets the player put together a new sect: a drawn name, three different perks of the first grade
 * and a main style. Each opening starts afresh, and each change of perk or style goes through
 * Refresh, which rebuilds the three cards and shows what is still missing. OnStart checks once
 * more, copies the choices, closes the window and asks for confirmation. Only then does the
 * transition play, with LifeEnd.Found as its callback.
 */
namespace Canglan.Game.Factions;

/// <summary>The last thing that a great player does: a name, three secrets and a style for those who come after.</summary>
public sealed class CreateSect : WindowInstance<CreateSect>
{
    const int Places = 3;
    const Rarity FirstGrade = Rarity.LiuPin;

    readonly SectGate gate = new(zoom: 1.33f, rise: 178);
    readonly Row root = new() { Gap = 26, Height = 190 };
    readonly StyleRing gongfaIcon = new(190);
    readonly Text gongfaName = new("", TextStyle.Title), missing = new("", TextStyle.Body.In(Palette.Cinnabar));
    readonly PushButton mainGongFa, startBtn;
    /// <summary>
    /// One entry for each place, null while it is empty. Missing and Refresh both read it, so
    /// writes should be followed by Refresh.
    /// </summary>
    readonly SectCellData?[] cellDatas = new SectCellData?[Places];
    string currentWuGongID = "";

    public CreateSect()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        mainGongFa = new("", () => SectWuGongSelect.I.Show(OnSelectWuGong));
        startBtn = new("开宗立派", OnStart, TextStyle.Lead with { Size = 32 }) { Width = 300, Height = 74 };
        this.With(gate, new Panel { Width = 1920, Height = 1080 }.With(
            new PushButton("换名", Rename) { Top = 376, Shortcut = Key.R },
            new Sheet { Left = 170, Top = 520, Width = 1580, Height = 510, Padding = new(56, 36, 56, 36) }.With(
                new Row { Gap = 56, Across = Align.Start, Grow = 1 }.With(
                    new Column { Gap = 28, Width = 910 }.With(
                        new Text("门派秘传", TextStyle.Heading), root,
                        new Text($"一旦开宗立派,角色需要将毕生奉献钻研武学\r\n{SectWindow.LastWarning}", TextStyle.Lead)),
                    new Column { Gap = 28, Grow = 1 }.With(
                        new Text("门派主功", TextStyle.Heading),
                        new Row { Gap = 30, Height = 190 }.With(
                            gongfaIcon, new Column { Gap = 10 }.With(gongfaName, mainGongFa)),
                        new Column { Gap = 8 }.With(startBtn, missing))))), exitButton);
    }

    /// <summary>Why there is no sect yet; null when nothing is missing.</summary>
    string? Missing => cellDatas.Contains(null) ? "门派秘传尚未完成选择" : currentWuGongID == "" ? "门派主功尚未选择" : null;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // Must come before OnSelectWuGong, whose Refresh builds the cards from this array;
        // otherwise the perks of the last opening would show again.
        Array.Clear(cellDatas);
        Rename();
        OnSelectWuGong("");
    }

    /// <summary>
    /// The details of a perk are a window of their own, which would otherwise outlast this one.
    /// </summary>
    protected override void WindowClose() => SectCellDetial.I.Close();

    void Rename() => gate.SectName = SectManager.Instance.GetName();

    void OnSelectWuGong(string style)
    {
        // Name, icon and stored choice take the same string. The empty one means that no style is
        // chosen, which hides the name and changes the word on the button.
        currentWuGongID = gongfaName.Content = gongfaIcon.Style = style;
        gongfaName.SetActive(style != "");
        mainGongFa.Text = style == "" ? "择一主功" : "更换";
        Refresh();
    }

    void Refresh()
    {
        root.Clear();
        for (var i = 0; i < Places; i++)
        {
            // The lambdas need a copy, because they share the loop's own variable. It would be 3
            // by the time of a click, past the end of the array.
            var place = i;
            Control card = cellDatas[i] is { } perk
                ? new SectCellPart(perk.id, "－", () => Put(place, null))
                : new OpenPlace(() => SectCellView.I.Show(FirstGrade, Offers, picked => Pick(place, picked)));
            (card.Width, card.Height) = (286, 190);
            root.Add(card);
        }
        missing.Content = Missing ?? "";
        // The button looks vain while something is missing, and is the main one otherwise. OnStart
        // still tests Missing itself and tells the reason.
        startBtn.IsMain = !(startBtn.IsVain = Missing != null);
    }

    /// <summary>
    /// Leaves out the perks that already stand in a place. With two chosen, the third place is
    /// offered all of the grade but those two.
    /// </summary>
    IEnumerable<SectCellData> Offers =>
        SectCellDataMgr.Instance.sectByRaritys[FirstGrade].Except(cellDatas.OfType<SectCellData>());

    void Pick(int place, SectCellData perk)
    {
        SectCellView.I.Close();
        // Keeps the three perks different even if one is picked that already has a place.
        if (!cellDatas.Contains(perk)) Put(place, perk);
    }

    /// <summary>
    /// A null perk empties the place, which brings back its OpenPlace card.
    /// </summary>
    void Put(int place, SectCellData? perk)
    {
        cellDatas[place] = perk;
        Refresh();
    }

    void OnStart()
    {
        if (Missing is { } reason)
        {
            WarningWindow.Tell(reason);
            return;
        }
        // Copied before closing, because the founding happens later and reopening the window would
        // reset the fields. With Missing null there is no null perk, so the ids can be read.
        var (name, style, perks) = (gate.SectName, currentWuGongID, cellDatas.Select(perk => perk!.id).ToArray());
        Close();
        FuntionWindows.I.Show("创建门派,是否确认",
            $"创建后将获得{LifeEnd.PointsOfFounding}秘传点(计算方式:所有武功武学*修习程度 - 3000门派创建基础)",
            () => ZhuanShengTween.Play(isFounder: true, () => LifeEnd.Found(name, style, perks)));
    }

    /// <summary>A place without a secret leads to all that could stand there.</summary>
    sealed class OpenPlace : Clickable
    {
        public OpenPlace(Action click) : base(click)
        {
            Along = Align.Centre;
            Add(new Column { Across = Align.Centre }.With(new Text("＋", TextStyle.Title), new Text("择一词条", TextStyle.Body)));
        }

        public override string Label => "择一词条";

        protected override void Draw(Painter painter)
        {
            Patch.Seal.Draw(painter, SKRect.Create(Size), Palette.OldPaper, 0.6f);
            Patch.Frame.DrawFramed(painter, SKRect.Create(Size), IsLit ? Palette.Cinnabar : Palette.ThickInk, 48, 16);
        }
    }
}
