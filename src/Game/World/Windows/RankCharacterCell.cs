/*
 * Builds one hanging scroll of a ranking and fills it with a character, or leaves it blank. The
 * constructor lays out the parts once, sized by place; Show then puts a character in and may be
 * called again with another or with null. Update keeps the two seals in step with whom the player
 * follows and has marked, and a click opens a menu of actions on the character shown.
 */
namespace Canglan.Game.World;

/// <summary>The scroll of one of the best eight. An empty place hangs as blank silk.</summary>
public sealed class RankCharacterCell : Clickable
{
    const float Breadth = 192, Smallest = 660;
    const int Champions = 3;

    readonly Picture icon = new((Sprite?)null) { Left = 10, Right = 10, Top = 42, Height = 215 };
    readonly UprightText characterName;
    readonly Sign menPaiSign = new(color: Palette.Azurite), shiJiaSign = new(color: Palette.Ochre);
    readonly Seal followed = new("追", 34, ColorMgr.OfMark("追")) { Right = 18, Top = 44 };
    readonly Seal recorded = new("录", 34, Palette.ThickInk) { Right = 18, Top = 84 };
    readonly Panel content = new();
    Character? c;

    /// <param name="index">The place, from 0.</param>
    public RankCharacterCell(int index)
    {
        // Places count from 0, so 0 to 2 are champions: the first scroll is 760 high, the next two
        // 710, the others 660.
        var isChampion = index < Champions;
        (Width, Height) = (Breadth, index switch { 0 => Smallest + 100, < Champions => Smallest + 50, _ => Smallest });
        characterName = new("", TextStyle.Title with { Size = isChampion ? 60 : 52 }) { Top = 280 };
        content.Fill();
        content.IgnoresLayout = true;
        Add(content.With(
            icon, characterName, followed, recorded,
            new Seal(NumberToChinese.ConvertToChinese(index + 1), isChampion ? 48 : 38, isChampion ? null : Palette.HeavyInk)
            {
                Left = 20, Top = 44,
            },
            new Column { Left = 14, Right = 14, Bottom = HangingScroll.Foot + 12, Gap = 4, Across = Align.Centre }.With(
                menPaiSign, shiJiaSign)));
        Clicked += ShowOptions;
    }

    public override string Label => c?.cNamhe ?? "";

    /// <summary>
    /// ShowOptions uses the character unchecked, so an empty place must not be enabled.
    /// </summary>
    public override bool IsEnabled => base.IsEnabled && c != null;

    public void Show(Character? character)
    {
        c = character;
        // Hiding the parts together lets an empty place keep its old portrait and texts unseen,
        // which is why the return below clears nothing.
        content.SetActive(c != null);
        if (c == null) return;
        icon.Sprite = CharacterPortraitResolver.ResolvePortrait(c);
        characterName.Content = c.cNamhe;
        // The player's sect comes from the game state, anybody else's is looked up by menPaiID;
        // without a sect the text is empty.
        menPaiSign.Text = (c.IsPlayer ? GameData.I.sect : GameData.World.GetSectById(c.menPaiID))?.sectName ?? "";
        shiJiaSign.Text = FamilyCharacterHelper.GetFamilyName(c);
    }

    /// <summary>Shows whether the player follows or has marked them.</summary>
    protected override void Update()
    {
        if (c == null) return;
        // Compared anew at each update, so a change of target shows without another Show.
        followed.SetActive(GameData.I.currentTrack?.GetSncCode() == c.characterId);
        recorded.SetActive(Bookmarks.Contains(c));
    }

    protected override void Draw(Painter painter)
    {
        HangingScroll.Draw(painter, Size);
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(16, 14), Palette.Cinnabar, corner: 48, border: 18);
    }

    /// <summary>
    /// The actions read the field when one is chosen, not when the menu opens, so they concern
    /// whoever the cell holds by then.
    /// </summary>
    void ShowOptions() => SelectFuntionWindow.I.Show("角色选项", "你想做什么",
        new("查看角色", () => CharacterInfoViewUI.I.Show(c!)),
        new("记录此人", () => Bookmarks.Add(c!)),
        new("追踪角色", () => Bookmarks.Follow(c!)),
        new("关闭", null));
}
