using Canglan.Game.Characters;
using Canglan.Game.World;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;

namespace Canglan.Play;

/// <summary>Lifts the player to greatness in a moment, with all that may still be going on when such a life ends.</summary>
static class GreatLife
{
    const string Errand = "errand";
    const int MonthsOfMission = 999, MissionDistance = 5;

    public static void Begin(Random random)
    {
        LearnArts();
        if (random.Next(3) == 0) PlayerPrisonService.SendPlayerToPrison();
        if (random.Next(2) == 0) TakeMission();
        if (random.Next(2) == 0) CharacterMgr.Instance.SetPlayerFixedRank(random.Next(10));
        if (random.Next(2) == 0) ExpectCaller();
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
            sncCode = Errand, currentPos = MissionPlaces.PickGround(GameData.I.currentPos, MissionDistance)!.Value,
        };
        GameData.World.AddAdventure(place);
        GameData.I.currentMissions.Add(new AdventureMissionData
        {
            sncCode = Errand, data = place, exsitTime = MonthsOfMission,
        });
    }

    static void ExpectCaller()
    {
        var awaited = GameData.Player;
        Session.I.RoundActions.Add(new(CAvtions.Talk, () => GameData.Player == awaited
            ? Task.CompletedTask
            : throw new InvalidOperationException($"somebody calls on {awaited.cNamhe}, who is gone")));
    }
}
