/*
 * Shows a person at the left and a grid of craft skills at the right, five to a row, with one sign
 * for each id in JiyiAssetMgr. Show fills everything in for the person given and passes the
 * caller's onClick to each sign, so the caller decides what a click does. Closing takes the detail
 * window along.
 */
namespace Canglan.Game.Interaction;

/// <summary>All craft skills, and how good somebody is at each. A click tells more of one.</summary>
public sealed class JiYiSelectWindow : WindowInstance<JiYiSelectWindow>, IShowsPeople
{
    readonly MeetingPlace place = new(0, 1190);
    readonly Grid root = new() { Columns = 5, Cell = new(178, 220), Gap = new(32, 36) };
    readonly Picture characterWuXing = new((Sprite?)null) { Width = 64, Height = 64 };
    readonly Text characterName = new("", TextStyle.Title) { Markup = false }, characterTitle = new("", TextStyle.Lead);

    public JiYiSelectWindow()
    {
        exitButton = new CloseButton();
        this.With(place, new Panel { Left = 0, Right = 1190, Height = 1080, IsGhost = true }.With(
                new Mist { Top = 824, Gap = 26, Padding = (70, 18) }.With(characterName, characterWuXing, characterTitle)),
            new Panel { Left = 0, Right = 0, Height = 1080 }.With(
                new Sheet("对话") { Right = 60, Top = 66, Width = 1124, Height = 946, Padding = (58, 40) }.With(root, exitButton)));
    }

    public void Show(CharacterBehavior person, Action<string> onClick)
    {
        var character = person.character;
        place.Show(person);
        characterWuXing.Sprite = SpriteMgr.GetSprite($"{character.MainWuXing}");
        (characterName.Content, characterTitle.Content) = (character.cNamhe, SectTitleMapper.GetSectDisplayTitle(character));
        characterTitle.Color = CharacterTypeMgr.Instance.GetColor(CharacterTitleDisplayHelper.GetColorTitle(character));
        // The signs are bound to one person and one callback, so they are built anew at each Show,
        // and the old ones have to go first.
        root.Clear();
        foreach (var id in JiyiAssetMgr.Instance.allJiYis) root.Add(new JiYiViewUISign(id, character, onClick));
        Open();
    }

    protected override void WindowClose()
    {
        // The detail window is a separate one and would stay behind. It is asked first, because
        // the player need not have opened it.
        if (JiYiDeitalUI.I.OpenSelf) JiYiDeitalUI.I.Close();
    }
}
