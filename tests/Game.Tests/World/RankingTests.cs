/*
 * Opens the ranking in a town, picks the best person and tries the options of the list. The
 * expected person comes from CharacterMgr, so the test follows whoever ranks first.
 */
using Canglan.Game.Characters;

namespace Canglan.Game.Tests.World;

public class RankingTests : TownScene
{
    [Fact]
    public void TheBestHangInOrderAndCanBeMarkedAndFollowed()
    {
        for (var step = 3; step < 10; step++) AddPerson(step);
        var best = CharacterMgr.Instance.GetRankCharacterByIndex(0)!;
        Enter("city_bailu");
        Player.Click("排行");
        Player.Wait(0.5);
        // Marking comes twice on purpose: the second time must neither add another entry nor take
        // the first away.
        foreach (var option in new[] { "记录此人", "追踪角色", "记录此人" })
        {
            Player.Click(best.cNamhe);
            Player.Wait(0.5);
            Player.Click(option);
        }
        Player.Wait(0.5);
        Picture("ranking");

        Assert.Equal([best.characterId], Life.recordPerson);
        Assert.Equal(best.characterId, Life.currentTrack?.GetSncCode());

        Player.Click(best.cNamhe);
        Player.Wait(0.5);
        Picture("ranking-options");
        Player.Click("查看角色");
        Player.Wait(0.5);
        Assert.Same(best, CharacterInfoViewUI.I.current);
    }
}
