using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Play;

/// <summary>Lifts the player to greatness in a moment, with all that may still be going on when such a life ends.</summary>
static class GreatLife
{
    const string Errand = "errand", Den = "Level_0";
    const int MonthsOfMission = 999, MissionDistance = 5, Fortune = 100_000, Stack = 50;

    public static void Begin(Random random)
    {
        LearnArts();
        if (random.Next(3) == 0) PlayerPrisonService.SendPlayerToPrison();
        if (random.Next(2) == 0) TakeMission();
        if (random.Next(2) == 0) CharacterMgr.Instance.SetPlayerFixedRank(random.Next(10));
        if (random.Next(2) == 0) ExpectCaller();
    }

    /// <summary>Money, and some of everything that things are made of.</summary>
    public static void FillBag()
    {
        GameData.Player.money += Fortune;
        foreach (var item in ItemAssetMgr.Instance.normalItemDic.Keys) GameData.Player.AddItem(item, Stack);
    }

    /// <summary>The mission, or its place, is still there.</summary>
    public static bool HasErrand => GameData.I.currentMissions.Exists(mission => mission.sncCode == Errand)
        || GameData.World.allAdventures.Exists(place => place.sncCode == Errand);

    static void LearnArts()
    {
        var hero = GameData.Player;
        for (var i = 0; hero.WuXue() < LifeEnd.ScoreToFound; i++)
        {
            hero.learnedGongFaDatas.Add(new LianTiData
            {
                gongFaID = $"{i}", dataName = $"铁衣功{i}", rarity = Rarity.Yipin, Level = 10,
            });
        }
        hero.Refresh();
    }

    static void TakeMission()
    {
        var place = new AdventureData
        {
            sncCode = Errand, adventureID = Den, currentPos = MissionPlaces.PickGround(GameData.I.currentPos, MissionDistance)!.Value,
        };
        place.Measure();
        GameData.World.AddAdventure(place);
        GameData.I.currentMissions.Add(new AdventureMissionData
        {
            sncCode = Errand, data = place, targetLoc = place.currentPos, exsitTime = MonthsOfMission,
        });
    }

    /// <summary>The next month brings somebody who talks. He must not meet the heir.</summary>
    static void ExpectCaller()
    {
        var (awaited, caller) = (GameData.Player, GameData.World.allCharacters.Random()!.character);
        Session.I.RoundActions.Add(new(CAvtions.Talk, async () =>
        {
            await TalkMgr.I.Say(caller, "久闻大名，今日得见。", isLeft: false);
            if (GameData.Player != awaited) throw new InvalidOperationException($"{caller.cNamhe} calls on {awaited.cNamhe}, who is gone");
        }));
    }
}
