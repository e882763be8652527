/*
 * Checks how families and sects are shown: the way from a person's plaque to their family and its
 * members, the line that names the head, and the wall of factions with their favours. The tests
 * share one family, which enters the world only where a test adds it. The windows are driven by
 * clicks, while sorting and the head's line are also checked by calling their builders directly.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Tests.Interaction;

namespace Canglan.Game.Tests.Factions;

public class FamilyWindowTests : MeetingScene
{
    /// <summary>
    /// The 27 under enqing is what the wall test later reads back as tallies.
    /// </summary>
    readonly MartialFamilyData family = new()
    {
        familyId = "gu", familyName = "顾氏", familyDescription = "顾氏起于落雁坡，先祖以一柄铁剑守关十年。", relation = new() { relation = 38, enqing = 27 },
    };

    [Fact]
    public void APersonsPlaqueLeadsToTheirFamily()
    {
        var people = Gather(18);
        // Taken from the middle of the list, so that only sorting can bring the head to the front.
        var head = people[3];
        family.memberCharacterIds = [.. people.Select(person => person.character.characterId)];
        (family.leaderCharacterId, family.leaderName, family.leaderTitle, family.leaderRoleTitle) =
            (head.character.characterId, head.GetName(), head.character.title, "族主");
        Life.worldData.martialFamilies.Add(family);

        ConverstionWindow.I.Show(people[0]);
        Player.Wait(1);
        Player.Click("顾氏");
        Player.Wait(0.5);
        Player.Click("族人");
        Player.Wait(0.5);
        Picture("family");

        var members = MartialFamilyCharacterWindow.BuildSortedMembers(family);
        Assert.Same(head, members[0]);
        Assert.Equal(18, members.Count);
        Assert.Equal(10, CharacterTypeMgr.Instance.GetIndex(members[1].character.title));
        Player.Press(Stage.Input.Key.Escape);
        Player.Wait(0.5);
        // Escape closes the member list alone; the family window beneath stays and takes the next
        // click.
        Assert.Equal((false, true), (MartialFamilyCharacterWindow.I.OpenSelf, MartialFamilyWindow.I.OpenSelf));
        Player.Click("世家简介");
        Player.Wait(0.5);
        Assert.Contains("落雁坡", Player.Look());
    }

    /// <summary>
    /// Each missing part has its own answer: no role falls back to 家主, no name becomes 暂无, and the
    /// brackets appear only when there is a title.
    /// </summary>
    [Theory]
    [InlineData("", "", "", "家主：暂无")]
    [InlineData("族主", "", "", "族主：暂无")]
    [InlineData("", "顾长渊", "", "家主：顾长渊")]
    [InlineData("族主", "顾长渊", "苍岚传奇", "族主：顾长渊（苍岚传奇）")]
    public void TheHeadIsNamedAsFarAsHeIsKnown(string role, string name, string title, string line)
    {
        (family.leaderRoleTitle, family.leaderName, family.leaderTitle) = (role, name, title);
        // Colours and other markup are stripped, so only the wording is compared.
        Assert.Equal(line, Stage.Text.Markup.Strip(MartialFamilyWindowHelper.BuildLeaderNameText(family)));
    }

    [Fact]
    public void EveryFactionHangsOnTheWallWithTheFavoursItOwes()
    {
        Host.Screen.Resize(1280, 720);
        Life.worldData.allSects.Clear();
        // The first name holds tag and brace characters, to see that a name can't upset the text
        // it is put into.
        for (var i = 0; i < 3; i++) Life.worldData.allSects.Add(new() { id = $"{i}", sectName = i == 0 ? "<b>{门派}" : "听雨阁" });
        Life.worldData.martialFamilies.Add(family);
        for (var i = 0; i < 4; i++)
            Life.worldData.martialFamilies.Add(new() { familyName = "慕容氏", relation = new() { relation = -12, enqing = (short)(i * 33) } });

        AllRelationShipWindow.I.Show();
        Player.Wait(0.5);
        Player.Click("门派世家");
        Player.Wait(0.5);
        Picture("factions");
        // Favours are shown in tens with the rest at the end: 27 gives 10, 10, 7.
        Assert.Equal(["10", "10", "7"], Tallies("顾氏"));
        Player.Click("下一个");
        Player.Wait(0.5);
        // The four families of this name owe 0, 33, 66 and 99. Nine tens and a 9 belong to the one
        // with 99.
        Assert.Equal([.. Enumerable.Repeat("10", 9), "9"], Tallies("慕容氏"));
    }

    /// <summary>
    /// Finds the faction's scroll by its upright name. Several may share that name, and Last takes
    /// the one furthest on in the tree. Single then expects one grid of tallies in it.
    /// </summary>
    string[] Tallies(string faction) =>
    [
        .. Host.Root.Subtree().OfType<FactionRelationUI>()
            .Last(scroll => scroll.Subtree().OfType<Stage.Controls.UprightText>().Any(name => name.Content == faction))
            .Subtree().OfType<Stage.Controls.Grid>().Single().Subtree().OfType<Stage.Controls.Text>().Select(text => text.Content),
    ];
}
