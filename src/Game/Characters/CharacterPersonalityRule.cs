namespace Canglan.Game.Characters;

/// <summary>Where natures begin and end, and how each deals with others.</summary>
public static class CharacterPersonalityRule
{
    const float Most = 100, Neutral = 25;

    /// <summary>Gives a nature to whoever has none yet.</summary>
    public static void EnsureCharacterPersonality(Character character)
    {
        if (character.dealStyles.Count > 0) return;
        character.alignmentValue = (Host.Current.Random.NextSingle() * 2 - 1) * Most;
        Refresh(character);
    }

    /// <summary>Whoever goes beyond one end of the alignment goes on from the other.</summary>
    public static void Refresh(Character character)
    {
        var value = character.alignmentValue % (2 * Most);
        if (value > Most) value -= 2 * Most;
        else if (value < -Most) value += 2 * Most;

        character.alignmentValue = value;
        (character.alignmentType, character.dealStyles) = value switch
        {
            > Neutral => (AlignmentType.Justice, new List<DealStyle> { DealStyle.KeepPromise, DealStyle.Easygoing }),
            < -Neutral => (AlignmentType.Evil, [DealStyle.BreakPromise, DealStyle.ProfitFirst]),
            _ => (AlignmentType.Neutral, [DealStyle.Easygoing, DealStyle.ProfitFirst]),
        };
    }
}
