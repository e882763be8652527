/*
 * Moves a single music source from piece to piece. The public methods choose a clip and mostly
 * hand it to SwitchBackGround or SwitchLoop; both go through FadeOutAndSwitch, which silences the
 * old piece, and then Begin, which starts the new one and fades it in. PlayAtOnce skips the fades.
 * Three scopes hold pending work that a newer request can cancel: trackEnd for the end of a
 * background piece, switching for the fade out, fadingIn for the fade in. cachedBackground carries
 * an interrupted piece and its time from SwitchLoop to ChangeToBackGround.
 */
using Canglan.Stage.Sound;

namespace Canglan.Game.Foundation;

/// The music: a background that goes from piece to piece, and looping pieces for fights and the like, after which it goes on
/// where it was interrupted. Fades run in real time, since a fight may slow the clock.
partial class AduioMgr
{
    const double SnapshotTransitionTime = 0.35, FadeOutTime = 0.25, FadeInTime = 0.35, LeastSwitchInterval = 2;
    const float BattleStartMin = 0.1f, BattleStartMax = 0.9f;
    const double ShortestWait = 0.05;

    readonly FlowScope trackEnd = new(), switching = new(), fadingIn = new();
    (AudioClip Clip, double Time)? cachedBackground;
    /// <summary>
    /// With minus infinity the first throttled switch passes, as the time since the last one is
    /// then infinite.
    /// </summary>
    double lastBgmSwitchTime = double.NegativeInfinity;

    static double Now => Host.Current.Clock.RealTime;

    public void FirstInto() => PlayAtOnce(clips.startClip);

    public void PlayerNewGame() => PlayAtOnce(clips.newGameBGM);

    /// <summary>Back to the background: to the piece that was interrupted, or to any.</summary>
    public void ChangeToBackGround()
    {
        // Taken and cleared at once, so a saved place is used a single time and the next call
        // draws a new piece from its beginning.
        var interrupted = cachedBackground;
        cachedBackground = null;
        if ((interrupted?.Clip ?? Draw(clips.mainBackGrounds)) is { } clip) SwitchBackGround(clip, interrupted?.Time ?? 0);
    }

    /// <summary>A random piece from a random bar on, so that no two fights begin alike.</summary>
    public void PlayBattle()
    {
        if (Draw(clips.battleMusic) is not { } clip) return;
        // Lies between 0.1 and 0.9: a random 0.5 gives 0.5, which is 100 s into a clip of 200 s.
        // StartNear then makes the real start of it. Every battle clip needs an entry in scores,
        // since the indexer throws for a missing name.
        var share = BattleStartMin + Host.Current.Random.NextSingle() * (BattleStartMax - BattleStartMin);
        SwitchLoop(clip, "Battle", throttle: false, scores[clip.Name].StartNear(clip.Length * share, FadeInTime));
    }

    public void PlayLegacy() => SwitchLoop(Draw(clips.leagacy), "Default", throttle: true);

    public void PlayAdventure() => SwitchLoop(Draw(clips.adventureBGM), "Adventure", throttle: true);

    void PlayAtOnce(string[] variants)
    {
        music.Clip = Draw(variants);
        music.Play();
    }

    void ResumeBackGround()
    {
        if (music.IsPlaying && IsBackGround(music.Clip)) EnterSnapshot("Default");
        else ChangeToBackGround();
    }

    void SwitchBackGround(AudioClip clip, double from)
    {
        trackEnd.Cancel();
        if (!ambience.IsPlaying) ambience.Play();
        FadeOutAndSwitch(() =>
        {
            Begin(clip, from, loop: false);
            EnterSnapshot("Default");
            // Started only after Begin has set the time, so that what is left is right: a piece of
            // 180 s resumed at 60 s has 120 s to go.
            trackEnd.Start(() => GoOnAfter(clip.Length - music.Time, clip.Length));
        });
    }

    async Task GoOnAfter(double left, double length)
    {
        await Wait.Seconds(left < ShortestWait ? length : left);
        await Wait.Seconds(clips.bgmInterval);
        // This leads to trackEnd.Cancel, the scope this method itself runs in, so it has to stay
        // the last step. SwitchBackGround then sets a new timer, which keeps the background going.
        ChangeToBackGround();
    }

    void SwitchLoop(AudioClip? clip, string snapshot, bool throttle, double from = 0)
    {
        if (clip == null) return;
        // A loop that is already playing is not begun again; only the snapshot changes.
        if (music is { IsPlaying: true, Loop: true } && music.Clip == clip)
        {
            EnterSnapshot(snapshot);
            return;
        }
        // Only a background piece is remembered. When one loop follows another, the place saved
        // for the first stays.
        if (IsBackGround(music.Clip)) cachedBackground = (music.Clip!, music.Time);
        // A throttled request is dropped, not put off: after a switch at 10 s, one at 11.5 s does
        // nothing. Battles pass false and are not held back.
        if (throttle && Now - lastBgmSwitchTime < LeastSwitchInterval) return;
        lastBgmSwitchTime = Now;
        trackEnd.Cancel();
        fadingIn.Cancel();
        ambience.Stop();
        FadeOutAndSwitch(() =>
        {
            Begin(clip, from, loop: true);
            EnterSnapshot(snapshot);
        });
    }

    void FadeOutAndSwitch(Action next)
    {
        // Drops a switch that is still fading out together with its next step, so the latest
        // request wins.
        switching.Cancel();
        switching.Start(async () =>
        {
            // The fade starts from the present volume, which is below 1 if a fade in was cut
            // short. From 0.4 it goes down to 0 without a jump.
            var loud = music.Volume;
            await Fade(FadeOutTime, share => music.Volume = loud * (1 - share));
            music.Stop();
            next();
        });
    }

    void Begin(AudioClip clip, double from, bool loop)
    {
        (music.Clip, music.Loop, music.Volume) = (clip, loop, 0);
        // Leaves at least 0.05 s to play. The inner Max keeps the upper bound from falling below 0
        // for a very short clip, where Math.Clamp would throw.
        music.Time = Math.Clamp(from, 0, Math.Max(0, clip.Length - ShortestWait));
        music.Play();
        fadingIn.Cancel();
        fadingIn.Start(() => Fade(FadeInTime, share => music.Volume = share));
    }

    static async Task Fade(double seconds, Action<float> apply)
    {
        var clock = Host.Current.Clock;
        // With 0.25 s and frames of 0.1 s the shares are 0.4, 0.8 and then 1. The call after the
        // loop makes the end exact whatever the frame length.
        for (var time = clock.RealDelta; time < seconds; time += clock.RealDelta)
        {
            apply((float)(time / seconds));
            await Wait.Frame();
        }
        apply(1);
    }

    bool IsBackGround(AudioClip? clip) => clip != null && clips.mainBackGrounds.Contains(clip.Name);

    void EnterSnapshot(string snapshot) => mixerBridge.TryTransitionToSnapshot(snapshot, SnapshotTransitionTime);
}
