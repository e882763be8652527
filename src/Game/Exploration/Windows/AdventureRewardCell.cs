namespace Canglan.Game.Exploration;

/// <summary>A card that turns into a manual. Its seal says that the manual is the player's; below those that he didn't turn himself one more can be had for a coin.</summary>
public sealed class AdventureRewardCell : Column
{
    const string Turn = "Turn";
    const double TurnTime = 0.6;
    const float CardWidth = 340, CardHeight = 520;
    const float NameWidth = 290, LargestName = 50, SmallestName = 26;

    readonly Card card;
    readonly Back back = new();
    readonly Column rewardGo = new() { Top = 52, Gap = 16, Across = Align.Centre };
    readonly Picture icon = new() { Width = 190, Height = 190 };
    readonly Text nAme = new(), type = new("", TextStyle.Button.In(Palette.HeavyInk));
    readonly Seal owned = new("得", 66) { Right = 14, Top = 14 };
    readonly PushButton btn;
    readonly Action<AdventureRewardCell> onClick;
    MiJiItem mj = null!;

    /// It has been chosen since the window opened, whether there was a coin or not.
    bool hasClicked;

    public AdventureRewardCell(int number, Action<AdventureRewardCell> onClick)
    {
        this.onClick = onClick;
        (Width, Gap) = (CardWidth, 34);
        card = new(OnClick) { Name = $"第{number}张" };
        btn = new("再取一本　侠客令x1", OnClick);
        var details = new PushButton("详情", () => MiJiDetial.I.Show(mj), TextStyle.Body) { Width = 130, Height = 46 };
        this.With(card.With(new Panel { Width = CardWidth, Height = CardHeight }.With(
            new Sheet { Width = CardWidth, Height = CardHeight, IsGhost = true },
            back,
            rewardGo.With(icon, nAme, type, details),
            owned)), btn);
    }

    /// <summary>Face down, and free to be chosen.</summary>
    public void Init()
    {
        CancelCalls(Turn);
        hasClicked = false;
        (card.Enabled, back.Turned) = (true, 0);
        foreach (var part in new Control[] { rewardGo, owned, btn }) part.SetActive(false);
    }

    /// <summary>Turns into the manual, which already is the player's.</summary>
    public void Show(MiJiItem manual)
    {
        mj = manual;
        card.Enabled = false;
        rewardGo.SetActive(false);
        back.Color = manual.Color;
        back.Animate(TurnTime, share => back.Turned = share);
        CallLater(Turn, TurnTime, () =>
        {
            var name = manual.GetDisplayNameWithStolenTag();
            (icon.Sprite, type.Content) = (manual.GetIcon(), manual.gongFaData.gongfaType);
            (nAme.Content, nAme.Color) = (name, manual.Color);
            nAme.Style = TextStyle.Title with { Size = Math.Clamp(NameWidth / name.Length, SmallestName, LargestName) };
            rewardGo.SetActive(true);
            rewardGo.Enter();
            owned.SetActive(true);
            btn.SetActive(!hasClicked);
        });
    }

    void OnClick()
    {
        if (hasClicked) return;
        hasClicked = true;
        btn.SetActive(false);
        onClick(this);
    }

    sealed class Card(Action click) : Clickable(click)
    {
        public override string Label => IsEnabled ? Name : "";

        protected override void Draw(Painter painter) => Offset = new(0, IsPressed ? 2 : IsLit ? -10 : 0);
    }

    /// An empty ring, from which the colour of the manual spreads.
    sealed class Back : Control
    {
        readonly Text word = new("翻", TextStyle.Title.In(Palette.PaleInk)) { Top = 178 };

        public Back()
        {
            (Left, Right, Top, Height, IsGhost) = (24, 24, 40, 240, true);
            Add(word);
        }

        public float Turned { get; set; }

        public SKColor Color { get; set; }

        protected override void Draw(Painter painter)
        {
            word.Opacity = 1 - Turned;
            if (Turned < 1) Patch.Ring.Draw(painter, SKRect.Create(Size.Width / 2 - 100, 110, 200, 200), Palette.PaleInk, 0.6f * (1 - Turned));
            if (Turned > 0) Patch.BroadWash.Draw(painter, SKRect.Create(Size), Color, 0.34f * Turned);
        }
    }
}
