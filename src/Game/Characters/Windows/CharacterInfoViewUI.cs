namespace Canglan.Game.Characters;

/// <summary>The character sheet, an open book: at the left who this is, at the right what they have.</summary>
public sealed class CharacterInfoViewUI : WindowInstance<CharacterInfoViewUI>
{
    /// <summary>The person shown last is the player, whose things can be used.</summary>
    public static bool isPlayerInfo { get; private set; }

    /// Each time a person is shown.
    public readonly TriggerAction onOpenTrigger = new();

    /// <summary>The person shown.</summary>
    public Character? current { get; private set; }

    /// <param name="stayPage">The right page stays as it is; otherwise it shows the bag.</param>
    public void Show(Character character, bool stayPage = false) => throw new NotImplementedException();

    /// <summary>Shows the same person again, after something about them has changed.</summary>
    public void Refresh(bool stayPage = true) => throw new NotImplementedException();

    public void RefreshMoney() => throw new NotImplementedException();
    public void RefreshLiLian() => throw new NotImplementedException();
    public void RefreshHp() => throw new NotImplementedException();
    public void RefreshZiZhi() => throw new NotImplementedException();
}
