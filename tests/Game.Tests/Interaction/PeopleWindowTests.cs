/*
 * Drives the windows around meeting people through simulated clicks and keys: the list of local
 * characters, the conversation, the relations and bookmarks, and the character viewer. People come
 * from Gather or Meet, inherited from the scene, and Like sets how they stand to the player. The
 * tests then act through Player, wait for the windows to settle, and compare the text from
 * Player.Look or the state of the window singletons. World state has to be set before a window is
 * shown, or Refresh called afterwards, as the bookmark test does.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Npc;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.Interaction;

public class PeopleWindowTests : MeetingScene
{
    /// <summary>
    /// The list expects the followed person first, then the one travelling with them, the debtor,
    /// the friend at 62, the enemy at -48 and last the stranger. The companion has no claim of
    /// their own to second place; they stand there because they travel with the followed one.
    /// </summary>
    [Fact]
    public void ThosePlayersLookForComeFirstAndCompanionsStayTogether()
    {
        var people = Gather(6);
        var (friend, stranger, companion, debtor, followed) = (people[0], people[1], people[2], people[3], people[4]);
        Like(friend, 62);
        Like(people[5], -48);
        people[5].character.relationTagType = RelationTagType.Enemy;
        debtor.character.renQingToPlayer = 4;
        GameData.I.CurrentFollowMission = followed;
        Travel(followed, companion);

        OpenList();
        Picture("local-characters");

        AssertInOrder([followed, companion, debtor, friend, people[5], stranger]);
        // Clicking a row opens the conversation with that person, and this alone turns the
        // stranger into somebody known, as Like was not called for them.
        Player.Click(stranger.GetName());
        Player.Wait(1);
        Picture("conversation");
        Assert.Same(stranger, ConverstionWindow.I.currentBH);
        Assert.True(stranger.character.IsKnownToPlayer);
    }

    [Fact]
    public void TheListFollowsWhoComesAndGoes()
    {
        // The spread copies the result into an array, so indexes 0 and 1 keep naming the same two
        // people while they walk away.
        CharacterBehavior[] people = [.. Gather(2)];
        OpenList();

        people[0].Move(15);
        Player.Wait(0.5);
        Assert.DoesNotContain(people[0].GetName(), Player.Look());
        people[1].Move(15);
        Player.Wait(0.5);
        // With the last person gone the list must close itself rather than stay open and empty.
        Assert.False(LocalCharacterWindow.I.IsActive);
    }

    /// <summary>
    /// A double click on the list would land its second click on a button of the conversation that
    /// has just opened at the same spot. The test finds where the duel button lies, then clicks
    /// that place on the list twice.
    /// </summary>
    [Fact]
    public void ASecondClickOnTheListStartsNoDeed()
    {
        var person = Gather(12)[0];
        ConverstionWindow.I.Show(person);
        Player.Wait(0.5);
        // The conversation is opened first merely to measure this button. Single throws if there
        // isn't exactly one, so the place can't be ambiguous.
        var deed = Host.Root.Subtree().OfType<ConversionButtonUI>().Single(button => button.Text == "切磋").ScreenBounds();
        var place = new SKPoint(deed.MidX, deed.MidY);
        ConverstionWindow.I.Close();
        OpenList();
        var days = PlayerManager.Instance.RoundLefe;

        Player.ClickAt(place);
        // The pause of 0.4 is enough for the conversation to open but must still fall within the
        // time in which its buttons ignore clicks.
        Player.Wait(0.4);
        Player.ClickAt(place);
        // The conversation is open and no days are spent, so the second click did nothing.
        Assert.Equal((true, days), (ConverstionWindow.I.IsActive, PlayerManager.Instance.RoundLefe));

        Player.Wait(1);
        Player.ClickAt(place);
        // After the longer wait the same click counts, and the duel costs 3 days. This also proves
        // that the place really was that of the button.
        Assert.Equal(days - 3, PlayerManager.Instance.RoundLefe);
    }

    [Fact]
    public void TheListGivesWayToAFight()
    {
        var person = Gather(2)[0];
        OpenList();

        // OnFight runs as a flow of the session because it goes on waiting for the player; the
        // test looks at the windows while it is still under way.
        Session.I.Flows.Start(() => person.OnFight(CombatType.QieCuo));
        Player.Wait(0.5);
        Assert.Equal((true, false), (BeforeCombatWindow.I.IsActive, LocalCharacterWindow.I.IsActive));
    }

    [Fact]
    public void AConversationLeadsToAllThatOneCanKnowOfSomebody()
    {
        var person = Gather(4)[0];
        Travel([.. PlayerManager.Instance.currentCellCharacter.Take(3)]);
        // The memory gets the current round as its date, which the loop looks for as 3年7月: round
        // 30 is 2 × 12 + 6, hence year 3, month 7.
        person.character.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Talk);
        ConverstionWindow.I.Show(person);
        Player.Wait(0.5);
        // Pairs a button of the conversation with a text that proves its window has opened. Escape
        // must lead back to the conversation, or the next click would find no button.
        foreach (var (word, shown) in new[]
        {
            ("人物信息", "伤病"), ("人物关系", "关系"), ("同伴", "查看结伴"), ("往事", "3年7月"), ("技艺", "对话"),
        })
        {
            Player.Click(word);
            Player.Wait(1);
            Picture("conversation-" + word);
            Assert.Contains(shown, Player.Look());
            Player.Press(Key.Escape);
            Player.Wait(0.5);
        }
        Player.Click("技艺");
        Player.Wait(0.5);
        Player.Click("内修");
        Player.Wait(0.5);
        Picture("craft-skill");
        Assert.Contains("修行值", Player.Look());
        // Three windows lie on top of each other here: the single craft, the crafts and the
        // conversation. Escape closes one at a time, so the conversation has to be active before
        // each press and gone after the third.
        for (var window = 0; window < 3; window++)
        {
            Assert.True(ConverstionWindow.I.IsActive);
            Player.Press(Key.Escape);
            Player.Wait(0.5);
        }
        Assert.False(ConverstionWindow.I.IsActive);
    }

    [Fact]
    public void WhoeverIsMarkedIsFoundAgainUntilTheyDie()
    {
        var people = Gather(7);
        Like(people[0], 62);
        Like(people[1], -12);
        Player.Click("关系");
        Player.Wait(0.5);
        Player.Click(people[0].GetName());
        Player.Wait(0.5);
        Picture("relations-options");
        Player.Click("记录此人");
        Player.Wait(0.5);
        // Skips people[0], who was marked through the window, since Toggle would take that mark
        // away again, and people[1], who stays unmarked.
        foreach (var person in people.Skip(2)) Bookmarks.Toggle(person.character);
        AllRelationShipWindow.I.Refresh();
        Player.Wait(0.5);
        Picture("bookmarks");
        Assert.Contains(people[0].GetName(), Player.Look());

        var marked = people[0];
        marked.OnDead();
        AllRelationShipWindow.I.Refresh();
        Player.Wait(0.5);
        Assert.DoesNotContain(marked.GetName(), Player.Look());
        // Death hides the person from the window but leaves the id in recordPerson, so the window
        // has to filter the dead when it refreshes.
        Assert.Contains(marked.character.characterId, Life.recordPerson);
    }

    [Fact]
    public void TenFriendsFillAPage()
    {
        // Fourteen friends at ten to a page make two pages: 1/2 with ten and 2/2 with the
        // remaining four.
        foreach (var person in Gather(14)) Like(person, 40);
        Player.Click("关系");
        Player.Wait(0.5);
        Picture("relations");
        Assert.Contains("1/2", Player.Look());
        Player.Click("下一个");
        Player.Wait(0.5);
        Assert.Contains("2/2", Player.Look());
        // Looks for exactly one column holding 4 entries, which is the rest of the friends on the
        // second page.
        Assert.Single(Host.Root.Subtree().OfType<RelationColumn>(), column => column.Subtree().OfType<RelationCharacterUI>().Count() == 4);
    }

    [Fact]
    public void TheFaceOfWhomOneFollowsLeadsToThem()
    {
        var person = Meet();
        GameData.I.CurrentFollowMission = person;
        Player.Wait(0.5);
        Player.Click("容貌");
        Player.Wait(0.5);
        Picture("character-viewer");
        Assert.True(CharacterViewerWindow.I.IsActive);
    }

    /// <summary>Twenty-five people with the longest names, sects, titles and words, on the smallest screen.</summary>
    [Fact]
    public void ACrowdFitsASmallScreen()
    {
        Host.Screen.Resize(1280, 720);
        // The sect and the family must exist before people refer to them by the id long.
        GameData.World.allSects.Add(new() { id = "long", sectName = "万剑归宗派" });
        GameData.World.martialFamilies.Add(new() { familyId = "long", familyName = "欧阳家" });
        var people = Gather(25);
        foreach (var person in people)
        {
            (person.character.cNamhe, person.character.menPaiID) = ("欧阳听雨楼主", "long");
            GameData.World.martialFamilies[0].memberCharacterIds.Add(person.character.characterId);
            Like(person, -100);
            person.character.renQingToPlayer = 10;
            Bookmarks.Toggle(person.character);
            // The deed ids run from 1 to 9 and start over, so the 60 memories mix nine kinds and
            // make a long history to scroll.
            for (var i = 0; i < 60; i++) person.character.AddNpcMemory(NpcMemorySourceType.Player, i % 9 + 1);
        }
        GameData.I.CurrentFollowMission = people[0];
        Travel(people[0], people[1], people[2]);
        OpenList();
        Picture("small-local");
        ConverstionWindow.I.Show(people[0]);
        Player.Wait(1);
        Picture("small-conversation");
        foreach (var word in new[] { "往事", "技艺", "同伴" })
        {
            Player.Click(word);
            Player.Wait(1);
            Picture("small-" + word);
            Player.Press(Key.Escape);
            Player.Wait(0.5);
        }
        AllRelationShipWindow.I.Show();
        Player.Wait(1);
        Picture("small-relations");
        Player.Click("记录之人");
        Player.Wait(1);
        Picture("small-bookmarks");
    }

    /// <summary>
    /// Sets the acquaintance together with the relation, so that a relation never stands beside a
    /// player the person hasn't met.
    /// </summary>
    static void Like(CharacterBehavior person, float relation) =>
        (person.character.hasKnownPlayer, person.character.relationWithPlayer) = (true, relation);

    /// <summary>
    /// Compares the places of the names in the screen's text with the same places sorted: 10, 40,
    /// 25 would fail against 10, 25, 40. IndexOf takes the first occurrence, so a name must not
    /// turn up earlier in another window.
    /// </summary>
    void AssertInOrder(CharacterBehavior[] people)
    {
        var screen = Player.Look();
        int[] places = [.. people.Select(person => screen.IndexOf(person.GetName()))];
        Assert.Equal(places.Order(), places);
    }
}
