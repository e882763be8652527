namespace Canglan.Game.GameFlow;

/// <summary>
/// Asks whoever closes the window in the middle of a life what is to become of the days since the last save. Meanwhile the whole
/// game stands still, whatever was going on.
/// </summary>
public sealed class LeavingQuestion : Panel
{
    Question? question;

    protected override void Awake() => Host.Current.Closing = Ask;

    protected override void OnDestroy()
    {
        Host.Current.Closing = Host.Current.Quit;
        question?.Destroy();
    }

    void Ask()
    {
        if (GameData.I is not { roundCount: > 0 }) Host.Current.Quit();     // nothing has been lived yet
        else if (question is not { IsAlive: true }) Host.Current.Root.Add(question = new());
    }

    /// <summary>It is there from the asking to the answer, above all scenes and what outlives them.</summary>
    sealed class Question : Panel, IOwnsFlows
    {
        public Question()
        {
            Fill();
            var canSave = !PlayerManager.Instance.IsBusy && !WindowUI.IsStoryTold;
            var words = canSave ? "上次存档以后的日子，还没有记下来。" : "眼前的事还没有了结，现在不能存档。\r\n离去以后，要从上次存档的时候重新来过。";
            var leave = new PushButton("直接离去", Leave);
            var stay = new PushButton("留下", Destroy) { Shortcut = Key.Escape, IsMain = !canSave };
            PushButton[] save = canSave ? [new("存档后离去", SaveAndLeave) { Shortcut = Key.Enter, IsMain = true }] : [];
            this.With(new Veil(), new DialogSheet(new Text(words, TextStyle.Lead), [leave, stay, .. save]) { Title = "就此离去？" });
        }

        public bool TakesKeys => true;

        protected override void Awake()
        {
            Host.Current.Clock.IsStopped = true;
            Host.Current.Input.IgnorePresses();
        }

        protected override void OnDestroy() => Host.Current.Clock.IsStopped = false;

        void Leave()
        {
            Destroy();
            Host.Current.Quit();
        }

        async Task SaveAndLeave()
        {
            if (await GameData.I.SaveAll()) Leave();
            else Destroy();
        }
    }
}
