/*
 * Fills a panel about one person and opens the windows that tell more of them. Show stores the
 * person and writes what is read once: name, title, sect and family plaques, nature, gift and
 * companions. Update then rereads what may change while the leaf stays open: relation, favour,
 * missions and the bookmark. The buttons hold no person of their own but look up the stored one
 * when clicked, so a single leaf serves one person after another.
 */
namespace Canglan.Game.Interaction;

/// <summary>Who the person before the player is: name and nature, what lies between them, their gift, and who travels with them.</summary>
public sealed class PersonLeaf : Sheet
{
    static readonly TextStyle number = new(40, Palette.BurntInk, 1.1f) { IsBold = true };

    readonly Text nAme = new("", TextStyle.Title) { Markup = false, MaxLines = 1 };
    readonly Text title = new("", TextStyle.Button) { MaxLines = 1 };
    readonly SignButton menPaiSign, familySignView;
    readonly RoleStatus roleStatus = new();
    readonly Text relationShip = new("", number), currentRenQing = new("", number);
    readonly PushButton viewCompanionBtn, missionBtn, recordBtn;
    readonly RenQingView renQing = new();
    readonly Column companionView = new();
    /// <summary>
    /// Null until the first Show, which therefore has to come before any Update or click, as both
    /// read it unchecked.
    /// </summary>
    CharacterBehavior current = null!;

    public PersonLeaf()
    {
        (Left, Top, Width, Height, Gap, Padding) = (30, 24, 530, 1012, 14, new(44, 30, 44, 24));
        menPaiSign = new(Palette.Azurite, ShowSect) { Tooltip = "去看看这个门派" };
        familySignView = new(Palette.Ochre, ShowFamily) { Tooltip = "去看看这个世家" };
        viewCompanionBtn = Small("同伴", () => RelationWindow.I.ShowCompanion(current));
        missionBtn = Small("", () => CharacterMissionWindow.I.Show(current));
        recordBtn = Small("", () => Bookmarks.Toggle(current.character));
        this.With(
            new Row { Along = Align.Stretch, Height = 66 }.With(nAme, new Column { Gap = 6, Across = Align.End }.With(
                menPaiSign, familySignView)),
            title,
            roleStatus,
            new Rule(),
            new Row { Gap = 36 }.With(
                new Row { Name = "关系", Gap = 16 }.With(Named("关系"), relationShip),
                new Row { Gap = 16 }.With(Named("人情"), currentRenQing)),
            new Grid { Columns = 2, Cell = new(204, 46), Gap = new(34, 14) }.With(
                Small("人物信息", () => CharacterInfoViewUI.I.Show(current.character)),
                Small("人物关系", () => RelationWindow.I.Show(current.character.GetRelationCharacter())),
                Small("技艺", ShowCrafts),
                Small("往事", () => CharacterExperienceWindow.I.Show(current)),
                missionBtn, recordBtn, viewCompanionBtn),
            new Rule(),
            renQing,
            new Rule(),
            companionView);
    }

    public void Show(CharacterBehavior person)
    {
        current = person;
        var character = person.character;
        nAme.Content = character.cNamhe;
        title.Content = CharacterTitleDisplayHelper.GetDisplayTitleForUI(character);
        title.Color = CharacterTypeMgr.Instance.GetColor(CharacterTitleDisplayHelper.GetColorTitle(character));
        // Someone without a sect yields an empty string, and SignButton hides itself on that; the
        // family plaque goes by the same rule.
        menPaiSign.Text = GameData.World.GetSectById(character.menPaiID)?.sectName ?? "";
        familySignView.Text = FamilyCharacterHelper.GetFamilyName(character);
        roleStatus.Show(character);
        renQing.Show(person);
        ShowCompanions(NpcCompanionSystem.GetActiveCompanionMembers(character.characterId));
    }

    protected override void Update()
    {
        var character = current.character;
        (relationShip.Content, relationShip.Color) =
            (Liking.Number(character.RelationWithPlayer), Liking.Color(character.RelationWithPlayer));
        currentRenQing.Content = $"{character.renQingToPlayer}";
        // With no offers the button reads 任务[无] and is disabled; with three it reads 任务[3], in the
        // colour of a higher rarity, and can be clicked.
        var offers = current.GetMission().Count;
        missionBtn.Enabled = offers > 0;
        var (count, colour) = offers == 0 ? ("无", Rarity.Qipin) : ($"{offers}", Rarity.WuPin);
        missionBtn.Text = $"任务[{ColorMgr.Package(count, ColorMgr.GetRarityColor(colour))}]";
        // A click only toggles the bookmark; the caption follows from here, and so also when the
        // mark is changed in another window.
        recordBtn.Text = Bookmarks.Contains(character) ? "取消记录" : "记录此人";
    }

    /// <summary>
    /// The rows are cleared first, since the leaf is reused and would otherwise keep the last
    /// person's companions. The list is taken at Show, so whoever joins or leaves later is seen at
    /// the next Show.
    /// </summary>
    void ShowCompanions(List<CharacterBehavior> companions)
    {
        companionView.Clear();
        foreach (var companion in companions) companionView.Add(new CompanyCharacterUI(companion));
        viewCompanionBtn.SetActive(companions.Count > 0);
    }

    /// <summary>
    /// Reached only through the plaque, which is hidden while the family name is empty; the lookup
    /// counts on a named family being found.
    /// </summary>
    void ShowFamily() => MartialFamilyWindow.I.ShowFamily(FamilyCharacterHelper.GetFamily(current.character)!);

    void ShowSect()
    {
        if (GameData.World.GetSectById(current.character.menPaiID) is { } sect) SectWindow.I.Show(sect);
    }

    void ShowCrafts()
    {
        // Kept in a local, so that a craft picked later still opens for this character, even if
        // the leaf has moved on to another.
        var character = current.character;
        JiYiSelectWindow.I.Show(current, id => JiYiDeitalUI.I.Show(JiyiAssetMgr.Instance.allJiYiDic[id], character));
    }

    static PushButton Small(string word, Action click) => new(word, click, TextStyle.Body);

    static Text Named(string words) => new(words, TextStyle.Button.In(Palette.HeavyInk));
}
