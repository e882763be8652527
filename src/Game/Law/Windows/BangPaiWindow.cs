/*
 * Lays out a gang in four rows, from the leader down, and ties related cards with cords. Show
 * rebuilds the cards through AddRow, which also files them in cardOf, and then turns the pairs
 * from Relations into lines between the middles of cards. From then on Update picks whose news is
 * told. Cards and cords share one space of 1920 by 1080, so positions pass between them
 * unconverted.
 */
namespace Canglan.Game.Law;

/// <summary>A gang as a tree: whom the player knows, whom he has beaten, and who stands above them in the dark.</summary>
public sealed class BangPaiWindow : WindowInstance<BangPaiWindow>, IShowsPeople
{
    const float RowStart = 190, RowWidth = 1700, minRelationSpacing = 24;

    readonly Text bangPaiNameText = new("", TextStyle.Title with { Size = 72 }) { Left = 66, Top = 20, MaxLines = 1, Markup = false };
    readonly RelationLines lineRoot = new();
    readonly Panel cards = new() { Left = 0, Top = 0, Width = 1920, Height = 1080 };
    readonly BangPaiNews activity = new() { Top = 892 };
    readonly Dictionary<BangPaiMember, BangPaiMemberUI> cardOf = [];
    BangPaiMember? next;

    public BangPaiWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40, HasGround = true };
        this.With(new Backdrop("ridge", mist: 0.5f), new Panel { Width = 1920, Height = 1080 }.With(
            lineRoot, cards, bangPaiNameText, activity, exitButton));
    }

    /// <param name="next">Whom the player will look for now.</param>
    public void Show(BangPaiData gang, BangPaiMember? next = null)
    {
        this.next = next;
        bangPaiNameText.Content = gang.bangPaiName;
        cards.Clear();
        // Must be emptied along with the cards: a leftover key would make AddRow throw when the
        // same gang is shown again.
        cardOf.Clear();
        AddRow("帮主", gang.leader == null ? [] : [gang.leader], side: 160, top: 44);
        AddRow("贼首", gang.zeiShou, side: 145, top: 276);
        AddRow("头目", gang.toumu, side: 130, top: 496);
        AddRow("成员", gang.members, side: 120, top: 712);
        // Comes after the four rows, because looking up a member who has no card yet throws.
        lineRoot.Lines = [.. Relations(gang).Select(pair => (Middle(cardOf[pair.Below]), Middle(cardOf[pair.Above])))];
        CancelClosing();
        Open();
    }

    /// <summary>Tells of whoever is under the pointer, else of the next one, or the nearest whom anybody has seen.</summary>
    protected override void Update()
    {
        var looked = cardOf.Values.FirstOrDefault(card => card is { IsHovered: true, Member.hasFound: true })?.Member;
        // False sorts before true, so a living member wins over a dead one however near, and
        // distance decides among equals. With no candidate MinBy gives null, which hides the news.
        activity.Show(looked ?? next ?? cardOf.Keys.Where(member => member is { hasFound: true, activityLogs.Count: > 0 })
            .MinBy(member => (member.hasDead, Loc.Dictence(member.currentLocation, GameData.I.currentPos))));
    }

    void AddRow(string rank, IReadOnlyList<BangPaiMember> members, float side, float top)
    {
        cards.Add(new Plaque(rank, rank == "帮主" ? Palette.Cinnabar : null, 24) { Left = 70, Top = top + side / 2 - 20 });
        // Shares out the spare width evenly, ends included: four cards of 130 leave 1700 - 520 =
        // 1180, so five gaps of 236 and a first card at 426. Twelve of 120 would get gaps of 20,
        // so the minimum of 24 applies.
        var gap = MathF.Max(minRelationSpacing, (RowWidth - members.Count * side) / (members.Count + 1));
        for (var place = 0; place < members.Count; place++)
        {
            var card = new BangPaiMemberUI(members[place], side) { Left = RowStart + gap + place * (side + gap), Top = top };
            cards.Add(card);
            cardOf.Add(members[place], card);
        }
    }

    static IEnumerable<(BangPaiMember Below, BangPaiMember Above)> Relations(BangPaiData gang)
    {
        foreach (var (place, member) in gang.members.Index())
            foreach (var above in gang.GetTouMuIndicesForMemberIndex(place)) yield return (member, gang.toumu[above]);
        // Here the indices point down to the 头目, while in the loop above they point up to them, so
        // the pair is built the other way round.
        foreach (var (place, above) in gang.zeiShou.Index())
            foreach (var below in gang.GetTouMuIndicesForZeiShouIndex(place)) yield return (gang.toumu[below], above);
        if (gang.leader == null) yield break;
        foreach (var below in gang.zeiShou) yield return (below, gang.leader);
    }

    /// <summary>
    /// Reads the position set by AddRow and the size set by the card's constructor, so it needs no
    /// layout pass first.
    /// </summary>
    static SKPoint Middle(Control card) => new(card.Left!.Value + card.Width!.Value / 2, card.Top!.Value + card.Height!.Value / 2);

    /// <summary>Red cords behind the cards.</summary>
    sealed class RelationLines : Control
    {
        const float relationLineWidth = 4;

        public RelationLines() => (Left, Top, Width, Height, IsGhost) = (0, 0, 1920, 1080, true);

        public IReadOnlyList<(SKPoint From, SKPoint To)> Lines { get; set; } = [];

        protected override void Draw(Painter painter)
        {
            using var paint = new SKPaint
            {
                Color = painter.Faded(Palette.Cinnabar), IsAntialias = true, IsStroke = true,
                StrokeWidth = relationLineWidth * painter.Scale,
            };
            foreach (var (from, to) in Lines) painter.Canvas.DrawLine(painter.Device(from), painter.Device(to), paint);
        }
    }
}
