/*
 * Plays meetings with gang members through the real windows, from the list of people on a cell to
 * the fight and its aftermath. The constructor adds a gang to the scene inherited from
 * MeetingScene. Tests move members by writing currentLocation, then either refresh the player's
 * cell list and click through it or start the combat flow directly. Fight and ReadAll carry the
 * scene past the battle and the talk, after which both the screen and the records are checked.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Tests.Interaction;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Law;

public class GangWindowTests : MeetingScene
{
    readonly BangPaiData gang;

    public GangWindowTests()
    {
        AddPerson(1);
        gang = BangPaiWorldSpawner.CreateBangPaiFromConfig(Cfg.Instance.BangPaiSystem.DataList[0]);
        BangPaiWorldSpawner.SpawnBangPaiToWorld(gang);
        BangPaiMgr.allBangPai.Add(gang);
    }

    /// <summary>
    /// Searched anew at each reading, so the answer may change once a member is found out; tests
    /// that need the same man throughout keep him in a local.
    /// </summary>
    BangPaiMember Known => gang.members.First(member => member.hasFound);
    BangPaiMember Unknown => gang.members.First(member => !member.hasFound);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AKnownMemberIsAttackedAndOnlyTheWinnerSeesTheTree(bool isWon)
    {
        var (known, unknown) = (Known, Unknown);
        known.currentLocation = unknown.currentLocation = Village;
        // Writing the location does not go through a move of the player, so the list of people on
        // his cell is fetched by hand before it is opened.
        PlayerManager.Instance.currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(Village);
        OpenList();
        Picture("gang-rows");
        Player.Click(unknown.memberName);
        Player.Wait(0.5);
        // The stranger's page may show neither the attack button nor the gang's name, as either
        // would betray him.
        Assert.DoesNotContain("发起攻击", Player.Look());
        Assert.DoesNotContain(gang.bangPaiName, Player.Look());
        Player.Press(Key.Escape);
        Player.Wait(0.5);

        Player.Click(known.memberName);
        Player.Wait(0.5);
        Picture("gang-conversation");
        Player.Click("发起攻击");
        Fight(isWon);
        ReadAll();

        Picture($"gang-after-{isWon}");
        Assert.Equal((isWon, isWon), (known.hasDead, BangPaiWindow.I.IsActive));
        Assert.Equal(isWon, Life.playerCharacter.money > 38600);
    }

    /// <summary>
    /// Robbery differs from an attack on a known member: the loser keeps his life and his secret,
    /// and leaves the village for another cell.
    /// </summary>
    [Fact]
    public void WhoeverRobsAnUnknownMemberTakesHimForAnybody()
    {
        var unknown = Unknown;
        var ring = EquipmentFactory.GenerateEquipment(1, 60);
        ring.nAme = "铜戒";
        // With the bag emptied first, the ring is the one thing he has to lose.
        unknown.characterEntity!.Inventory.Clear();
        unknown.characterEntity.AddItem(ring);
        unknown.currentLocation = Village;
        PlayerManager.Instance.currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(Village);
        OpenList();
        Player.Click(unknown.memberName);
        Player.Wait(0.5);
        Player.Click("打劫");
        // The number of warnings before the preview is not fixed, so either wording of the confirm
        // button is tried, for at most ten rounds of half a second.
        for (var moment = 0; !PreviewPanel.I.IsActive && moment < 10; moment++)
        {
            if (!Player.TryClick("确定")) Player.TryClick("确认");    // he is strong
            Player.Wait(0.5);
        }
        Player.Click("铜戒");
        Player.Click("确认");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Fight(isWon: true);
        ReadAll();

        Assert.Contains(ring, Hero.equiomentData);
        Assert.Equal((false, false), (unknown.hasFound, unknown.hasDead));
        Assert.NotEqual(Village, unknown.currentLocation);
        Assert.Empty(CharacterMgr.Instance.GetCurrentCellCharacter(Village));
        Assert.Equal([unknown.Behavior!], CharacterMgr.Instance.GetCurrentCellCharacter(unknown.currentLocation));
    }

    [Fact]
    public void AConstableThanksForTheEnemyOfAFamily()
    {
        Life.worldData.martialFamilies.Add(new() { familyName = "顾氏", enemyBangPaiId = gang.bangPaiID });
        Known.currentLocation = Village;
        Session.I.Flows.Start(() => ((BangPaiMemberBehavior)Known.Behavior!).TryStartCombat());
        Fight(isWon: true);
        // Talk of unknown length comes before the constable. The bound of 100 turns a missing
        // thanks into a failure that prints the screen, not an endless loop.
        for (var moment = 0; !Player.Look().Contains("衙役"); moment++)
        {
            Assert.True(moment < 100, Player.Look());
            Player.Press(Key.Space);
            Player.Wait(0.5);
        }
        Picture("gang-thanks");
        ReadAll();

        Assert.Equal(1, Life.worldData.martialFamilies[0].relation.enqing);
        Assert.True(BangPaiWindow.I.IsActive);
    }

    /// <summary>
    /// Names that look like markup or placeholders must appear letter for letter. One defeated
    /// member, and notes set ten months apart for the living, fill the tree with its longer texts.
    /// </summary>
    [Fact]
    public void TheTreeHoldsTheLongestNames()
    {
        Life.playerCharacter.cNamhe = "<b>{帮派}";
        gang.bangPaiName = "<b>{帮派}帮";
        foreach (var member in gang.GetAllMembers()) member.memberName = "欧阳独孤上官";
        ((BangPaiMemberBehavior)gang.members[2].Behavior!).HandleCombatWin();
        for (var month = 0; month < 3; month++)
        {
            Life.roundCount += 10;
            foreach (var member in gang.members.Where(member => !member.hasDead)) member.Note(BangPaiMember.Walks);
        }
        Known.currentLocation = Life.currentPos;
        BangPaiWindow.I.Show(gang);
        Player.Wait(1);

        Picture("gang-tree");
        Assert.Contains("<b>{帮派}帮", Player.Look());
    }
}
