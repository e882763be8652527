/*
 * Sets the stage for tests of meeting people: the player stands in a village with 20 days left in
 * the round. Gather and Meet put people on the same cell, and Travel joins some into a company.
 * Fight, Decide and ReadAll carry a test through a fight and the talk after it, with an outcome
 * that is fixed beforehand.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

/// <summary>A village in which the player stands, and as many people as a test wants.</summary>
public abstract class MeetingScene : TownScene
{
    protected static readonly Loc Village = MapData.I.cityDatas.Find(cell => cell.type == CellData.Village)!.index;

    protected MeetingScene()
    {
        StandOn(Village);
        Life.currentRoundLeft = 20;
    }

    /// <summary>People of all titles on the player's cell.</summary>
    protected static List<CharacterBehavior> Gather(int count)
    {
        // Steps begin at 1 and start over after the last title: with three titles the fourth
        // person gets step 1 again.
        for (var i = 0; i < count; i++) Meet(i % CharacterTypeMgr.Instance.allTitleAssets.Count + 1);
        // This is everybody on the cell, including people who were met before the call.
        return PlayerManager.Instance.currentCellCharacter;
    }

    protected static CharacterBehavior Meet(int step = 4)
    {
        var person = AddPerson(step);
        // The person has to stand on the player's cell to count among those present.
        person.MoveTo(Village);
        return person;
    }

    protected void OpenList()
    {
        Player.Wait(0.5);
        Player.Click("本地人物");
        Player.Wait(1);
    }

    /// <summary>
    /// The first person becomes the leader, so at least one is needed. The group lists its members
    /// and each member names the group; both sides must agree.
    /// </summary>
    protected static void Travel(params CharacterBehavior[] people)
    {
        var group = new NpcCompanionGroup
        {
            groupId = "company", leaderId = people[0].character.characterId, state = NpcCompanionGroupState.Active,
            memberIds = [.. people.Select(person => person.character.characterId)],
        };
        GameData.World.npcCompanionGroups.Add(group);
        foreach (var person in people) person.companionGroupId = group.groupId;
    }

    /// <summary>Begins the fight that waits, and decides it.</summary>
    protected void Fight(bool isWon)
    {
        Player.Wait(0.5);
        // The outcome hangs on the start of the fight, so it has to be set before the button is
        // pressed.
        Decide(isWon);
        Player.Click("开战");
    }

    /// <summary>How the next fight ends.</summary>
    protected static void Decide(bool isWon) => CombatSystem.Instance.onStartTrigger.Add(() =>
    {
        var fight = CombatSystem.Instance.Fight!;
        // A win comes from overwhelming health against an enemy with 1 left; a loss comes from
        // running away.
        if (isWon) (fight.playerUnits[0].CurrentHp, fight.enemyUnits[0].CurrentHp) = (100_000, 1);
        else CombatSystem.Instance.RunAway();
    });

    /// <summary>Presses on until everything has been said and shown.</summary>
    protected void ReadAll()
    {
        for (var moment = 0; Session.I.IsActing; moment++)
        {
            // Stops a deed that never ends after 100 moments, and shows the screen on which it
            // hangs.
            Assert.True(moment < 100, Player.Look());
            Player.Press(Key.Space);
            Player.Press(Key.Enter);
            Player.Wait(0.5);
        }
        Player.Wait(2);
    }
}
