/*
 * Lets months pass under random clicks and keys while queued callers, heavy goods and missions get
 * in the way. Pass prepares each month and acts until the round has moved on and the walker is
 * idle. Call queues an action that talks, may ask for another month and waits for a warning to be
 * closed. Counters then show whether a caller or a round event was lost or doubled.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// Somebody clicks and types at random through many months, while callers come and goods are handed in.
public class ManyMonthsTests : HudScene
{
    const int MostClicks = 200;

    static readonly Key[] keys = [Key.Enter, Key.Space, Key.Escape];
    static readonly string[] kinds = [CAvtions.Talk, CAvtions.Gift, CAvtions.Fight];

    readonly Character friend = new() { characterId = "friend", cNamhe = "裴照雪", health = 100 };
    int queued, played, heard;

    public ManyMonthsTests()
    {
        // One leads out of the game, the other to saves that this scene doesn't have.
        MenuWindow.I.openCondition = SettingPanel.I.openCondition = () => false;
        Life.folderName = "沈清和";
        // Starts at zero like heard, so that the two can be compared at the end.
        Life.roundCount = 0;
        Walker.OnNewRound += () => heard++;
    }

    [Fact]
    public void SixHundredMonthsPassInASmallWorld()
    {
        Life.worldData.allCharacters.Add(new() { character = friend, currentPos = new(31, 23) });
        CityGenerate.Generate();
        Pass(600);
    }

    [Fact]
    public void FiveYearsPassInAWholeWorld()
    {
        NewWorld.Fill();
        Pass(60);
    }

    void Pass(int months)
    {
        while (Life.roundCount < months)
        {
            var month = Life.roundCount;
            for (var callers = Host.Random.Next(3); callers > 0; callers--) Call();
            Life.playerCharacter.itemByCount["菜肴_1"] = Host.Random.Next(9000);   // sometimes too heavy
            Life.currentMissions.Add(new RequireMissionData { itemID = "菜肴_1", requireAmount = 2, exsitTime = 2 });
            // A changed round isn't enough: callers may still be speaking, and the next month's
            // must not mix with them.
            for (var clicks = 0; Life.roundCount == month || Walker.IsBusy; clicks++)
            {
                Assert.True(clicks < MostClicks, $"Month {month} doesn't end:\n{Player.Look()}");
                // Tried in about a quarter of the turns, even while a caller is speaking, so a
                // request at a bad moment is part of the test.
                if (Host.Random.Next(4) == 0) Walker.ToNewRound(tipweight: true, isPlayerControl: false);
                Player.ClickAt(new(Host.Random.Next(1920), Host.Random.Next(1080)));
                Player.Press(keys[Host.Random.Next(keys.Length)]);
                Player.Wait(0.1);
            }
        }
        // Each queued caller has been played once, and each round counted has raised one event.
        Assert.Equal((queued, Life.roundCount), (played, heard));
        Assert.Empty(Walker.roundActions);
    }

    void Call()
    {
        queued++;
        // The counter has already gone up, so the first caller gets kinds[1], a gift, and the
        // third gets kinds[0], talk.
        Walker.roundActions.Add(new(kinds[queued % kinds.Length], async () =>
        {
            played++;
            await TalkMgr.I.Say(friend, "又一个月了。", isLeft: false);
            // Asks for a new month from inside an action that the walker is still playing.
            if (Host.Random.Next(5) == 0) Walker.ToNewRound(tipweight: false, isPlayerControl: false);
            var isRead = new Answer<bool>();
            WarningWindow.I.Show("提示", "山高水长", () => isRead.Give(true));
            // The action isn't over until the warning has been answered, which keeps the walker
            // busy until the random player closes it.
            await isRead;
        }));
    }
}
