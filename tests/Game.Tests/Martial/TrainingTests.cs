/*
 * Plays the martial arts page of the character sheet through key presses and clicks: training an
 * art, equipping it and giving it up. Learn puts arts straight into the player's list, Open walks
 * to the page and selects one, and a local helper in each test presses the button under test. The
 * results are read both from the player's data and from the text on the screen. Arts are clicked
 * by name, so names within a test must differ.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Characters;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Martial;

public class TrainingTests : SheetScene
{
    static PlayerCharacter player => Life.playerCharacter;

    [Fact]
    public void AnArtIsTrainedAsLongAsThePointsLast()
    {
        var art = Learn("秋水剑", level: 8);
        Learn("春山体", GongFaGenerate.Instance.GetLianTi(3, 0), level: 6);
        Learn("踏雪步", GongFaGenerate.Instance.GetQingGong(4, 0), level: 10);
        // Enough for two levels at 16,200 each: the first takes the art from 8 to 9, the second
        // from 9 to 10 and leaves 0.
        player.liLian = 2 * 16_200;
        Open("秋水剑");
        Train();
        Picture("WoGongDetial");
        Assert.Equal((9, 16_200), (art.Level, player.liLian));
        Assert.Contains("已将秋水剑修习至天突", Player.Look());

        Train();
        Assert.Equal((10, 0), (art.Level, player.liLian));
        Assert.Contains("大成", Player.Look());
        Assert.Equal((1, 1), (player.GetJiYi(JiYiData.LIANWU).level, player.GetJiYi(JiYiData.NEIXIU).level));

        // The button now speaks of missing points, but as the art has reached level 10, the answer
        // is that no more training is needed.
        Player.Click("历练不足");
        Player.Wait(0.3);
        Assert.Contains("无需继续修习", Player.Look());

        void Train()
        {
            // Space starts the training and Enter confirms it; the waits let the windows catch up.
            Player.Press(Key.Space);
            Player.Wait(0.3);
            Player.Press(Key.Enter);
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void OneToThreeArtsGoIntoFights()
    {
        // Three arts start out equipped, which is the limit, so the fourth must be turned down.
        foreach (var name in new[] { "秋水剑", "断浪剑", "春山剑", "渔灯剑" }) ((WuGongData)Learn(name)).equip = name != "渔灯剑";
        Open("渔灯剑");
        Press();
        Assert.Contains("最多只能装备三门", Player.Look());
        Player.Click("确认");
        Player.Wait(0.3);

        // The same button takes arts off again. The first two go, and the third is refused because
        // it would leave none, so 春山剑 stays.
        foreach (var name in new[] { "秋水剑", "断浪剑", "春山剑" })
        {
            Player.Click(name);
            Player.Wait(0.1);
            Press();
        }
        Assert.Contains("至少需要装备一门武功", Player.Look());
        Assert.Equal(["春山剑"], player.GetEquippedWuGongList().ConvertAll(art => art.dataName));

        void Press()
        {
            Player.Click("装备武功");
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void AMasteredArtLeavesAFragment()
    {
        Learn("秋水剑", level: 10);
        Learn("春山剑", level: 9);
        // The arts were added behind the player's back, so ziZhi is brought up to date before it
        // is noted as the amount both take up together.
        player.Refresh();
        var (fragment, taken) = (ItemAssetMgr.Instance.canJuan[Rarity.WuPin], player.ziZhi);
        Open("秋水剑");
        Abolish();
        // Giving up the first of two like arts frees half of ziZhi, and its level of 10 earns a
        // fragment.
        Assert.Equal((1, taken / 2), (player.GetItemCount(fragment), player.ziZhi));

        Player.Click("春山剑");
        Player.Wait(0.3);
        Abolish();
        // The art of level 9 frees the other half but leaves no fragment, so the count stays at 1.
        Assert.Equal((1, 0), (player.GetItemCount(fragment), player.ziZhi));
        Assert.Empty(player.learnedGongFaDatas);

        void Abolish()
        {
            Player.Click("废功");
            Player.Wait(0.3);
            Player.Click("确定");
            Player.Wait(0.3);
        }
    }

    /// <summary>
    /// Without an art given, it makes a sword art. The object returned is the one in the player's
    /// list, so a test can watch its Level change.
    /// </summary>
    static GongFaData Learn(string name, GongFaData? art = null, int level = 0)
    {
        art ??= GongFaGenerate.Instance.GetWuGong(2, "剑法", 0);
        (art.dataName, art.Level) = (name, level);
        player.learnedGongFaDatas.Add(art);
        return art;
    }

    /// <summary>
    /// The sheet must be closed beforehand and the art already learned, since its name is what gets
    /// clicked.
    /// </summary>
    void Open(string name)
    {
        Player.Press(Stage.Input.Key.C);
        Player.Wait(0.3);
        Player.Click("武功");
        Player.Wait(0.3);
        Player.Click(name);
        Player.Wait(0.3);
    }
}
