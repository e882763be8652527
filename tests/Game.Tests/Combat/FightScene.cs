/*
 * Prepares what tests with a visible fight share: a player in GameData.I, the windows a fight may
 * open, and the list Ends. Begin starts a fight in CombatSystem whose callbacks write "won" or
 * "lost" into Ends, so its count also tells how many fights are over. Face and Somebody supply the
 * fighters.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;

namespace Canglan.Game.Tests.Combat;

/// <summary>All windows of a fight, and a player who counts what comes of it.</summary>
public abstract class FightScene : WindowTest
{
    protected FightScene()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID, cNamhe = "沈清和", iconID = "男_01" } };
        Screen = Put<FightScreen>();
        Put<BeforeCombatWindow>();
        Put<CombatResultWindow>();
        Put<CombatDeitalWindow>();
        Put<LoadingWindow>();
        Put<TalkMgr>();
        Put<StatuCanvas>();
        Put<MessageUI>();
    }

    protected FightScreen Screen { get; }

    protected List<string> Ends { get; } = [];

    protected void Begin(Character player, params Character[] enemies) => CombatSystem.Instance.OnInit(
        [player], [.. enemies], () => Ends.Add("won"), () => Ends.Add("lost"), CombatType.Character, "城镇");

    /// <summary>
    /// The gender follows from the first character of the portrait: "男B_03" gives true, "女_07"
    /// false. The fighter passed in is changed and returned.
    /// </summary>
    protected static Character Face(Character fighter, string portrait, string name)
    {
        (fighter.iconID, fighter.gender, fighter.cNamhe) = (portrait, portrait.StartsWith('男'), name);
        return fighter;
    }

    /// <summary>Somebody with gear and arts of his own.</summary>
    protected static T Somebody<T>(int title, string portrait) where T : Character, new()
    {
        var somebody = (T)CharacterMgr.Instance.GenerateCharacter(title, () => new T());
        // Set after generating, so that the portrait asked for is the one that stays, with a
        // gender to match.
        somebody.iconID = portrait;
        somebody.gender = portrait.StartsWith('男');
        return somebody;
    }
}
