namespace Canglan.Game.Martial;

/// <summary>How the player comes to an art, gets better at it, and is rid of it again.</summary>
public static class GongFaTraining
{
    public const int DaysToLearn = 5, MostEquipped = 3;

    /// <summary>The training points of one level. Every level of an art costs the same.</summary>
    public static int GetLilianNeed(GongFaData art) => ((int)art.rarity + 1) * ((int)art.rarity + 1) * 1800;

    public static bool HasEnoughLiLian(GongFaData art) => GameData.Player.liLian >= GetLilianNeed(art);

    /// <summary>Whether the player has the aptitude for one more art; it may take up all that is left.</summary>
    public static bool HasZiZhiFor(GongFaData art) => GameData.Player.ziZhi + art.ziZhiCost <= GameData.Player.maxZiZhi;

    /// <summary>The manual is used up.</summary>
    public static void Learn(MiJiItem manual)
    {
        AchivementData.I.learnedGongFaCount++;
        MessageUI.Tell($"习得功法“{manual.itemName}”");
        GameData.Player.allMiji.Remove(manual);
        GameData.Player.LearnGongFa(manual.gongFaData);
    }

    /// <summary>One level up, for training points. The exercise is good for craft skills too.</summary>
    public static void Train(GongFaData art)
    {
        var player = GameData.Player;
        player.liLian -= GetLilianNeed(art);
        art.CurrentLevel++;
        player.Skill.Exercise(art, MathF.Pow((int)art.rarity + 1, 1.5f));
        player.Refresh();
    }

    /// <summary>Frees the aptitude that the art takes up. Of one that was mastered, a fragment stays.</summary>
    public static void Abolish(GongFaData art)
    {
        var player = GameData.Player;
        if (!player.learnedGongFaDatas.Remove(art)) return;
        if (art.IsDne && ItemAssetMgr.Instance.canJuan.TryGetValue(art.rarity, out var fragment))
        {
            player.AddItem(fragment, 1);
            MessageUI.Tell("由于功法大成,获得功法残卷");
        }
        player.Refresh();
    }

    /// <summary>Takes the art into fights, or leaves it out. Otherwise it says why not.</summary>
    public static string? Equip(WuGongData art)
    {
        var equipped = GameData.Player.GetEquippedWuGongCount();
        if (!art.equip && equipped >= MostEquipped) return "最多只能装备三门战斗中触发的武功";
        if (art.equip && equipped <= 1) return "至少需要装备一门武功";
        art.equip = !art.equip;
        return null;
    }
}
