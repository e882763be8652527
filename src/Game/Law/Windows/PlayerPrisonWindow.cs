namespace Canglan.Game.Law;

/// <summary>
/// The player's cell, in place of the land and behind everything else. It is there as long as the player is in prison: nobody
/// opens or closes it.
/// </summary>
public sealed class PlayerPrisonWindow : Panel
{
    static readonly TextStyle name = TextStyle.Title with { Size = 56 };

    readonly Panel cell = new();
    readonly FaceRing face = new(220);
    readonly Text playerName = new("", name) { Markup = false, MaxLines = 1 }, monthsLeft = new("", TextStyle.Lead);

    public PlayerPrisonWindow()
    {
        Fill();
        cell.Fill();
        cell.SetActive(false);
        Add(cell.With(new Backdrop("prison", 0), new Sheet { Top = 580, Width = 850 }.With(
            new Row { Gap = 44 }.With(face, new Column { Gap = 18, Across = Align.Start }.With(
                playerName,
                monthsLeft,
                new Row { Gap = Space.Buttons }.With(
                    new PushButton("查看角色", CharacterInfoViewUI.ShowPlayer),
                    new PushButton("越狱", () => Session.I.Flows.Start(PlayerPrisonEscapeService.TryStartEscape))
                    {
                        IsCostly = true, Shortcut = Key.Y, Tooltip = "撬一次锁要半个月。手艺越好，越容易得手。",
                    }))))));
    }

    protected override void Update()
    {
        cell.SetActive(GameData.I is { roundCount: > 0 } && PlayerPrisonRoundService.IsInCell);
        if (!cell.ActiveSelf) return;
        face.Face = CharacterPortraitResolver.ResolvePortrait(GameData.Player);
        playerName.Content = GameData.Player.cNamhe;
        monthsLeft.Content = $"剩余：{GameData.I.playerPrisonData.monthsLeft}个月";
    }
}
