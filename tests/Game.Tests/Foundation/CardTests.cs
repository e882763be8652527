/*
 * Shows rewards as cards and checks their names and what a click on them does. One test puts a
 * whole table of rewards into a RewardPanel and clicks each in turn; the other replaces and then
 * removes the click of a single ViewUI.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Characters;

namespace Canglan.Game.Tests.Foundation;

public class CardTests : SheetScene
{
    [Fact]
    public void EveryRewardHasItsCard()
    {
        var sword = Sword("凌秋水剑", 4);
        var manual = new MiJiItem(GongFaGenerate.Instance.GetQingGong(3, 0));
        // Each row below gives a reward, the name its card must show and whether a click opens a
        // window. Data that doesn't fit its kind is called unknown, missing data falls back on the
        // kind, and a missing reward still gets a card.
        var book = BookItem.GetBook(Rarity.WuPin, "岐黄")!;
        (ViewData? Thing, string Name, bool Opens)[] cards =
        [
            (new(sword, "装备"), "凌秋水剑", true),
            (new(manual, "秘籍"), manual.itemName, true),
            (new(book, "书籍"), book.Name, true),
            (Things.Stack("菜肴_1", 3), "包子", true),
            (new(new DiscoverRewardViewData("医术", 12, null, Rarity.Qipin), "奇遇奖励"), "医术经验", false),
            (new(new DiscoverRewardViewData("金钱", 300, SpriteMgr.GetSprite("奇遇奖励_金钱"), Rarity.SanPin), "奇遇奖励"), "金钱", false),
            (Things.Stack("没有的东西", 4), "没有的东西", false),
            (new(manual, "装备"), "未知装备", false),
            (new(null, "武功"), "武功", false),
            (null, "未知奖励", false),
        ];
        var panel = Put<RewardPanel>();
        panel.Show("获得", [.. cards.Select(card => card.Thing!)]);
        Player.Wait(0.3);
        Picture("ViewUI");
        foreach (var (thing, name, opens) in cards)
        {
            Assert.Contains(name, Player.Look());
            // Counted before each click, so that windows already open don't matter.
            var open = WindowUI.currentOpenWindow.Count;
            Player.Click(name);
            Player.Wait(0.3);
            Assert.Equal(opens ? open + 1 : open, WindowUI.currentOpenWindow.Count);
            // A reward is only looked at: its details must not offer to use, drop, read or equip
            // it.
            Assert.DoesNotMatch(@"\[(使用|丢弃|读|弃|装)\]", Player.Look());
            // Pressed only when details were opened, as it could otherwise reach the panel that
            // the next rows need.
            if (opens) Player.Press(Stage.Input.Key.Escape);
        }
    }

    [Fact]
    public void WhoeverMakesACardMayDecideWhatAClickDoes()
    {
        var told = 0;
        var card = new ViewUI(Things.Stack("菜肴_1", 3)) { Left = 800, Top = 400 };
        Host.Scenes.Add(card);
        card.OverrideClick(() => told++);
        Player.Wait(0.1);
        Player.Click("包子");
        Assert.Equal((1, false), (told, ItemDetial.I.OpenSelf));

        // Clearing doesn't bring the usual details back: the card can't be clicked at all, so the
        // player's click throws.
        card.ClearClick();
        Assert.Throws<Play.PlayException>(() => Player.Click("包子"));
    }
}
