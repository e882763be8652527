/*
 * Writes four small tables into the test's own content folder and checks that Cfg.Instance either
 * yields the rows or throws a ContentException.
 */
using Canglan.Game.GameFlow;
using Canglan.Stage.Storage;
using Canglan.Stage.Tests;

namespace Canglan.Game.Tests.GameFlow;

public class TableTests() : StageTest(ownContent: true)
{
    /// <summary>
    /// Left open after a comma, so that each case adds its own last field and closing brace.
    /// </summary>
    const string Row = """{"id": 1, "groupID": 2, "groupIndex": 0, "talkEntity": "玩家", "content": "……", "finishAction": "", """;

    [Theory]
    [InlineData($$"""[{{Row}} "finishData": ""}]""", true)]
    [InlineData($$"""[{{Row}} "finishData": 0}]""", false)]
    [InlineData($$"""[{{Row}} "other": ""}]""", false)]
    [InlineData($$"""[{{Row}} "finishData": ""}, {{Row}} "finishData": ""}]""", false)]
    public void ATableIsReadWhollyOrNotAtAll(string talks, bool isSound)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Folder, "content/any/GenerateDatas/json")).FullName;
        // The other three tables are valid and empty, so only the talks decide the outcome.
        foreach (var name in new[] { "sentencesystem", "storysystemmap", "bangpaisystem", "talksystemmap" })
            File.WriteAllText(Path.Combine(folder, $"canglantable_{name}.json"), name == "talksystemmap" ? talks : "[]");

        if (isSound) Assert.Equal("玩家", Cfg.Instance.TalkSystemMap.DataMap[1].TalkEntity);
        else Assert.Throws<ContentException>(() => Cfg.Instance);
    }
}
