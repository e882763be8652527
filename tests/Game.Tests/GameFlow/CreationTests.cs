/*
 * Follows a new life from the answers and experience cards to the player who stands in the world,
 * and on to a successor. Hero builds the AttributePreview that a test alters; SetCharacter turns
 * it into a player, while NewLife.Begin and NewLife.Continue also install that player in
 * GameData.I. Continue needs a life begun before it, since it leaves the predecessor's arts behind
 * in the world. The constructor therefore sets up and initialises an empty GameData first.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.GameFlow;

/// What answers, experiences and the first day give a new player.
public class CreationTests : GameTest
{
    public CreationTests()
    {
        GameData.I = new();
        GameData.I.Init();
    }

    [Fact]
    public void EveryAnswerToAQuestionIsWorthAlmostTheSame()
    {
        // Rows are questions and columns are options, both counted from 1 in McqAnswers. Changing
        // an answer's points means changing its number here.
        int[][] worth = [[20, 20, 21], [13, 13, 13], [9, 9, 9], [7, 7, 7], [8, 8, 8]];
        for (var question = 1; question <= 5; question++)
            Assert.Equal(worth[question - 1], Enumerable.Range(1, 3).Select(option => Sum(McqAnswers.Of(question, option))));

        // The message leaves out attributes of zero and writes the sign of the rest. These five
        // add up to 2+3+3+2+3 = 13, the first entry of the second row above.
        Assert.Equal("属性变化：金+2、土+3、根骨+3、气力+2、悟性+3", McqAnswers.Of(2, 1).BuildAttChangeMessage());
        Assert.Equal("属性变化：水-1", new AttPoints { shui = -1 }.BuildAttChangeMessage());
        Assert.Equal("", default(AttPoints).BuildAttChangeMessage());
    }

    [Fact]
    public void CardsNeverRepeatAnExperienceOrAGroup()
    {
        var catalogue = ExperienceMgr.Instance;
        for (var deal = 0; deal < 200; deal++)
        {
            var dealt = catalogue.Deal(4);
            // Group "0" stands for no group, so such cards are told apart by id and the others by
            // group. Four distinct keys prove both that four cards came and that none clash.
            Assert.Equal(4, dealt.Select(one => one.group == "0" ? one.id : one.group).Distinct().Count());
            List<string> ids = [.. dealt.Select(one => one.id)];
            Assert.DoesNotContain(catalogue.GetAssets_Ads(ids)!.id, ids);
        }
    }

    [Fact]
    public void ThePlayerBeginsWithWhatTheWindowsShowed()
    {
        for (var deal = 0; deal < 50; deal++)
        {
            var hero = Hero();
            hero.exp = ExperienceMgr.Instance.Deal(4);
            var self = hero.SetCharacter(StartSetting.Setting).statu.self;
            // Compared as one whole value: an attribute that Total holds but this list lacks would
            // stay zero here and fail the test.
            Assert.Equal(hero.Total, new()
            {
                jin = self.jin, mu = self.mu, shui = self.shui, huo = self.huo, tu = self.tu, gengu = self.gengu,
                lingmin = self.lingMin, qili = self.qili, conghui = self.congHui, wuxing = self.wuxing, meili = self.meili,
            });
        }
    }

    [Fact]
    public void TheFirstDayFindsThePlayerDressedTaughtAndWell()
    {
        var player = Hero().SetCharacter(StartSetting.Setting);

        Assert.Equal(("沈清和", "女_03", false), (player.cNamhe, player.iconID, player.gender));
        Assert.True(player.IsPlayer);
        Assert.Equal((600, 3), (player.money, player.GetItemCount("菜肴_1")));
        Assert.Equal(["挑水功", "翻墙步", "少年拳"], player.learnedGongFaDatas.Select(art => art.dataName));
        Assert.Equal("少年拳", Assert.Single(player.GetEquippedWuGongList()).dataName);
        Assert.Equal("劈柴刀", Assert.Single(player.allMiji).itemName);
        Assert.True(EquiomentData.IsWorn(player.wp));
        Assert.Equal(player.statu.hpLimit, player.statu.currentHp);
    }

    [Fact]
    public void EveryLifeHasItsOwnThings()
    {
        var (first, second) = (Hero().SetCharacter(StartSetting.Setting), Hero().SetCharacter(StartSetting.Setting));
        // Both lives come from the same StartSetting.Setting. If SetCharacter handed out the
        // setting's own objects, these changes would show up in the second life.
        first.learnedGongFaDatas[2].Level = 9;
        first.wp!.qiangHuaLevel = 5;

        Assert.Equal((2, 0), (second.learnedGongFaDatas[2].Level, second.wp!.qiangHuaLevel));
        Assert.NotEqual(first.wp.sncCode, second.wp.sncCode);
        Assert.NotEqual(first.shoe!.sncCode, second.shoe!.sncCode);
    }

    [Theory]
    [InlineData("沈清和", "沈清和")]
    [InlineData("林远", "林远_02")]
    [InlineData("../../逃", "_.._逃")]
    public void ALifeGetsAFolderOfItsOwnBesideTheOthers(string name, string folder)
    {
        // With 林远 and 林远_01 taken, the next free name is 林远_02. In the last case the slashes come
        // out as underscores and the leading dots are gone, so the name stays a single folder; the
        // player's own name is not altered.
        foreach (var old in new[] { "林远", "林远_01" }) Directory.CreateDirectory(Path.Combine(DataManager.path, old));
        var hero = Hero();
        hero.name = name;
        NewLife.Begin(hero);

        Assert.Equal((name, folder), (GameData.Player.cNamhe, GameData.I.folderName));
    }

    [Fact]
    public void ASuccessorFindsThePredecessorsArtsInTheWorldAndKeepsTheirCraft()
    {
        NewLife.Begin(Hero());
        // Rounds are months counted from zero: 30 is two years and six months, hence the 第3年7月 in
        // the manuals below.
        GameData.I.roundCount = 30;
        // Taken before Continue, which replaces GameData.Player. The manuals must be at level 0
        // while this art keeps its level 2, so they can't share one object.
        var known = GameData.Player.learnedGongFaDatas[2];
        var legacy = new Legacy(new() { [JiYiData.YISHU] = new() { id = JiYiData.YISHU, level = 7 } }, []);
        var successor = Hero();
        successor.name = "沈知白";
        NewLife.Continue(successor, legacy);

        var written = GameData.World.allGongFaMiji.Select(manual => manual.gongFaData).ToList();
        Assert.Equal(3, written.Count);
        Assert.All(written, art => Assert.Equal((0, "第3年7月由沈清和撰写"), (art.Level, art.writer)));
        Assert.Equal(2, known.Level);
        Assert.Equal(("沈知白", 7), (GameData.Player.cNamhe, GameData.Player.GetJiYiLevel(JiYiData.YISHU)));
    }

    [Fact]
    public void ASuccessorAddsWhatTheyLearnedThemselvesOnce()
    {
        NewLife.Begin(Hero());
        // Three cases: a craft with level and progress, one still at level 0, and one near the
        // top. Teaching picks gifts of at least 2 levels, so 99 would reach 101 and is held at
        // 100.
        var legacy = new Legacy(new()
        {
            [JiYiData.YISHU] = new() { id = JiYiData.YISHU, level = 7, exp = 3 },
            [JiYiData.LIANWU] = new() { id = JiYiData.LIANWU },
            [JiYiData.TRADE] = new() { id = JiYiData.TRADE, level = 99 },
        }, []);
        var successor = Hero();
        successor.exp = [Teaching(one => one.yishu), Teaching(one => one.lianwu), Teaching(one => one.maimai)];
        // The same legacy serves twice, and Refresh runs after each start. Gifts written back into
        // the legacy, or added again by Refresh, would raise the levels beyond the expected sums.
        for (var life = 0; life < 2; life++)
        {
            NewLife.Continue(successor, legacy);
            GameData.Player.Refresh();

            var gifts = successor.Gifts();
            Assert.Equal((7 + gifts["医术"], 3f), (GameData.Player.GetJiYiLevel(JiYiData.YISHU), GameData.Player.GetJiYi(JiYiData.YISHU).exp));
            Assert.Equal(gifts["武术"], GameData.Player.GetJiYiLevel(JiYiData.LIANWU));
            Assert.Equal(100, GameData.Player.GetJiYiLevel(JiYiData.TRADE));
        }

        static ExperienceAsset Teaching(Func<ExperienceAsset, int> levels) =>
            ExperienceMgr.Instance.expDic.Values.First(one => levels(one) > 1);
    }

    [Fact]
    public void NobodyLooksLikeThePlayer()
    {
        NewLife.Begin(Hero());
        // Faces are drawn by chance, so many people are needed before a missing 女_03 means
        // anything.
        for (var i = 0; i < 500; i++) GameData.World.allCharacters.Add(CharacterMgr.Instance.Generate(1));
        Assert.DoesNotContain(GameData.World.allCharacters, person => person.character.iconID == "女_03");

        var successor = Hero();
        successor.iconId = "女_04";
        // 女_04 was not the player's face while these people were generated, so Continue has to
        // deal with those who already wear it.
        NewLife.Continue(successor, new([], []));
        Assert.DoesNotContain(GameData.World.allCharacters, person => person.character.iconID == "女_04");
    }

    static AttributePreview Hero() =>
        new() { name = "沈清和", iconId = "女_03", gender = false, answers = new() { jin = 5, gengu = 9, meili = 4 } };

    static int Sum(AttPoints points) => points.Listed().Sum(entry => entry.Amount);
}
