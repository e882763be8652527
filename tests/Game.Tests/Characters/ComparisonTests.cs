/*
 * Checks the differences that are written behind the numbers of a viewed piece when another one is
 * worn. Each test hands the piece's own description from GetDes to BuildWithDelta, which returns
 * it with marks such as (+3) added. The markup is then stripped and, in the main test, Short cuts
 * every marked line down to its name and difference, so that the expected text stays readable.
 */
using Canglan.Game.Characters;
using Canglan.Game.Items;
using Canglan.Stage.Text;

namespace Canglan.Game.Tests.Characters;

public class ComparisonTests : GameTest
{
    /// <summary>
    /// With qiangHuaLevel 2 both forged attributes count, so 会心 3 and 闪避 7 are there to be compared
    /// with.
    /// </summary>
    static readonly WeaponData worn = new()
    {
        sncCode = "worn", type = "武器", subType = "剑", waiAtt = 9, neiAtt = 20, secoundAtt = { new() { data = "命中", amount = 5 } },
        intensifyAtts = { Forged("会心", 3), Forged("闪避", 7) }, qiangHuaLevel = 2,
    };

    /// <summary>
    /// 拆招 stands here twice, and both its lines show the difference of the sum, 8 + 1 - 0 = +9. The
    /// third forged attribute is beyond the level in both cases, so its line gets no mark. The
    /// maker's name holds "]阶", as forged lines do, and must not be taken for one.
    /// </summary>
    static readonly WeaponData viewed = new()
    {
        sncCode = "viewed", type = "武器", subType = "剑", waiAtt = 12, neiAtt = 20,
        secoundAtt = { Forged("命中", 4), Forged("拆招", 8), Forged("拆招", 1) },
        intensifyAtts = { Forged("会心", 6), Forged("闪避", 9), Forged("命中", 2) }, qiangHuaLevel = 1,
        createrName = "沈]阶", attAmount = new() { att = Attributes.LingMin, addAmount = 5 },
    };

    /// What stands behind the numbers; equal ones have nothing.
    [Theory]
    [InlineData(0, "外功加持(+3) 命中(-1) 拆招(+9) 拆招(+9) [一]阶会心(+3) 灵敏(+5)")]
    [InlineData(1, "外功加持(+3) 命中(-1) 拆招(+9) 拆招(+9) [一]阶会心(+3) [二]阶闪避(+2) 灵敏(+5)")]
    public void EachLineTellsItsDifference(int moreForged, string differences)
    {
        // moreForged previews further forging and must be the same in both calls. At 0 only the
        // first forged attribute counts, 6 - 3 = +3; at 1 the second joins it, 9 - 7 = +2.
        var text = EquipmentDetialDiffTextBuilder.BuildWithDelta(viewed.GetDes(moreForged), viewed, worn, moreForged);

        var marked = Markup.Strip(text).Split("\r\n").Where(line => line.EndsWith(')'));
        Assert.Equal(differences, string.Join(' ', marked.Select(Short)));
    }

    [Fact]
    public void OnlyPiecesOfOneTypeAreCompared()
    {
        var vest = new ArmorData { sncCode = "vest", type = "护甲", subType = "胸甲" };

        Assert.Equal("说明", EquipmentDetialDiffTextBuilder.BuildWithDelta("说明", viewed, vest));
        // The type is the same here, but the piece has neither subType nor sncCode, and the text
        // comes back unchanged too.
        Assert.Equal("说明", EquipmentDetialDiffTextBuilder.BuildWithDelta("说明", viewed, new WeaponData { type = "武器" }));
    }

    [Fact]
    public void AMountHasItsThreeStrengths()
    {
        var white = new HorseData { sncCode = "a", speed = 9, streath = 5, health = 5 };
        var donkey = new HorseData { sncCode = "b", speed = 2, streath = 8, health = 5 };

        // 9 - 2 is +7 and 5 - 8 is -3; equal health has no mark.
        var text = Markup.Strip(EquipmentDetialDiffTextBuilder.BuildWithDelta(white.GetDes(), white, donkey));

        Assert.Contains("[迅捷] 9 (+7)\r\n[力量] 5 (-3)\r\n[体力] 5\r\n", text);
    }

    static IntensifyData Forged(string attribute, int amount) => new() { data = attribute, amount = amount };

    /// "[外功加持](65%) 攻击12 (+3)" is "外功加持(+3)".
    static string Short(string line)
    {
        // Inscriptions are tried first and give what stands between the last bracket and " +".
        // Forged lines keep their bracketed stage, as in "[一]阶会心"; the others give the words
        // inside the first brackets.
        var name = line.StartsWith("[铭刻") ? line[(line.LastIndexOf(']') + 1)..line.IndexOf(" +")]
            : line.Contains("]阶") ? line[..line.IndexOf(" +")] : line[1..line.IndexOf(']')];
        // The trim only touches a name that begins with 阶, which the first branch can leave
        // behind; "[一]阶会心" begins with a bracket and stays whole.
        return name.TrimStart('阶') + line[line.LastIndexOf('(')..];
    }
}
