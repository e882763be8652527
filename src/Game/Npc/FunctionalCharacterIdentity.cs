namespace Canglan.Game.Npc;

/// <summary>What a person of use does for a living.</summary>
public enum FunctionalCharacterIdentity
{
    None,
    RichMerchant,
    TravelingMerchant,
    Beggar,
    Blacksmith,
    Bodyguard,
}
