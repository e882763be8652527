/*
 * Active decides whether a friend within reach comes by, and hands Chat to CallOnPlayer to be
 * played out with the player.
 */
namespace Canglan.Game.Npc;

/// <summary>A friend is near and drops in for a chat.</summary>
public sealed class CharacterTalkAction : CharacterAction
{
    const int Nearby = 10, Chance = 20, Gain = 2;

    protected override void Active()
    {
        if (behavior.DistanceToPlayer > Nearby || character.RelationWithPlayer < Liking.Friend || !Helper.GetChance(Chance)) return;
        CallOnPlayer(CAvtions.Talk, Chat);
    }

    async Task Chat()
    {
        // CharacterBehavior runs this action for imprisoned players too. They get just a greeting,
        // with no memory kept and no gain in relation.
        if (PlayerPrisonRoundService.IsPlayerInPrison)
        {
            await behavior.Talk(BehaviorMgr.GetPlayerPrisonGreeting());
            return;
        }
        Remember(NpcMemoryActionType.Talk);
        character.RelationWithPlayer += Gain;
        GameData.I.AddHistory($"相遇好友{character.cNamhe}，与其交谈，好感度+{Gain}");
        await behavior.Talk("巧了!竟在此地与好友相聚!");
        MessageUI.Tell($"你与{character.cNamhe}的好感增加{Gain}");
    }
}
