using Canglan.Game.Online;

namespace Canglan.Game.Exploration;

/// <summary>
/// The end of a won adventure: all that was learned, and a manual from each card. The first choice is free and turns all cards;
/// then each of the others gives one more for a coin. Nobody leaves before the first choice.
/// </summary>
public sealed class AdventureReward : WindowInstance<AdventureReward>
{
    const int Cards = 3;

    static readonly TextStyle line = new(34, Palette.BurntInk) { HasHalo = true };

    /// Once, when the player leaves.
    public readonly TriggerAction OnCloseTrigger = new();

    readonly Text xueshi = new("", line), lilian = new("", line), enemyCount = new("", line);
    readonly AdventureRewardCell[] cell;
    readonly PushButton collect;
    Adventure current = null!;
    Action? closeAc;

    /// Manuals that were drawn.
    int currentCount;

    public AdventureReward()
    {
        IsStory = true;     // the place is still there until it closes
        cell = [.. Enumerable.Range(1, Cards).Select(number => new AdventureRewardCell(number, OnRewardClick))];
        collect = new("离开", Collect) { Width = 220, Shortcut = Key.Space, Right = 60, Bottom = 50 };
        this.With(
            new Backdrop("wilderness", mist: 0.5f),
            new Row { Top = 56, Gap = 110 }.With(
                Gain("icons/skill-learning", xueshi), Gain("icons/skill-martial", lilian), Gain("icons/sign-fight", enemyCount)),
            new Row { Top = 420, Gap = 100, Across = Align.Start }.With(cell),
            collect);
    }

    /// <param name="scholarship">The experience in learning that the player has gained, only to be shown.</param>
    /// <param name="extra">Training points that the fights have held back.</param>
    public void Show(Adventure adventure, float scholarship, int extra, Action? onClose)
    {
        (current, closeAc, currentCount) = (adventure, onClose, 0);
        Open();
        var reward = CalculateLilianReward(adventure) + Math.Max(0, extra);
        xueshi.Content = $"学识 <b>{scholarship:f1}</b>";
        lilian.Content = $"历练 <b>{reward}</b>";
        enemyCount.Content = $"击败敌人 <b>{adventure.allEnemyCountByRounds.Sum(round => round.enemtCount)}</b>";
        if (extra > 0) MessageUI.Tell($"战斗感悟沉淀，额外并入{extra}历练");
        GameData.Player.AddLiLian(reward);
        GameData.Player.AddLiLian(reward);      // a blessing that never ends
        MessageUI.Tell($"星君显灵,额外获得{reward}历练");
        collect.IsMain = false;
        foreach (var card in cell) card.Init();
    }

    public static int CalculateLilianReward(Adventure adventure) =>
        (int)MathF.Round(3750 * MathF.Pow(Math.Max(1, Math.Max(adventure.streath, adventure.bossStreath)), 0.65f));

    protected override void OnEscape() => collect.Click();

    protected override void WindowClose()
    {
        var then = closeAc;
        closeAc = null;
        then?.Invoke();
    }

    static Row Gain(string picture, Text words) => new Row { Gap = 18 }.With(new Picture(picture) { Width = 76, Height = 76 }, words);

    void OnRewardClick(AdventureRewardCell card)
    {
        if (currentCount == 0) CalculateReward(cell);
        else Session.I.Flows.Start(() => BuyAnother(card));
    }

    async Task BuyAnother(AdventureRewardCell card)
    {
        var isPaid = false;
        var isAnswered = await XiaKeCoinManager.Instance.TryUse(1, () => isPaid = true);
        if (isPaid) CalculateReward(card);
        else if (isAnswered) MessageUI.Tell("侠客令不足");
    }

    /// <summary>Each card gives the player a new manual, and turns into it.</summary>
    void CalculateReward(params AdventureRewardCell[] cards)
    {
        var rarity = (int)(0.5f * MathF.Pow(current.streath, 0.55f));
        MiJiItem[] manuals = [.. cards.Select(_ => GongFaGenerate.Instance.Generate(rarity, 0))];
        currentCount += cards.Length;
        collect.IsMain = true;
        foreach (var (card, manual) in cards.Zip(manuals))
        {
            GameData.Player.AddItem(manual);
            card.Show(manual);
        }
        MessageUI.Tell("已获得" + string.Join('、', manuals.Select(manual => manual.GetDisplayNameWithStolenTag())));
        AduioMgr.Instance.PlayMoment("reward");
    }

    void Collect()
    {
        if (currentCount == 0)
        {
            WarningWindow.Tell("你还没有选择奖励,请勿浪费");
            return;
        }
        if (IsClosing) return;
        Close();
        OnCloseTrigger.OnTrigger();
    }
}
