namespace Canglan.Game.Exploration;

/// What a cell teaches.
partial class AdventureCell
{
    const int LuckyChance = 10;

    /// <summary>The experience that an insight is worth among people of that grade.</summary>
    public static float GetJiYiExpBase(Rarity rarity) => 4 * ((int)rarity + 1);

    /// <summary>Pages from somebody's bag, or writing on a cave's wall. The points are there before the player reads of them.</summary>
    static void OnJingLI()
    {
        var isCave = Helper.GetChance(LuckyChance);
        var amount = GameData.I.LiLianAmount * (isCave ? 2 : 1);
        GameData.Player.AddLiLian(amount);
        WarningWindow.I.Show("事件", isCave
            ? "偶然发现一处洞穴\r\n岩壁上隐隐约约记录着某些文字\r\n赶紧拿出了纸笔抄写了下来"
            : "发现远处有一个包裹\r\n打开来看竟然有几张残卷", () => MessageUI.Tell($"获得历练x{amount}"));
    }

    /// <summary>Experience in one of two craft skills.</summary>
    static void OnExp()
    {
        var isStroke = Helper.GetChance(LuckyChance);
        var amount = GetJiYiExpBase(AdventureWindow.I.current.DiffcultRariry) * (isStroke ? 2 : 1);
        var skills = JiyiAssetMgr.Instance.allJiYis.ToArray();
        Host.Current.Random.Shuffle(skills);
        var (a, b) = (skills[0], skills[1]);
        WarningWindow.I.Show("事件",
            isStroke ? "在这场遭遇中你突发奇想\r\n恰好你的技艺得到提升" : "通过这次奇遇\r\n你似乎领悟到了真谛",
            () => Gain(a), Localization.GetStr(a), () => Gain(b), Localization.GetStr(b));

        void Gain(string skill)
        {
            GameData.Player.OnGianJiYiExp(skill, amount);
            MessageUI.Tell($"获得{amount}点{Localization.GetStr(skill)}经验");
        }
    }
}
