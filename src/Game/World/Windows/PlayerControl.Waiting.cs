namespace Canglan.Game.World;

/// A month with too few days for the next step, and the walk that waits for a new one.
partial class PlayerControl
{
    /// Where to go as soon as a new month has begun. The player may still be asked whether this one shall end.
    Loc? pendingMoveTarget;
    bool pendingMoveAfterNewRound;

    public void ClearPendingMove() => (pendingMoveTarget, pendingMoveAfterNewRound, IsAutoResumingMove) = (null, false, false);

    /// <summary>Asks whether to end a month that has too few days left for a step.</summary>
    public void ShowMoveEndRoundNotEnoughPrompt() => ShowTimeNotEnoughTip(EndMonth, null);

    /// <summary>Ends the month, if the player agrees, and then walks there. Another target takes the place of the first.</summary>
    public void RequestMoveAfterNewRound(Loc target)
    {
        var isAsked = pendingMoveTarget != null;
        pendingMoveTarget = target;
        if (!isAsked) ShowTimeNotEnoughTip(Agree, ClearPendingMove);
        ShowWhatWaits();

        void Agree()
        {
            pendingMoveAfterNewRound = true;
            EndMonth();
        }
    }

    static void EndMonth() => Player.ToNewRound(true, false);

    static void ShowTimeNotEnoughTip(Action confirm, Action? cancel)
    {
        if (GameData.I.currentRoundLeft <= 0) confirm();
        else WarningWindow.Confirm("本月时间不足,是否进入下个月", confirm, cancel: cancel, key: MainUI.MonthKey);
    }

    /// <summary>The month may only have warned of a heavy bag: then the player still has to end it.</summary>
    void ShowWhatWaits()
    {
        if (!pendingMoveAfterNewRound || pendingMoveTarget is not { } target || target == Player.currentPos) return;
        goBtn.SetActive(false);     // only the month's own button leads on
        pfLine.ShowTarget(target, "过月后动身");
    }

    void CallOff()
    {
        ClearPendingMove();
        HideWay();
    }

    void HandleNewRound()
    {
        if (pendingMoveAfterNewRound) _ = Session.I.Flows.Start(Resume);
        else if (goBtn.ActiveSelf) ShowPathLine(Map.currentPath);   // the way takes other days now
    }

    /// <summary>Whoever wants something of the player in the new month comes first, and so does a town that has opened.</summary>
    async Task Resume()
    {
        await Wait.Until(() => !Player.IsBusy && !WindowUI.IsMapCovered);
        if (pendingMoveTarget is not { } target) return;
        ClearPendingMove();
        if (target == Player.currentPos || Map.GetCellData(target) is not { IsBlock: false } cell) return;
        if (!Preview(cell, target)) return;
        IsAutoResumingMove = true;
        Move();
    }
}
