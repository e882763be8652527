/*
 * Checks the sentence that MemoryText.FormatRecord makes of an NpcMemoryRecord: its date, the
 * player's name, the wording picked by templateIndex and the fallback for a deed it doesn't know.
 * The Memory helper builds a small record, and the tests vary it using with expressions.
 */
using Canglan.Game.Characters;
using Canglan.Game.Interaction;

namespace Canglan.Game.Tests.Interaction;

public class MemoryTests : GameTest
{
    /// <summary>
    /// Rounds are months counted from zero: 13 is 1 × 12 + 1, so the second year and its second
    /// month.
    /// </summary>
    [Theory]
    [InlineData(0, "1年1月")]
    [InlineData(13, "2年2月")]
    [InlineData(24, "3年1月")]
    public void AMemoryKnowsItsMonthAndThePlayer(int month, string time)
    {
        // The name looks like markup and a placeholder at once, and must come out untouched.
        var words = MemoryText.FormatRecord(Memory(PlayerMemoryActionType.Steal) with { round = month, playerName = "<b>{round}" });
        Assert.Contains(time, words);
        Assert.Contains("<b>{round}", words);
    }

    [Fact]
    public void WordsThatAreGoneGiveWayToTheLastOnes()
    {
        // The last valid index is count - 1, and an index beyond it, such as 1000, must give that
        // same wording.
        var count = CharacterExperienceTextConfig.GetTemplateCount(NpcMemorySourceType.Player, 2, NpcMemoryMoodType.Neutral);
        Assert.Equal(
            MemoryText.FormatRecord(Memory(PlayerMemoryActionType.Steal) with { templateIndex = count - 1 }),
            MemoryText.FormatRecord(Memory(PlayerMemoryActionType.Steal) with { templateIndex = 1000 }));
    }

    [Fact]
    public void AnUnknownDeedIsToldPlainly() =>
        Assert.Equal("第1年3月 - 玩家发生互动", MemoryText.FormatRecord(Memory((PlayerMemoryActionType)99) with { round = 2 }));

    static NpcMemoryRecord Memory(PlayerMemoryActionType deed) =>
        new() { interactionId = (int)deed, source = NpcMemorySourceType.Player, playerName = "沈清和" };
}
