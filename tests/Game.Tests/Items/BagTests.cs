/*
 * Works the bag and the windows around it as a player would: sorting and filtering, the weight,
 * eating, throwing away part of a stack, and the picker other windows use to ask for an item.
 * Goods are given to the player directly, OpenBag shows them, and the checks compare the screen's
 * text with the counts the character holds. Somebody else's goods are opened through
 * CharacterInfoViewUI and must offer no actions. Manual and Middle make test manuals and find the
 * spot to click on a control.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Online;
using Canglan.Game.Tests.Characters;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Items;

public class BagTests : SheetScene
{
    static PlayerCharacter player => Life.playerCharacter;

    [Fact]
    public void TheBagHoldsEverythingInItsOrder()
    {
        string[] items = ["火折子", "提神茶", "宝石_6", "木材_1", "木材_4", "杂物_1", "菜肴_1", "菜肴_7", "心得_3", "药材_10"];
        foreach (var id in items) player.AddItem(id, 3);
        foreach (var (grade, name) in new[] { (2, "秋水剑"), (5, "断浪剑"), (2, "春山剑"), (6, "渔灯剑") })
            player.AddItem(Manual(grade, name));
        player.AddItem(Sword("凌秋水剑", 4));
        player.AddItem(BookItem.GetBook(Rarity.WuPin, "岐黄")!);
        player.allMiji[0].isStolen = player.allMiji[2].isLocked = true;
        // Added and taken away again, so the count is zero. Such a stack must not be shown.
        player.AddItem("菜肴_4", 1);
        player.MinusItem("菜肴_4", 1);
        OpenBag();
        Picture("InventoryUI");

        // The best grade comes first: 6, 5, 2, 2. The two of grade 2 keep the order in which they
        // were added, 秋水剑 before 春山剑.
        Assert.Equal(["渔灯剑", "断浪剑", "秋水剑", "春山剑"], player.allMiji.ConvertAll(manual => manual.itemName));
        Assert.DoesNotContain("小葱豆腐", Player.Look());     // it was eaten
        Player.Click("菜肴");
        Assert.Contains("清蒸鲈鱼", Player.Look());
        Assert.DoesNotContain("渔灯剑", Player.Look());
        Player.Click("秘籍");
        Assert.Contains("渔灯剑", Player.Look());
        Assert.DoesNotContain("清蒸鲈鱼", Player.Look());
    }

    /// <summary>
    /// A stone weighs 0.01, so 3126 of them make 31.26, shown as 31.3. Being over the limit of 30
    /// adds the warning.
    /// </summary>
    [Theory]
    [InlineData(1200, "重量12.0/30")]
    [InlineData(3126, "重量31.3/30(超重)")]
    public void TheWeightIsToldBesideItsLimit(int stones, string told)
    {
        player.AddItem("宝石_6", stones);
        OpenBag();

        Assert.Contains(told, Player.Look());
    }

    [Fact]
    public void OtherPeoplesGoodsCanOnlyBeLookedAt()
    {
        var other = new Character { characterId = "mo", cNamhe = "莫三更" };
        // The owner has to be known to CharacterMgr and stand where the player is before the view
        // is opened.
        CharacterMgr.Instance.characterById.Add("mo", new() { character = other, currentPos = Life.currentPos });
        other.AddItem("菜肴_1", 2);
        other.AddItem(Manual(2, "秋水剑"));
        CharacterInfoViewUI.I.Show(other);
        Player.Wait(0.3);
        Assert.DoesNotContain("重量", Player.Look());

        foreach (var thing in new[] { "包子", "秋水剑" })
        {
            Player.Click(thing);
            Player.Wait(0.3);
            // Looks for the labels in brackets, so that the same words in a description don't
            // count as a button.
            Assert.DoesNotMatch(@"\[(使用|丢弃|读|弃)\]", Player.Look());
        }
    }

    [Fact]
    public void ADishIsEatenOnlyByTheHungry()
    {
        player.AddItem("菜肴_1", 2);
        OpenBag();
        Player.Click("菜肴");
        Player.Click("包子");
        Player.Wait(0.3);
        Player.Click("使用");
        // At full health the dish is refused and both remain.
        Assert.Equal(2, player.GetItemCount("菜肴_1"));

        // The rate alone changes no health; SetHpWithRate has to follow to turn it into points.
        // One hundredth leaves enough hunger for two dishes.
        player.statu.currrentHpRate = 0.01f;
        player.statu.SetHpWithRate();
        Player.Click("使用");
        Assert.Equal(1, player.GetItemCount("菜肴_1"));
        // One dish is left, so the detail window stays open for it. It closes with the last one.
        Assert.True(ItemDetial.I.OpenSelf);
        Player.Click("使用");
        Player.Wait(0.1);

        Assert.Equal(0, player.GetItemCount("菜肴_1"));
        Assert.False(ItemDetial.I.OpenSelf);
        Assert.DoesNotContain("包子 ", Player.Look());
    }

    [Fact]
    public void AGiftComesIntoTheOpenBag()
    {
        OpenBag();
        Assert.Contains("背包空空", Player.Look());
        (Life.roundCount, NetWorkPlyaerMgr.I.isInGame) = (1, true);
        // The bag is open already and isn't opened again, so it has to notice the new items by
        // itself.
        NetWorkPlyaerMgr.I.AddItems("木材_1", 3);
        Player.Wait(0.2);
        Assert.DoesNotContain("背包空空", Player.Look());
    }

    [Fact]
    public void SomeOfAStackIsThrownAway()
    {
        player.AddItem("木材_1", 12);
        OpenBag();
        Player.Click("物品");
        Player.Click("松木");
        Player.Wait(0.3);
        Player.Click("丢弃");
        Player.Wait(0.3);
        var panel = ItemDetial.I.Find<DropItem>()!;
        var (written, slider) = (panel.Find<TextInput>()!, panel.Find<Slider>()!);
        Player.ClickAt(Middle(written));
        Player.Type("999");
        // The typed 999 is cut to the 12 in the stack, and the text and the slider follow the
        // corrected number.
        Assert.Equal((12, "12", 1), (panel.count, written.Content, slider.Value));
        // The middle of the slider is half of 12, so 6. The minus button then makes it 5, which
        // leaves 7 after throwing away.
        Player.ClickAt(Middle(slider));
        Assert.Equal((6, "6"), (panel.count, written.Content));
        Player.Click("−");
        Picture("DropItem");

        ThrowAway();
        Assert.Equal(7, player.GetItemCount("木材_1"));
        Assert.Contains("x7", Player.Look());

        Player.Click("丢弃");
        Player.Wait(0.3);
        // Nine steps are more than the 7 that are left, so the number must stop at 7. That empties
        // the stack and closes the detail window.
        for (var i = 0; i < 9; i++) Player.Click("+");
        ThrowAway();
        Assert.Equal(0, player.GetItemCount("木材_1"));
        Assert.False(ItemDetial.I.OpenSelf);
        Assert.Contains("重量0.0/", Player.Look());

        // Two steps: the panel's own button, then the confirmation.
        void ThrowAway()
        {
            Player.Click("扔掉");
            Player.Wait(0.3);
            Player.Click("丢弃");
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void ThePickerOffersWhatItsCallerAsksFor()
    {
        foreach (var id in new[] { "食材_1", "菜肴_1", "药材_10", "木材_1" }) player.AddItem(id, 25);
        var picked = new List<string>();
        var picker = ItemRootUI.I;
        // Takes the callback first and then the kinds it may offer. They appear in the order asked
        // for, herbs before dishes, although the dish was added first.
        picker.Show(picked.Add, "药材", "菜肴");
        Player.Wait(0.3);
        Picture("ItemRootUI");
        Assert.Matches("枸杞.*包子", Player.Look());
        Assert.DoesNotContain("松木", Player.Look());

        Player.Click("包子");
        Player.Wait(0.1);
        Assert.Equal(["菜肴_1"], picked);
        // One choice calls back once and closes the picker, so it has to be shown anew for the
        // next question.
        Assert.False(picker.OpenSelf);

        // This overload takes a main kind and a subkind, where all lets every subkind through.
        picker.Show("材料", "all", picked.Add);
        Player.Wait(0.3);
        Assert.Contains("松木", Player.Look());
        Assert.DoesNotContain("包子", Player.Look());
    }

    void OpenBag()
    {
        Player.Press(Key.C);
        Player.Wait(0.3);
    }

    /// <summary>
    /// Builds a manual from a generated sword art whose name and rarity are then overwritten, so
    /// that tests can search for the name and sort by the grade.
    /// </summary>
    static MiJiItem Manual(int grade, string name)
    {
        var art = GongFaGenerate.Instance.GetWuGong(grade, "剑法", 0);
        (art.dataName, art.rarity) = (name, (Rarity)grade);
        return new(art) { gainWay = "偷窃自莫三更" };
    }

    static SkiaSharp.SKPoint Middle(Control control) => new(control.ScreenBounds().MidX, control.ScreenBounds().MidY);
}
