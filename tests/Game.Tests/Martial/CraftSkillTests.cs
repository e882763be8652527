/*
 * Checks how JiYiData turns experience into levels and how it words the benefit of a level.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Stage.Text;

namespace Canglan.Game.Tests.Martial;

public class CraftSkillTests : GameTest
{
    /// <summary>
    /// UpGrade takes the price of one level after another until the rest no longer covers the next.
    /// At level 100 it stops: the level stays, and 1000 points shrink to 198.13.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 1, 0)]          // exactly enough
    [InlineData(0, 34.32, 2, 5)]       // 10 and 19.32 for two levels at once
    [InlineData(100, 1000, 100, 198.13)]
    public void ExperiencePaysForAsManyLevelsAsItCovers(int level, float exp, int newLevel, float left)
    {
        var skill = new JiYiData { level = level, exp = exp };

        skill.UpGrade();

        Assert.Equal(newLevel, skill.level);
        Assert.Equal(left, skill.exp, 0.01f);
    }

    [Theory]
    [InlineData(JiYiData.JIAOCHENG, 10, "减少(8%)移动消耗时节,增加20背包重量上限")]
    [InlineData(JiYiData.SHENGCUN, 1, "增加(5%)点石成金几率,与所见最高等级六品")]
    [InlineData(JiYiData.SHENGCUN, 100, "增加(32%)点石成金几率,与所见最高等级一品")]
    [InlineData(JiYiData.ZHIZUO, 1, "增加(125)制作品质")]
    [InlineData(JiYiData.ZHIZUO, 0, "")]
    public void ASkillTellsWhatItsLevelIsGoodFor(string skill, int level, string words)
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        // The player's own ZHIZUO stands at 130, apart from the level that GetDes is handed. The
        // row for level 1 expects 125, the one for level 0 no text.
        GameData.Player.GetJiYi(JiYiData.ZHIZUO).Level = 130;

        Assert.Equal(words, Markup.Strip(JiYiData.GetDes(skill, level)));
    }
}
