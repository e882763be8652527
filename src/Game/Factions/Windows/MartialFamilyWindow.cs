/*
 * Shows one martial family on a name board, above a sheet with buttons for its story, its head and
 * its people. ShowFamily stores the family in currentFamily, which the buttons read when pressed,
 * and sets the texts that MartialFamilyWindowHelper composes. Update keeps the buttons in step
 * with the head's presence and with the member window, which is closed along with this one.
 */
namespace Canglan.Game.Factions;

/// <summary>A martial family: its name, its head and its story. Its people are listed beside it.</summary>
public sealed class MartialFamilyWindow : WindowInstance<MartialFamilyWindow>, IShowsPeople
{
    readonly NameBoard familyName = new(546, 174, Lacquer.Wood) { Left = 98, Top = 118 };
    readonly Text jiaZhuName = new("", TextStyle.Lead) { Along = Align.Centre, MaxLines = 2 };
    readonly PushButton lookjiaZhuInfo, deital;
    /// <summary>
    /// Starts as a blank family, so that Leader and the buttons have something to read before the
    /// first ShowFamily.
    /// </summary>
    MartialFamilyData currentFamily = new();

    public MartialFamilyWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40, HasGround = true };
        lookjiaZhuInfo = Opens("家主", Key.D2, OnLookJiaZhuInfo);
        deital = Opens("族人", Key.D3, () => MartialFamilyCharacterWindow.I.ShowFamily(currentFamily));
        this.With(new Backdrop("loading-plum", mist: 0.2f), new Panel { Width = 1920, Height = 1080 }.With(
            familyName,
            new Sheet { Left = 66, Top = 348, Width = 606, Height = 590, Gap = 34 }.With(
                jiaZhuName,
                new Rule(),
                new Column { Gap = 40, Across = Align.Centre }.With(
                    Opens("世家简介", Key.D1, () => _ = WarningWindow.Read(currentFamily.familyDescription, "世家简介")),
                    lookjiaZhuInfo, deital)),
            exitButton));
    }

    /// <summary>
    /// Looked up anew at each read, so Update notices when the manager no longer finds the head.
    /// </summary>
    Character? Leader => CharacterMgr.Instance.GetCharacterById(currentFamily.leaderCharacterId)?.character;

    public void ShowFamily(MartialFamilyData family)
    {
        currentFamily = family;
        familyName.SetName(MartialFamilyWindowHelper.BuildFamilyNameText(family));
        jiaZhuName.Content = MartialFamilyWindowHelper.BuildLeaderNameText(family);
        Open();
    }

    protected override void Update()
    {
        lookjiaZhuInfo.Enabled = Leader != null;
        deital.IsOn = MartialFamilyCharacterWindow.I.OpenSelf;
        exitButton!.SetActive(!deital.IsOn);    // one cross at a time
    }

    protected override void WindowClose()
    {
        // The member list is a window of its own and has to be closed from here.
        if (MartialFamilyCharacterWindow.I.OpenSelf) MartialFamilyCharacterWindow.I.Close();
    }

    /// <summary>
    /// Leader is taken as present, because Update disables the button while it is null.
    /// </summary>
    void OnLookJiaZhuInfo() => CharacterInfoViewUI.I.Show(Leader!);

    static PushButton Opens(string word, Key key, Action open) => new(word, open) { Shortcut = key, Width = 330 };
}

public static class MartialFamilyWindowHelper
{
    const string NoLeader = "暂无", Head = "家主";

    public static string BuildFamilyNameText(MartialFamilyData family) => family.familyName == "" ? "暂无世家" : family.familyName;

    /// <summary>What the head is called in the family, the name, and the title on the ladder.</summary>
    public static string BuildLeaderNameText(MartialFamilyData family)
    {
        // An empty role title falls back to 家主. Without a leader's name the result is 家主：暂无;
        // without a leader's title it ends after the name; otherwise the title follows in
        // brackets, in the colour of its rank.
        var role = family.leaderRoleTitle == "" ? Head : family.leaderRoleTitle;
        if (family.leaderName == "") return $"{role}：{NoLeader}";
        // The text carries colour markup for the title, so the name goes through Plain to be shown
        // as it is written.
        var name = $"{role}：{Markup.Plain(family.leaderName)}";
        if (family.leaderTitle == "") return name;
        return $"{name}（{ColorMgr.Package(family.leaderTitle, CharacterTypeMgr.Instance.GetColor(family.leaderTitle))}）";
    }
}
