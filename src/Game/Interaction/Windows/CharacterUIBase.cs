/*
 * Makes the parts of a person's row and keeps them up to date, while derived rows place them in a
 * layout of their own. Face, name, title, sect and family are read once in the constructor; the
 * marks, the favours and the relation are read again in Update. A derived class that overrides
 * Update has to call this one, or those parts go stale.
 */
namespace Canglan.Game.Interaction;

/// <summary>
/// A person in a list. It has the parts that every such row shows, and watches what may change; the rows arrange them.
/// </summary>
public abstract class CharacterUIBase : ListRow
{
    const float SealSide = 30;

    protected readonly FaceRing icon;
    protected readonly Text cName, title, relation = new("", new(30, Palette.BurntInk, 1.1f) { IsBold = true });
    protected readonly Text renqing = new("", TextStyle.Note);
    protected readonly Sign menPaiSign = new(color: Palette.Azurite), shiJiaSign = new(color: Palette.Ochre);
    protected readonly Seal missionSign = Mark("任"), trackSign = Mark("追");

    protected CharacterUIBase(CharacterBehavior person, float height, float faceSide)
    {
        (currentBH, Height, Gap) = (person, height, 20);
        // Reads current, which goes through currentBH, so the assignment above has to come first.
        icon = new(faceSide, CharacterPortraitResolver.ResolvePortrait(current));
        cName = new(current.cNamhe, TextStyle.Button with { IsBold = true }) { Markup = false, MaxLines = 1 };
        title = new(CharacterTitleDisplayHelper.GetDisplayTitleForUI(current), TextStyle.Body)
        {
            Color = CharacterTypeMgr.Instance.GetColor(CharacterTitleDisplayHelper.GetColorTitle(current)), MaxLines = 1,
        };
        menPaiSign.Text = GameData.World.GetSectById(current.menPaiID)?.sectName ?? "";
        shiJiaSign.Text = FamilyCharacterHelper.GetFamilyName(current);
    }

    protected CharacterBehavior currentBH { get; }

    protected Character current => currentBH.character;

    /// <summary>
    /// Static, because the field initializers here call it, and they can't use instance methods.
    /// </summary>
    protected static Seal Mark(string word) => new(word, SealSide, ColorMgr.OfMark(word));

    protected override void Update()
    {
        // The row at the very top goes without a line.
        HasLine = Bounds.Top > 0;
        missionSign.SetActive(CharacterMissionTargetHelper.HasMissionTargetingCharacter(current.characterId));
        trackSign.SetActive(GameData.I.currentTrack == currentBH);
        renqing.Content = $"人情 {current.renQingToPlayer}";
        var isKnown = current.IsKnownToPlayer;
        relation.Content = isKnown ? Liking.Number(current.RelationWithPlayer) : Liking.Unknown;
        // A stranger gets the colour of relation 0, so that the colour doesn't give away what the
        // text hides.
        relation.Color = Liking.Color(isKnown ? current.RelationWithPlayer : 0);
    }
}
