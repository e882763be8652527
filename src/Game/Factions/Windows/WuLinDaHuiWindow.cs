/*
 * Runs a tournament as one async loop over a DaHuiBracket, which holds the state that the faces
 * and ways show. For each match Init waits for the start button and lets the player fight. A win
 * goes to the bracket, and the other matches are then played out; a loss hands the prize to
 * another winner and ends the loop. Once the bracket is won, the player gets the prize and the
 * reward window follows. The bracket has to be set before Prepare, which reads its layout and its
 * current target.
 */
namespace Canglan.Game.Factions;

/// <summary>
/// A tournament from the first match to its last word: six matches for the player, and a bracket that shows how all others fare.
/// Only its end leads out of it.
/// </summary>
public sealed class WuLinDaHuiWindow : WindowInstance<WuLinDaHuiWindow>
{
    const double BeforeOthers = 0.5, OthersFight = 1;
    const float GroupSide = 196;

    readonly Panel faces = new();
    readonly DaHuiWays ways = new();
    readonly Text title = new("", TextStyle.Title with { Size = 72 }) { Top = 22 };
    readonly Sheet rewardRoot = new() { Top = 636, Width = 610, Height = 274, Padding = 30 };
    readonly Row prizes = new() { Along = Align.Centre, Gap = 34, Grow = 1 };
    readonly PushButton rewardBtn, startBtn;
    DaHuiBracket bracket = null!;
    /// <summary>
    /// Null until the first AskToStart, and a press of the button does nothing then. Each match
    /// gets a new one.
    /// </summary>
    Answer<bool>? start;

    public WuLinDaHuiWindow()
    {
        IsStory = true;
        faces.Fill();
        rewardBtn = new("奖励", () => ShowReward(!rewardRoot.ActiveSelf)) { Shortcut = Key.R, Width = 190 };
        startBtn = new("开始比武", () => start?.Give(true)) { IsMain = true, Shortcut = Key.Space, Width = 310 };
        this.With(new Backdrop("arena", mist: 0.6f), new Panel { Width = 1920, Height = 1080 }.With(
            title,
            ways, faces,
            new Text("决", TextStyle.Title with { Size = 84, Color = Palette.Cinnabar }) { Top = 456 },
            rewardRoot.With(prizes),
            new Row { Top = 946, Gap = 46 }.With(rewardBtn, startBtn)));
    }

    /// <summary>Ends when the player has lost, or has been honoured as the winner.</summary>
    /// <param name="fighters">The player first.</param>
    public async Task Init(List<Character> fighters, WuLinDaHuiData tournament)
    {
        (bracket, title.Content) = (new(fighters), tournament.GetName());
        var prize = DaHuiPrize.BuildRewards(tournament.Config);
        Prepare(prize);
        Open();
        while (!bracket.IsWon)
        {
            await AskToStart();
            if (await WinsMatch(tournament))
            {
                bracket.WinMatch();
                // The last win leaves no matches beside it to show. The loop then ends by its
                // condition, and the Refresh after it shows the final state.
                if (!bracket.IsWon) await ShowOthers();
                continue;
            }
            // Waits for the player's parting words, so the window closes only after them.
            await Lose(tournament, prize);
            Close();
            return;
        }
        // Granted before the reward window opens, so the prize does not depend on how that window
        // ends.
        DaHuiPrize.GrantRewardsToCharacter(prize, GameData.Player);
        Online.NetWorkPlyaerMgr.I.UnLockAc("wulindahui");
        Refresh();
        await WuLinDaHuiRewardWindow.I.Show(fighters, prize);
        Close();
    }

    /// <summary>
    /// Escape does nothing here. The player gets out through Init, which closes the window after a
    /// loss or after the reward window.
    /// </summary>
    protected override void OnEscape() { }

    void Prepare(List<ViewData> prize)
    {
        faces.Clear();
        foreach (var group in bracket.Layout.groups)
        {
            // Only groups of the first round get a sheet. It is centred on the mean of their
            // cells: a mean x of 300 gives Left = 300 - 196 / 2 = 202.
            if (group.round == 1)
                faces.Add(new Sheet
                {
                    Left = group.cell.Average(cell => cell.x) - GroupSide / 2, Top = group.cell.Average(cell => cell.y) - GroupSide / 2,
                    Width = GroupSide, Height = GroupSide, Opacity = 0.95f,
                });
            foreach (var cell in group.cell) faces.Add(new DaHuiFace(cell));
        }
        faces.Add(new DaHuiFace(bracket.Layout.champion));
        ways.Bracket = bracket;
        prizes.Clear();
        foreach (var view in prize) prizes.Add(new ViewUI(view));
        ShowReward(true);
        Refresh();
    }

    void ShowReward(bool isShown)
    {
        rewardRoot.SetActive(isShown);
        rewardBtn.IsOn = isShown;
    }

    void Refresh()
    {
        // The panel also holds the sheets of the first round, which OfType passes over. The face
        // whose cell is the player's current target is told so.
        foreach (var face in faces.Children.OfType<DaHuiFace>()) face.Refresh(face.Cell == bracket.CurrentPlayerTarget);
    }

    async Task AskToStart()
    {
        // The answer is made before the button is enabled, so a press reaches this match's answer
        // and not the one already given for the last match.
        start = new();
        startBtn.Enabled = true;
        await start;
        startBtn.Enabled = false;
    }

    async Task<bool> WinsMatch(WuLinDaHuiData tournament)
    {
        // Without an opponent the match is won at once and no Encounter is played. The target
        // itself must exist, which Init counts on as long as the bracket is not won.
        if (bracket.CurrentPlayerTarget!.c is not { } opponent)
        {
            MessageUI.Tell("对手没有来，不战而胜");
            return true;
        }
        return await new Encounter([opponent], CombatType.QieCuo, tournament.GetName())
        {
            Picture = FightGround.GetCombatBackgroundSprite(InteractionData.TYPE_WULINDAHUI), HasVictoryResult = false,
        }.Play();
    }

    /// <summary>The others have fought meanwhile.</summary>
    async Task ShowOthers()
    {
        // Shows the player's own win first; the results of the others appear only with the second
        // Refresh.
        Refresh();
        await Wait.Seconds(BeforeOthers);
        // Collected before PassOthers moves the bracket on. A set makes the test for each face
        // cheap.
        var fighting = bracket.GroupsBeside().SelectMany(group => group.cell).ToHashSet();
        foreach (var face in faces.Children.OfType<DaHuiFace>())
            if (fighting.Contains(face.Cell)) _ = face.Shake(by: 4, OthersFight);
        await Wait.Seconds(OthersFight);
        bracket.PassOthers();
        Refresh();
    }

    async Task Lose(WuLinDaHuiData tournament, List<ViewData> prize)
    {
        // The bracket must have a winner to name once the player is out. That fighter receives the
        // very prize that was on show.
        var winner = bracket.WinnerWithoutPlayer!;
        DaHuiPrize.GrantRewardsToCharacter(prize, winner);
        MessageUI.Tell($"{tournament.GetName()}胜者：{winner.cNamhe}，奖励已发放至其背包");
        await TalkMgr.I.Say(GameData.Player, $"技不如人，{winner.cNamhe}获得胜利。", isLeft: true);
    }
}
