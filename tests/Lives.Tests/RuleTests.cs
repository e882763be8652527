/*
 * Generates ten worlds one after another and runs the test console's rules on each. The rules
 * report through the log, so Breaches listens while they run and collects each line that isn't a
 * plain message. An empty list means that the world keeps the rules.
 */
using Canglan.Game.Characters;
using Canglan.Game.DevTools;
using Canglan.Game.GameFlow;
using Canglan.Stage;

namespace Canglan.Lives.Tests;

/// What the test console can check of a world holds in every new one.
public class RuleTests : GameTest
{
    [Fact]
    public void TenNewWorldsBreakNoRule()
    {
        for (var world = 0; world < 10; world++)
        {
            // A new life for each round, so that no world builds on the one before.
            GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" } };
            GameData.I.Init();
            NewWorld.Fill();
            Assert.Equal([], Breaches());
        }
    }

    List<string> Breaches()
    {
        var (breaches, rules) = (new List<string>(), TestMgr.I);
        // Must be in place before the first rule runs, and is taken off afterwards so that later
        // log lines don't reach this list.
        Host.Log.Written += Listen;
        rules.ValidateFamilyDescriptionGenerated();
        rules.ValidateFamilyDescriptionRichText();
        rules.ValidateFamilyGenerationRules();
        rules.ValidateFamilyCharacterType();
        rules.ValidateLegacyFamilyJoinLearning();
        rules.ValidateActivityParticipantCount();
        rules.ValidateBigEventLocConflictGuard();
        Host.Log.Written -= Listen;
        return breaches;

        void Listen(LogLine line)
        {
            if (line.Kind != LogKind.Message) breaches.Add(line.Message);
        }
    }
}
