namespace Canglan.Game.Exploration;

/// What the maze has to say to the player, and what it asks of them.
partial class DiscoverMapWindow : IDiscoverScreen
{
    const string Tip = "提示";

    /// The step is seen first, and a doubled click answers nothing.
    const double Breath = 0.25;

    public Task Say(string thought) => TalkMgr.I.Say(GameData.Player, thought, isLeft: true);

    public Task<int> Choose(string text, params IReadOnlyList<string> ways) =>
        Insist(() => SelectFuntionWindow.I.Insist(Tip, text, ways));

    public Task<int> Choose(string text, IReadOnlyList<ViewData> things, IReadOnlyList<string> ways) =>
        Insist(() => SelectFuntionWindow.I.Insist(Tip, text, things, ways));

    public Task<bool> Ask(string question, string confirm, string cancel, string title) =>
        WarningWindow.Ask(question, confirm, cancel, title: title);

    public Task<bool?> PickLock(int chance, string failTip) =>
        LockPickWindow.Pick(chance, DiscoverMap.LockChanceMax, failTip, land.Picture);

    public async Task<bool> Fight(Encounter fight)
    {
        var isWon = await fight.Play();
        AduioMgr.Instance.PlayAdventure();
        return isWon;
    }

    public Task ShowRewards(string title, IReadOnlyList<ViewData> found) => RewardPanel.I.Tell(title, found);

    public Task<bool> CollectRewards(string title, IReadOnlyList<ViewData> found) => DiscoverReward.I.Ask(title, found);

    /// <summary>What the player gets may hang on the answer, so the question comes again until it has one.</summary>
    static async Task<int> Insist(Func<Task<int?>> ask)
    {
        await Wait.Seconds(Breath);
        while (true)
            if (await ask() is { } answer) return answer;
    }
}
