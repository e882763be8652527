namespace Canglan.Game.GameFlow;

/// <summary>
/// Night falls over the map when few days of the month are left. It lasts until the next month has begun, although its days are
/// there before.
/// </summary>
public sealed class DayMgr : MonoSingleton<DayMgr>
{
    /// <summary>With fewer days left it is night.</summary>
    public const int NightThresholdDays = 15;

    const double Dusk = 2;

    readonly Tween nightMaskTween;
    bool roundReadyForDay = true;

    public DayMgr() =>
        nightMaskTween = this.Prepare("night", Dusk, share => WorldMap.Instance.Night = share, Ease.InOut);

    public bool isNight { get; private set; }

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.ToNewRoundEvent += () => roundReadyForDay = false;
        PlayerManager.Instance.OnNewRound += () => roundReadyForDay = true;
    }

    protected override void Update()
    {
        if (GameData.I is not { roundCount: > 0 }) return;    // no month has begun yet
        var isLate = PlayerManager.Instance.RoundLefe < NightThresholdDays;
        if (isLate == isNight || !isLate && !roundReadyForDay) return;
        isNight = isLate;
        var isSeen = PlayerManager.EffectiveMode && !LoadingWindow.IsCovering;
        if (isNight)
        {
            if (isSeen) nightMaskTween.Play();
            else nightMaskTween.Complete();
            AduioMgr.Instance.PlayNightOwl();
        }
        else
        {
            if (isSeen) nightMaskTween.PlayBackwards();
            else nightMaskTween.Rewind();
            AduioMgr.Instance.PlayDayRooster();
        }
    }
}
