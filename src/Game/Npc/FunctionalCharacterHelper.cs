/*
 * Answers what a person's trade is and which dealings it rules out. All answers rest on whether
 * the character is a FunctionalCharacter and on its identity, so ordinary people and null count as
 * having no trade. The title also yields the portrait key, so renaming a title changes which
 * portrait is looked up.
 */
namespace Canglan.Game.Npc;

/// <summary>What people of use are called, and what they may not do.</summary>
public static class FunctionalCharacterHelper
{
    /// <summary>
    /// The cast gives null for null and for ordinary characters alike, and both end up as None.
    /// </summary>
    public static FunctionalCharacterIdentity GetIdentity(Character? character) =>
        (character as FunctionalCharacter)?.identity ?? FunctionalCharacterIdentity.None;

    /// <summary>
    /// Goes by type alone, so even a FunctionalCharacter whose identity is None counts.
    /// </summary>
    public static bool IsFunctional(Character? character) => character is FunctionalCharacter;

    public static bool IsMerchant(Character? character) =>
        GetIdentity(character) is FunctionalCharacterIdentity.RichMerchant or FunctionalCharacterIdentity.TravelingMerchant;

    /// <summary>
    /// Smiths and bodyguards can still be challenged.
    /// </summary>
    public static bool IsDuelForbidden(Character? character) =>
        IsMerchant(character) || GetIdentity(character) == FunctionalCharacterIdentity.Beggar;

    public static bool IsStealForbidden(Character? character) => GetIdentity(character) == FunctionalCharacterIdentity.Bodyguard;
    /// <summary>
    /// True for null as well, since null isn't functional.
    /// </summary>
    public static bool CanJoinFaction(Character? character) => !IsFunctional(character);
    public static bool IsMissionForbidden(Character? character) => IsFunctional(character);

    /// <summary>Empty for everybody else.</summary>
    public static string GetDisplayTitle(Character? character) => GetIdentity(character) switch
    {
        FunctionalCharacterIdentity.RichMerchant => "富商",
        FunctionalCharacterIdentity.TravelingMerchant => "行商",
        FunctionalCharacterIdentity.Beggar => "乞丐",
        FunctionalCharacterIdentity.Blacksmith => "铁匠",
        FunctionalCharacterIdentity.Bodyguard => "保镖",
        _ => "",
    };

    /// <summary>The portrait; empty for everybody else.</summary>
    public static string GetIdentitySpriteKey(Character? character) =>
        GetDisplayTitle(character) is { Length: > 0 } title ? $"cha_{title}" : "";
}
