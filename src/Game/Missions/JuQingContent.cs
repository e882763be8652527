namespace Canglan.Game.Missions;

/// <summary>A scene of the story, line by line.</summary>
public sealed class JuQingContent
{
    public string id = "";
    public List<JuQingContentData> alldatas = [];

    public JuQingContent FramedBy(JuQingContent other)
    {
        List<JuQingContentData> lines = [other.alldatas[0], .. alldatas.Skip(1)];
        if (other.alldatas.Count > 1) lines[^1] = other.alldatas[^1];
        return new() { id = id, alldatas = lines };
    }

    public async Task Play()
    {
        var player = GameData.Player;
        var name = Markup.Plain(player.cNamhe);
        foreach (var line in alldatas)
        {
            var words = line.content.Replace("{玩家}", name, StringComparison.Ordinal);
            if (line.isPlayer) await TalkMgr.I.Say(player, words, isLeft: true);
            else await TalkMgr.I.Say(SpriteMgr.GetSprite(line.c_icon), line.c_name, words, line.isLeft);
        }
    }
}

/// <summary>A line of the player, or of somebody with a name and a face.</summary>
public sealed class JuQingContentData
{
    public string c_name = "", c_icon = "", content = "";
    public bool isPlayer;

    /// Where the player stands otherwise.
    public bool isLeft;
}
