namespace Canglan.Game.Missions;

/// Hints that wait for their occasion. Each is given once.
partial class GuideSystem
{
    readonly Queue<GuideHint> dueHints = new();

    /// <summary>Puts up whatever this life hasn't been told yet.</summary>
    public void OnLoadDataDone()
    {
        var known = GameData.I.guideData;
        foreach (var hint in Host.Current.Content.Assets<GuideHint>("Hints", hint => hint.key))
        {
            if (known.HasTriggerd(hint.key) || OccasionOf(hint.key) is not { } occasion) continue;
            known.Add(hint.key);
            occasion.Add(() => Session.I.Flows.Start(() => Give(hint)));
        }
    }

    /// <summary>For lessons: between two lights, whatever the last one has given occasion for.</summary>
    public async Task TellDueHints()
    {
        while (!Session.I.IsActing && dueHints.TryDequeue(out var hint)) await GuideWindow.I.Tell(hint.title, hint.text);
    }

    /// A deed comes to its end first: what it shows must not be covered.
    async Task Give(GuideHint hint)
    {
        dueHints.Enqueue(hint);
        await Wait.Until(() => !GuideManager.Instance.IsTeaching && !Session.I.IsActing);
        if (dueHints.TryDequeue(out var due)) Session.I.Director.Play("提示", () => GuideWindow.I.Tell(due.title, due.text));
    }

    static TriggerAction? OccasionOf(string key) => key switch
    {
        "技艺" => JiYiViewUI.I.onOpenPlayerTrigger,
        "切磋" => ConverstionWindow.I.onQieCuo,
        "伤病" => CharacterShangBingUI.I.onOpenTrigger,
        "书院" => ReadBook.onOPen,
        "功法详情" => WoGongDetial.I.onOpenPlayerTrigger,
        "装备武功" => WoGongDetial.I.equipWugong,
        "功法总览" => WoGongListView.I.onOpenPlayerTrigger,
        "五行" => WuXingWindow.I.onOpen,
        "角色互动" => ConverstionWindow.I.onOpen,
        "副本完成" => AdventureWindow.I.onWin,
        "恶名值" => ConverstionWindow.I.onBadFrame,
        _ => null,
    };
}
