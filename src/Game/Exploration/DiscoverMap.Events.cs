/*
 * Plays out a random event, with danger at 35 in 100 and relief otherwise. In a camp the outcome
 * moves suspicion, elsewhere the player's energy. Relief takes effect at once, while Danger hands
 * its question to Then and settles the result only after the player has chosen a skill.
 */
namespace Canglan.Game.Exploration;

/// What may happen at a cell: relief, or a danger that one of two skills averts.
partial class DiscoverMap
{
    const int DangerChance = 35, EvenChance = 50, HighestTarget = 90;

    void RandomEvent()
    {
        var (isDanger, isFirstKind, texts) = (Helper.GetChance(DangerChance), Helper.GetChance(EvenChance), DiscoverMapAsset.I);
        if (isDanger)
            Danger(isFirstKind ? $"[陷阱]{texts.trapEventContents.Random()}" : $"[战斗]{texts.combatEventContents.Random()}");
        else Relief(isFirstKind ? $"[资源]{texts.resourceEventContents.Random()}" : $"[探索]{texts.exploreEventContents.Random()}");
    }

    void Relief(string line)
    {
        AddContent(line);
        var amount = Helper.Between(1, 2);
        // The change comes back negative, hence the minus sign. The text shows what really
        // changed: from 1, a drop of 2 stops at 0 and reads 1.
        if (IsEnemyCampDiscover) line += $"\r\n可疑度下降{-ModifyCampSuspicion(-amount)}";
        else
        {
            CurrentAmount += amount;
            line += $"\r\n增加{amount}精力";
        }
        Tip(line, "不错");
    }

    /// <summary>Whoever has no strength left for it is past caring.</summary>
    void Danger(string line)
    {
        if (IsExhausted) return;
        string[] skills = [.. JiyiAssetMgr.Instance.allJiYis];
        // Shuffles a copy, so the shared list keeps its order; the first two skills are then
        // offered.
        Host.Current.Random.Shuffle(skills);
        // Between 65% and 115% of the recommended level: 60 gives 39 to 68, while 100 can reach
        // the cap of 90.
        var expected = PlayerManager.Instance.jiYi_Recomoned * (0.65f + 0.5f * Host.Current.Random.NextSingle());
        var target = Math.Min(HighestTarget, (int)expected);
        Then(async () =>
        {
            var text = $"{line}\r\n突发意外,现在眼前出现两条路\r\n你决定发挥自己的技艺特长";
            var chosen = await screen.Choose(text, [.. skills[..2].Select(skill => BuildJiYiCheckText(skill, target))]);
            var skill = skills[chosen];
            if (Player.GetJiYiLevel(skill) >= target) AddContent($"你的{skill}已经炉火纯青,规避了危机");
            else Suffer();
        });
    }

    void Suffer()
    {
        var amount = Helper.Between(1, 2);
        // Only raises the value; the guards are checked at the next step or failed lock.
        if (IsEnemyCampDiscover) AddContent($"未能成功解除危机,可疑度提升{ModifyCampSuspicion(amount)}");
        else
        {
            AddContent("未能成功解除危机,奇遇精力减少");
            CurrentAmount -= amount;
        }
    }

    static string BuildJiYiCheckText(string skill, int target)
    {
        // Uses the same comparison as the check in Danger, so the colour tells the outcome
        // beforehand.
        var level = Player.GetJiYiLevel(skill);
        var color = level >= target ? $"#{ColorMgr.GetColorCode(Rarity.WuPin)}" : TextColor.Grey;
        return $"<color={color}>{skill}(需求练{level}/{target})</color>";
    }
}
