/*
 * Lets an enemy of the player either back off with a rumour or come for a fight. Active checks
 * place, hatred and rest, then compares strengths; Come hands Fight to CallOnPlayer, and OnFight
 * gets Settle for the outcome. The shared flag hasFightPlayer stops further enemies until
 * OnRoundPrepare clears it.
 */
namespace Canglan.Game.Npc;

/// <summary>An enemy is near and wants satisfaction, unless the player's name scares them off.</summary>
public sealed class RevengeAction : CharacterAction
{
    const int Nearby = 10, Chance = 30, Rest = 12, Respect = 10, Setback = 12;
    const float Hated = -60, FitToFight = 0.8f;

    protected override void Active()
    {
        if (behavior.IsInPrison() || CharacterBehavior.hasFightPlayer || behavior.DistanceToPlayer > Nearby) return;
        // The relation must lie below -60; exactly -60 is not enough.
        if (character.RelationWithPlayer >= Hated || behavior.recentRevange > 0) return;
        // Set before the outcome is known, so backing off or failing the roll costs the same rest
        // as a fight.
        behavior.recentRevange += Rest;
        // The player must lead by more than one: 7 against 5 scares them off, 6 against 5 does
        // not.
        if (GameData.Player.Streath - 1 > character.Streath) ShyAway();
        else if (Helper.GetChance(Chance) && character.Statu.currrentHpRate > FitToFight) Come();
    }

    void ShyAway()
    {
        var news = $"传闻你的仇敌{character.cNamhe}被你的威名吓退,不敢找麻烦";
        MessageUI.Tell(news);
        GameData.I.AddHistory(news);
    }

    void Come()
    {
        GameData.I.characterEvent.xunChou++;
        GameData.I.AddHistory($"你的仇敌{character.cNamhe}前来寻仇");
        CharacterBehavior.hasFightPlayer = true;
        CallOnPlayer(CAvtions.Fight, Fight);
    }

    async Task Fight()
    {
        Online.NetWorkPlyaerMgr.I.UnLockAc("xunchou");
        Remember(NpcMemoryActionType.Revenge);
        await behavior.Talk(character.GetTieDialogueText() ?? Character.GetEnemyDialogueText());
        var isWon = await behavior.OnFight(CombatType.Character, Settle);
        await behavior.Talk(isWon ? "你等着瞧!待我苦修武艺,定要找你算账" : "哼,给你点教训尝尝,下次见到你我绝不留情!");
    }

    void Settle(bool isWon)
    {
        // A win for the player deepens the hatred by 10, while a loss eases it by 10.
        character.relationWithPlayer += isWon ? -Respect : Respect;
        if (isWon) behavior.recentLose += Setback;
        GameData.I.AddHistory($"仇敌{character.cNamhe}寻仇,{(isWon ? "将其击败!" : "失败而逃")}");
    }
}
