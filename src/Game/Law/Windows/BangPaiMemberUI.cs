/*
 * Draws one member of a gang as a square card and opens that person's character view on a click.
 * Update reads the member's present state into the name and the two seals, while Draw lays veil,
 * name band and frame over the picture made by Paint. Both read the member anew, so a change in
 * what the player knows shows without the card being rebuilt.
 */
namespace Canglan.Game.Law;

/// <summary>One card of a gang's tree. Whoever is known, and alive, can be looked at.</summary>
public sealed class BangPaiMemberUI : Clickable
{
    const float NameHeight = 32;

    /// From the top of a head to below its chin, as shares of a portrait's width.
    const float HeadTop = 0.15f, HeadHeight = 0.76f;

    readonly Text nameText = new("", new(21, Palette.BurntInk, 1.2f))
    {
        Markup = false, MaxLines = 1, Along = Align.Centre, IgnoresLayout = true, Left = 2, Right = 2, Bottom = 3,
    };

    readonly Seal deadMask = new("殁", 52, Palette.ThickInk) { IgnoresLayout = true, Top = 26 };
    readonly Seal contact = new("近", 34, Palette.Malachite) { IgnoresLayout = true, Right = -12, Top = -12 };
    readonly Sprite? memberIcon;

    public BangPaiMemberUI(BangPaiMember member, float side)
    {
        (Member, Width, Height) = (member, side, side);
        memberIcon = SpriteMgr.GetSprite(CharacterPortraitResolver.OneOf($"BangPai_{member.bangpaiID}_{member.type}",
            member.characterEntity?.characterId ?? member.memberId));
        this.With(nameText, deadMask, contact);
        // The ! leans on IsEnabled, which is false as long as characterEntity is null.
        Clicked += () => CharacterInfoViewUI.I.Show(member.characterEntity!);
    }

    public BangPaiMember Member { get; }

    public override bool IsEnabled => base.IsEnabled && Member is { hasFound: true, hasDead: false, characterEntity: not null };

    protected override void Update()
    {
        nameText.Content = Member.hasFound ? Member.memberName : "？？？";
        nameText.Color = Member.hasFound ? Palette.BurntInk : Tones.OnInk;
        deadMask.SetActive(Member.hasDead);
        contact.SetActive(Member is { hasFound: true, IsAbout: true } && Member.currentLocation == GameData.I.currentPos);
    }

    protected override void Draw(Painter painter)
    {
        var card = SKRect.Create(Size);
        // A living member without a character entity is drawn without a portrait; a dead one
        // without it still gets the portrait.
        var isFaceless = Member is { characterEntity: null, hasDead: false };
        // What Paint depends on besides the size is in the key; anything it comes to depend on
        // must join it, or a stale picture may be shown.
        painter.Kept((typeof(BangPaiMemberUI), memberIcon?.Picture, isFaceless, Member.hasFound), card, (canvas, size) =>
            Paint(canvas, SKRect.Create(size), isFaceless ? null : memberIcon?.Picture));
        if (Member.hasDead) painter.Fill(card, Palette.Paper.Thin(0.55f));
        var band = SKRect.Create(0, Size.Height - NameHeight, Size.Width, NameHeight);
        painter.Fill(band, Member.hasFound ? Tones.Slip.Thin(0.92f) : Palette.BurntInk);
        Patch.Frame.DrawFramed(painter, Around(5, 5), IsLit ? Palette.Cinnabar : Palette.ThickInk, corner: 48, border: 16);
    }

    void Paint(SKCanvas canvas, SKRect place, SKImage? portrait)
    {
        canvas.Clear(Palette.SizedPaper);
        if (portrait != null)
        {
            // Sized so that the head just fills the space above the name: on a card of 160 that is
            // 128 high, so the portrait is 128 / 0.76 = 168 wide and starts 25 above the card.
            var width = place.Height * (1 - NameHeight / Height!.Value) / HeadHeight;
            canvas.DrawResized(portrait, SKRect.Create(
                (place.Width - width) / 2, -HeadTop * width, width, width * portrait.Height / portrait.Width));
        }
        if (!Member.hasFound) canvas.DrawColor(Palette.BurntInk.Thin(0.82f), SKBlendMode.SrcOver);
    }
}
