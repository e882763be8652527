/*
 * Plays through the windows of a sect as a player would, by clicks, keys and waits, and compares
 * what is on the screen with the state of the Sect object. OwnSect puts the player's sect into the
 * world, and each test then sets the points or perks it needs before it opens a window. The waits
 * between the steps let windows open and close before the next click. Other tests cover the
 * copying of a classic without any window, the end of a life that has to wait for a running scene,
 * and a sect that belongs to somebody else.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Interaction;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Factions;

public class SectWindowTests : MeetingScene
{
    /// <summary>Everything that a sect can have, at the smallest size and at the usual one.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void AFullSectFitsItsWindows(int width, int height)
    {
        Host.Screen.Resize(width, height);
        // The name holds a tag and a placeholder, so the pictures show what the windows make of
        // such text.
        var sect = OwnSect("<b>{门派}");
        // ToArray finishes reading the offers before the held list grows. A lazy query that looks
        // at that list would otherwise see it change during its own enumeration.
        foreach (var tier in SecretTier.All) tier.Held(sect).AddRange(tier.Offers(sect).Take(tier.Most).Select(perk => perk.id).ToArray());
        // The first argument runs through 0 to 6 again and again, so 50 classics are spread over
        // seven grades, with 8 in the first and 7 in each of the others.
        for (var i = 0; i < 50; i++) sect.allSectJingDian.Add(GongFaGenerate.Instance.Generate(i % 7, 1).gongFaData);
        foreach (var person in Gather(35))
        {
            // The id has to be set first, since OnCharacterJoinSect is handed only the person and
            // no sect.
            person.character.menPaiID = sect.id;
            CharacterMgr.Instance.OnCharacterJoinSect(person);
        }
        for (var i = 0; i < 12; i++) sect.AddHistory("<b>{门派}将自己的武功听雨剑添加进门派经典");
        // Each pair is a button and a text that proves its window is open. The empty word stands
        // for the sect's main window, which stays open because the other buttons are clicked on
        // it; the others are closed with Escape.
        foreach (var (word, title) in new[] { ("", "当前掌门"), ("门人", "门史"), ("秘传", "1/1"), ("藏经", "经法点") })
        {
            Player.Click(word == "" ? "门派" : word);
            Player.Wait(1);
            Picture($"sect-{word}-{height}");
            Assert.Contains(title, Player.Look());
            if (word == "") continue;
            Player.Press(Key.Escape);
            Player.Wait(0.5);
        }
    }

    [Fact]
    public void ASecretIsBoughtOnceAndItsStoreyStandsOnTheOneBelow()
    {
        var sect = OwnSect("听雨阁");
        sect.legacyPoint = 3000;
        MiChuanWindow.I.Show(sect);
        Player.Wait(0.5);
        Player.Click("四品尚缺入门");
        Player.Wait(0.5);
        // The upper storey refuses with a count of 0/3, as no perk of the required kind is held
        // yet.
        Assert.Contains("基础不牢,地动山摇,需拥有入门词条0/3", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        for (var bought = 1; bought <= 2; bought++)
        {
            // Asked anew in each round, because the perk bought in the first round is held by the
            // second.
            var perk = SecretTier.All[1].Offers(sect).First();
            Player.Click("五品添词条");
            Player.Wait(0.5);
            Player.Click(perk.nAme + "详情");
            Player.Wait(0.5);
            Picture("secret-arts-picker");
            Player.Click(perk.nAme + "＋");
            Player.Wait(0.5);
            // The second Enter follows without a wait and must not buy again: the count rises by
            // one per round and the points go from 3000 to 1600 to 200.
            Player.Press(Key.Enter);
            Player.Press(Key.Enter);
            Player.Wait(0.5);
            Assert.Equal((bought, 3000 - 1400 * bought), (sect.part_02.Count, sect.legacyPoint));
        }
        Assert.Equal(2, sect.datas.Count);
        Player.Click("更换");
        Player.Wait(0.5);
        Picture("secret-arts-style");
        Player.Click("枪法");
        Player.Wait(0.5);
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        // The 200 points left don't pay for another style, so the sect must still have its old
        // one.
        Assert.Contains("您的秘传点数不足", Player.Look());
        Assert.Equal("剑法", sect.mainWuGong);
    }

    [Fact]
    public void OnlyWhoHasASectPaysForItsSecrets()
    {
        CreateSect.I.Open();
        Player.Wait(0.5);
        // Searches the tree for the first active card with this label and clicks it directly,
        // without going through Player.Click.
        Host.Root.Subtree().OfType<Clickable>().First(card => card.IsActive && card.Label == "择一词条").Click();
        Player.Wait(0.5);
        Player.Click("三年站桩＋");
        Player.Wait(0.5);
        Player.Click("三年站桩详情");
        Player.Wait(0.5);
        Picture("secret-of-a-founder");
        Assert.Contains("根骨+5", Player.Look());
        Assert.DoesNotContain("消耗", Player.Look());

        // Closing the founding window must take the open details with it; the same perk is opened
        // again below, where its text has to come from the other window.
        CreateSect.I.Close();
        Player.Wait(0.5);
        Assert.DoesNotContain("根骨+5", Player.Look());
        var sect = OwnSect("听雨阁");
        // Added straight to the list, so nothing is paid. With a sect in place, the same details
        // now name a price.
        sect.part_01.Add("三年站桩");
        MiChuanWindow.I.Show(sect);
        Player.Wait(0.5);
        Player.Click("三年站桩详情");
        Player.Wait(0.5);
        Assert.Contains("消耗800秘传点", Player.Look());
    }

    [Fact]
    public void WhatIsPaidInTheLibraryIsThereAtOnce()
    {
        var sect = OwnSect("听雨阁");
        (sect.legacyPoint, sect.jingDianPoint) = (128, 48);
        var art = GongFaGenerate.Instance.GetWuGong(6, "剑法", 10);
        (art.hasSect, art.equip) = (true, true);
        Hero.learnedGongFaDatas.Add(art);
        CangJingWindow.I.Show(sect);
        Player.Wait(0.5);
        Player.Click("录入经典");
        Player.Wait(0.5);
        Picture("sect-library-record");
        Player.Click("录");
        Player.Wait(0.5);
        Player.Press(Key.Enter);
        // Far shorter than the show that follows, so the checks prove that payment and result are
        // booked before it ends.
        Player.Wait(0.1);
        var classic = Assert.Single(sect.allSectJingDian);
        // The classic keeps level 10 but not the equipped state, although the hero's art was
        // equipped when it was recorded.
        Assert.Equal((0, 10, false), (sect.legacyPoint, classic.Level, ((WuGongData)classic).equip));
        Player.Wait(1);
        Picture("sect-library-recording");
        Player.Wait(3);

        Player.Click("精研");
        Player.Wait(0.5);
        Player.Press(Key.Enter);
        Player.Wait(0.1);
        // The refined manual is appended, so it is the last one. It must be fetched before another
        // is added below.
        var manual = Hero.allMiji[^1];
        Assert.Equal((0, sect.id), (sect.jingDianPoint, manual.gongFaData.sectAttributes!.sectID));
        Player.Wait(4);
        Picture("sect-library-refined");
        Player.Click("收下");
        Player.Wait(0.5);

        Hero.allMiji.Add(new(GongFaGenerate.Instance.GetQingGong(6, 0)) { isLocked = true });
        Player.Click("吸取秘籍");
        Player.Wait(0.5);
        Player.Click(manual.itemName);
        Player.Wait(0.2);
        Picture("absorb-manuals");
        Player.Click("吸取");
        Player.Wait(0.5);
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        // Refining had brought the points down to 0, so these 12 come from the absorbed manual.
        Assert.Equal((12, false), (sect.jingDianPoint, Hero.allMiji.Contains(manual)));
    }

    /// <summary>
    /// With 61 points the copy takes 60, and the 1 left is followed by a refusal. The row of 60
    /// expects untouched points and no refusal.
    /// </summary>
    [Theory]
    [InlineData(60, 60)]
    [InlineData(61, 1)]
    public void ACopyIsARecordOfItsOwn(int points, int left)
    {
        var sect = OwnSect("听雨阁");
        sect.jingDianPoint = points;
        var classic = GongFaGenerate.Instance.GetLianTi(6, 10);

        SectLibrary.Copy(sect, classic);

        Assert.Equal(left, sect.jingDianPoint);
        // The hero must not be given the library's own object, or a change to one would show in
        // the other.
        Assert.DoesNotContain(classic, Hero.allMiji.Select(manual => manual.gongFaData));
        Assert.Equal(left == 1, SectLibrary.RefusalToCopy(classic) != null);
    }

    [Fact]
    public void WhoeverAgreesToEndTheirLifeTooEarlyIsntAskedAgain()
    {
        var (guest, ends) = (new Answer<bool>(), 0);
        // This scene lasts until the guest is answered and keeps the director occupied, so both
        // calls below have to wait.
        Session.I.Director.Play("a guest", async () => await guest);
        for (var i = 0; i < 2; i++) ZhuanShengTween.Play(isFounder: false, () => ends++);
        Player.Wait(1);
        Assert.Equal(0, ends);

        guest.Give(true);
        Player.Wait(1);

        // Two calls were waiting, yet the callback ran once.
        Assert.Equal((1, true), (ends, ZhuanShengTween.I.OpenSelf));
        Player.Wait(12);
        Picture("life-summary");
    }

    [Fact]
    public void TheSectOfOthersKeepsItsSecrets()
    {
        var leader = Meet();
        // Leader and sect must point at each other: the sect by currentLeaderID, the person by
        // menPaiID.
        Life.worldData.allSects.Add(new() { id = "other", sectName = "踏雪宫", currentLeaderID = leader.character.characterId });
        Life.worldData.RefreshSect();
        leader.character.menPaiID = "other";
        ConverstionWindow.I.Show(leader);
        Player.Wait(0.5);
        Picture("conversation-of-a-member");
        Player.Click("踏雪宫");
        Player.Wait(0.5);
        Picture("sect-of-others");
        Assert.DoesNotContain("接任掌门", Player.Look());
        Player.Click("秘传");
        Player.Wait(0.5);
        Assert.Contains("他人门派,不可窥探", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        Player.Click("掌门");
        Player.Wait(0.5);
        Player.Click("追踪此人");
        Assert.Same(leader, Life.CurrentFollowMission);
    }

    /// <summary>
    /// Puts the same object into the player's data and the world's list, then refreshes the lookup.
    /// Tests that count points overwrite the 3840 given here.
    /// </summary>
    static Sect OwnSect(string name)
    {
        var sect = GameData.I.sect = new() { id = "own", sectName = name, mainWuGong = "剑法", legacyPoint = 3840 };
        GameData.World.allSects.Add(sect);
        GameData.World.RefreshSect();
        return sect;
    }
}
