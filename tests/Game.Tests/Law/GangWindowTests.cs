using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Tests.Interaction;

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

    BangPaiMember Known => gang.members.First(member => member.hasFound);
    BangPaiMember Unknown => gang.members.First(member => !member.hasFound);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AKnownMemberIsAttackedAndOnlyTheWinnerSeesTheTree(bool isWon)
    {
        var (known, unknown) = (Known, Unknown);
        known.currentLocation = unknown.currentLocation = Village;
        PlayerManager.Instance.currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(Village);
        OpenList();
        Picture("gang-rows");
        Player.Click(unknown.memberName);
        Player.Wait(0.5);
        Assert.DoesNotContain("发起攻击", Player.Look());
        Assert.DoesNotContain(gang.bangPaiName, Player.Look());
        Player.Press(Canglan.Stage.Input.Key.Escape);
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
