/*
 * Plays the windows for classics and craft skills on the character sheet. Tests prepare books and
 * skills directly on the player character, open a window by key or by call, and then check the
 * screen text together with the character's records. A classic's volumes are numbered from zero in
 * the data but from one on screen, which matters when reading the expected texts.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Characters;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Martial;

public class ClassicWindowTests : SheetScene
{
    readonly BookSO classic;

    public ClassicWindowTests() =>
        classic = BookSOManager.Instance.typeByBooks["岐黄"].First(book => book.rarity == Rarity.WuPin);

    /// <summary>
    /// The character whose books and skills are set up; the inherited Player, with a capital, works
    /// the keys and the mouse.
    /// </summary>
    static PlayerCharacter player => Life.playerCharacter;

    /// <summary>
    /// Copies a and c hold volumes 1, 6 and 6, 9, so three different volumes are gained and the
    /// double counts once. Three points apiece give the 9 of 30. Copy b belongs to another classic
    /// and must stay in the bag.
    /// </summary>
    [Fact]
    public void AllCopiesOfAClassicAreTakenIn()
    {
        foreach (var book in BookSOManager.Instance.typeByBooks["博闻"].Take(3)) player.LearnBook(book.id, 4);
        for (var volume = 0; volume < 10; volume++) player.LearnBook(BookSOManager.Instance.typeByBooks["荒行"][1].id, volume);
        player.AddItem(Copy("a", 1, 6));
        player.AddItem(new BookItem { sncCode = "b", bookID = BookSOManager.Instance.typeByBooks["堪舆"][0].id });
        player.AddItem(Copy("c", 6, 9));
        Player.Press(Key.B);
        Player.Wait(0.3);
        Picture("AllKnowlagyWindow");
        Assert.Contains("岐黄:+0资质", Player.Look());

        Player.Click(classic.bookName);
        Player.Wait(0.3);
        TakeIn();
        Assert.Contains("已补齐残卷", Player.Look());
        Player.Click("确认");
        Player.Wait(0.3);
        Assert.Equal("b", Assert.Single(player.allBooks).sncCode);
        Assert.Contains("岐黄+9/30", Player.Look());
        Assert.Contains("岐黄:+9资质", Player.Look());
        // Volume 1 of the data is the second on the page, hence the label.
        Assert.Matches($"卷二·{classic.bookName}  阅", Player.Look());

        TakeIn();
        Assert.Contains("背包中并无此典籍残卷", Player.Look());
        // One Escape closes the warning on top and leaves the book window open beneath it.
        Player.Press(Key.Escape);
        Player.Wait(0.3);
        Assert.Equal((false, true), (WarningWindow.I.OpenSelf, BookWindow.I.OpenSelf));
        DianJiDetial.I.Show("岐黄");
        Player.Wait(0.3);
        Picture("BookWindow");
        Assert.Contains("[岐黄10]+气血200", Player.Look());

        void TakeIn()
        {
            Player.Click("纳入");
            Player.Wait(0.3);
        }
    }

    /// <summary>
    /// The tenth volume is listed although the copy lacks it, so the page shows what is missing
    /// too. Throwing away takes two clicks.
    /// </summary>
    [Fact]
    public void ACopyTellsItsVolumesAndCanBeThrownAway()
    {
        player.AddItem(Copy("a", 2, 7));
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click(classic.bookName);
        Player.Wait(0.3);
        Picture("BookDetial");
        Assert.Contains($"卷十·{classic.bookName}", Player.Look());

        Player.Click("丢弃");
        Player.Wait(0.3);
        Player.Click("丢弃");
        Player.Wait(0.3);

        Assert.Empty(player.allBooks);
        Assert.DoesNotContain("[丢弃]", Player.Look());
    }

    /// <summary>
    /// Another skill is given experience and level 45, yet inner practice, still at 0, must come
    /// first in the list.
    /// </summary>
    [Fact]
    public void InnerPracticeLeadsTheCraftSkills()
    {
        player.OnGianJiYiExp(JiYiData.SHENGCUN, 1);
        player.GetJiYi(JiYiData.SHENGCUN).Level = 45;
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click("技艺");
        Player.Wait(0.3);
        Picture("JiYiViewUI");

        Assert.Equal(15, player.jiYiDic.Count);
        Assert.Contains("内修  练0  修行值 0.0/10.0", Player.Look());
        Assert.Equal(JiYiData.NEIXIU, JiYiViewUI.I.Find<JiyiUI>()!.current!.jiyiID);
    }

    [Fact]
    public void ACraftSkillHasASheetOfItsOwn()
    {
        player.GetJiYi(JiYiData.YISHU).Level = 3;
        var sheet = Put<JiYiDeitalUI>();
        sheet.Show(JiyiAssetMgr.Instance.allJiYiDic[JiYiData.YISHU], player);
        Player.Wait(0.3);
        Picture("JiYiDeitalUI");
        Assert.Contains("医术  练3", Player.Look());

        // Opening the closed sheet again without a skill must not bring back the text of the last
        // one.
        Player.Press(Key.Escape);
        sheet.Open();
        Player.Wait(0.3);
        Assert.DoesNotContain("医术  练3", Player.Look());
    }

    /// <summary>
    /// The code tells copies of the same classic apart, and the volumes are counted from zero.
    /// </summary>
    BookItem Copy(string code, params int[] volumes) =>
        new() { sncCode = code, bookID = classic.id, rarity = classic.rarity, contiansPic = [.. volumes], gainWay = "抢劫自行商钱六" };
}
