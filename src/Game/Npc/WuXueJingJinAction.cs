/*
 * Lets a strong character without a sect found one. Active holds the conditions; FoundSect creates
 * the sect, registers it in the world, turns the founder's arts into the sect's and spreads the
 * news. The order matters, since the later steps work on the founder's new sect id and the
 * replaced arts.
 */
namespace Canglan.Game.Npc;

/// <summary>A master without a sect founds one, and makes all arts that they know its own.</summary>
public sealed class WuXueJingJinAction : CharacterAction
{
    const int FirstMonth = 240, Master = 9, MostSects = 6, Chance = 1;
    const string NewsColor = TextColor.Blue;

    protected override void Active()
    {
        // The month count must have reached 240, which is twenty years of play.
        if (!FunctionalCharacterHelper.CanJoinFaction(character) || GameData.I.roundCount < FirstMonth) return;
        if (character.menPaiID != "" || GameData.World.allSects.Count > MostSects) return;
        if (character.Streath >= Master && Helper.GetChance(Chance)) FoundSect();
    }

    void FoundSect()
    {
        var (id, name) = (character.characterId, character.cNamhe);
        var sect = new Sect
        {
            id = Helper.GetSNCCode(),
            sectName = SectManager.Instance.GetName(),
            mainWuGong = GongFaGenerate.ALL_MENPAI_WUGONG.Random(),
            sectCreater = name, sectCreaterID = id, currentLeaderID = id, createTime = GameData.I.roundCount,
        };
        // Set before OnFunded and RefreshSect, so the founder already carries the sect's id when
        // they run.
        character.menPaiID = sect.id;
        sect.OnFunded();
        GameData.World.allSects.Add(sect);
        GameData.World.RefreshSect();
        character.learnedGongFaDatas = [.. character.learnedGongFaDatas.Select(art => Adapt(art, sect))];
        // Comes after the arts have been replaced, so that it works from the new list.
        character.Refresh();
        CharacterMgr.Instance.OnCharacterJoinSect(behavior);

        var news = $"震惊!\r\n{Colored(name)}将毕生武学修为融汇为独门秘传,现已开宗立派,自称为“{Colored(sect.sectName)}”,"
            + $"主修{Colored(sect.mainWuGong)},真是风云变幻,高深莫测”";
        GameData.I.AddHistory(news);
        const string Title = "江湖传闻";
        // The history has the news in any case; the window is only an extra when it is ready.
        if (WarningWindow.IsReady) Session.I.Director.Play(Title, () => WarningWindow.Read(news, Title));
    }

    static GongFaData Adapt(GongFaData art, Sect sect)
    {
        const int Mastered = 10;
        // A WuGongData is replaced by a new art of the sect's main kind and keeps only its wuXing.
        // Any other art stays the same object and is changed in place, and both end at level 10.
        var adapted = art is WuGongData ? GongFaGenerate.Instance.GetWuGong((int)Rarity.Yipin, sect.mainWuGong, Mastered) : art;
        adapted.wuXing = art.wuXing;
        adapted.CurrentLevel = Mastered;
        adapted.ToSect(sect.id);
        return adapted;
    }

    static string Colored(string words) => $"<color={NewsColor}>{words}</color>";
}
