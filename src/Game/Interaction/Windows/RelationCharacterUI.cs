namespace Canglan.Game.Interaction;

/// <summary>Somebody whom the player may look at, mark or follow, but not talk to from afar.</summary>
public class RelationCharacterUI : CharacterUIBase
{
    const float FaceShare = 0.79f;

    public RelationCharacterUI(CharacterBehavior person, float height = 112) : base(person, height, height * FaceShare) => this.With(
        icon,
        new Column { Grow = 1 }.With(
            new Row { Gap = 12 }.With(cName, missionSign, trackSign),
            new Row { Gap = 12 }.With(title, menPaiSign, shiJiaSign)),
        new Column { Across = Align.End }.With(relation, renqing));

    /// <summary>What somebody picks here for; without it the row has its options.</summary>
    public Action<Character>? Pick { get; init; }

    protected override void OnClick()
    {
        if (Pick != null) Pick(current);
        else SelectFuntionWindow.I.Show("角色选项", "你想做什么", Options);
    }

    protected virtual List<FuntionData> Options =>
    [
        new("查看角色信息", () => CharacterInfoViewUI.I.Show(current)),
        new(Bookmarks.Contains(current) ? "取消记录此人" : "记录此人", ToggleBookmark),
        new("追踪角色位置", () => GameData.I.CurrentFollowMission = currentBH),
    ];

    void ToggleBookmark()
    {
        Bookmarks.Toggle(current);
        if (Bookmarks.Contains(current)) AllRelationShipWindow.I.SwitchToSpecialRecord();
        else AllRelationShipWindow.I.Refresh();
    }
}
