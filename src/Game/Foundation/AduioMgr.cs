/*
 * Owns the audio sources and decides what each of them plays. Music and ambience have looping
 * sources, footsteps have their own, and other short sounds take turns on a shared set. The
 * constructor makes the sources children and binds them to the mixer; Awake then applies the mute
 * state and listens for clicks, and OnDestroy undoes that. Clips come from Draw, which picks a
 * name from a list in AudioClips. Passing a gate goes through Enter, which joins music, door sound
 * and ambience.
 */
using Canglan.Stage.Sound;

namespace Canglan.Game.Foundation;

/// <summary>
/// All that is heard while a life is played: one piece of music, the air of the place, and short sounds over them.
/// </summary>
public sealed partial class AduioMgr : MonoSingleton<AduioMgr>
{
    readonly AudioClips clips = Host.Current.Content.Read<AudioClips>("AduioMgr");
    readonly Dictionary<string, PieceOfMusic> scores = Host.Current.Content.Read<Dictionary<string, PieceOfMusic>>("music");
    readonly AudioMixerBridge mixerBridge = new("Audio/MainMixer");
    readonly AudioSource music = new() { Name = nameof(music), Loop = true };
    readonly AudioSource ambience = new() { Name = nameof(ambience), Loop = true };
    readonly AudioSource footStep = new() { Name = nameof(footStep) };
    readonly AudioSource[] effectsSource;
    readonly Dictionary<string, string[]> hitDic;
    /// <summary>
    /// PlayEffect steps on before it plays, so -1 makes the first sound use source 0.
    /// </summary>
    int currentIndex = -1;
    /// <summary>
    /// Works beside IsMute: CheckMute mutes the sources when either of them is set.
    /// </summary>
    bool isQuiet;

    public AduioMgr()
    {
        // The number comes from the content. With 0 the array is empty and PlayEffect returns
        // without a sound.
        effectsSource = [.. Enumerable.Range(0, clips.effectsSource).Select(_ => new AudioSource())];
        hitDic = new()
        {
            ["剑"] = clips.sorwdSound, ["刀"] = clips.knifeSound, ["拳套"] = clips.hitSound,
            ["飞镖"] = clips.feibiaoSound, ["鞭"] = clips.biamziSound,
        };
        // CheckMute finds the sources through Children, so a source left out here would not follow
        // the mute state.
        this.With([music, ambience, footStep, .. effectsSource]);
        mixerBridge.BindMusicSource(music);
        mixerBridge.BindAmbienceSource(ambience);
        foreach (var source in effectsSource.Append(footStep)) mixerBridge.BindSfxSource(source);
        mixerBridge.ApplyVolumesFromPrefs();
        mixerBridge.TryTransitionToSnapshot("Default", 0);
        // Only chosen here, not started. SwitchBackGround or SwitchAmbience sets it playing.
        ambience.Clip = Draw(clips.ambienceClip);
    }

    public bool IsMute
    {
        get => AudioVolumePrefs.IsMute;
        set
        {
            AudioVolumePrefs.IsMute = value;
            CheckMute();
        }
    }

    /// <summary>Something else is to be heard for a while. The player's own choice stays as it is.</summary>
    public void KeepQuiet(bool isQuiet)
    {
        this.isQuiet = isQuiet;
        CheckMute();
    }

    public void PlayCraft() => PlayEffect(clips.craftClip);
    public void PlaySkill() => PlayEffect(clips.skill);
    public void PlaySkillText() => PlayEffect(clips.skilltext);
    public void PlayJuanZhou() => PlayEffect(clips.juanZhou);
    public void PlayRoundPass() => PlayEffect(clips.roundPass);
    public void PlayNightOwl() => PlayEffect(clips.nightOwl);
    public void PlayDayRooster() => PlayEffect(clips.dayRooster);

    /// <summary>The sound that AduioMgr.json gives a moment, such as "coin" or "victory".</summary>
    public void PlayMoment(string name) => PlayEffect(clips.moments[name]);

    /// <summary>The sound of a weapon's blow; whatever has none of its own sounds like a fist.</summary>
    public void PlayHit(string type)
    {
        // This one type makes no sound at all and does not reach the fallback.
        if (type != "无") PlayEffect(hitDic.GetValueOrDefault(type, clips.hitSound));
    }

    public void PlayFootStep()
    {
        // Steps have their own source and so take no turn from the other effects.
        if (Draw(clips.footSteps) is { } step) footStep.PlayOneShot(step);
    }

    /// <summary>Through the gate: the music goes on, the air changes.</summary>
    public void PlayCity() => Enter(clips.cityDoorClip, clips.cityClip);
    public void PlayVillage() => Enter(clips.villageDoorClip, clips.villageClip);

    public void PlayCityAmbience() => SwitchAmbience(clips.cityClip);
    public void PlayVillageAmbience() => SwitchAmbience(clips.villageClip);
    public void PlayWorldAmbience() => SwitchAmbience(clips.ambienceClip);

    protected override void Awake()
    {
        base.Awake();
        CheckMute();
        Host.Current.Input.Clicked += OnButtonClick;
    }

    protected override void OnDestroy()
    {
        // Without this, clicks would still reach a destroyed manager. The cancelled scopes would
        // likewise go on changing the music after its end.
        Host.Current.Input.Clicked -= OnButtonClick;
        foreach (var activity in new[] { trackEnd, switching, fadingIn }) activity.Cancel();
    }

    /// <summary>
    /// Null when Random gives no name, which is why PlayEffect and PlayFootStep test the result
    /// before they play it.
    /// </summary>
    static AudioClip? Draw(string[] variants) =>
        variants.Random() is { } name ? Host.Current.Resources.Clip(name) : null;

    void OnButtonClick(Control button) => PlayEffect(clips.clickEffect);

    void CheckMute()
    {
        foreach (var source in Children.OfType<AudioSource>()) source.Mute = IsMute || isQuiet;
        mixerBridge.ApplyVolumesFromPrefs();
    }

    void PlayEffect(string[] variants)
    {
        // The length is tested first, since the remainder by 0 below would throw.
        if (effectsSource.Length == 0 || Draw(variants) is not { } clip) return;
        // Takes the sources in turn, so that sounds close together can overlap. With 4 sources the
        // fifth sound is back at source 0. A draw without a clip uses up no turn.
        currentIndex = (currentIndex + 1) % effectsSource.Length;
        effectsSource[currentIndex].PlayOneShot(clip);
    }

    void Enter(string[] door, string[] air)
    {
        // A background piece that is playing goes on; after a loop, such as a fight's, the
        // background comes back.
        ResumeBackGround();
        PlayEffect(door);
        SwitchAmbience(air);
    }

    /// <summary>The same air goes on undisturbed.</summary>
    void SwitchAmbience(string[] air)
    {
        // A place without a clip of its own gets the ambience of the world.
        var clip = Draw(air) ?? Draw(clips.ambienceClip);
        // Compares the clip just drawn, so where a place has several variants another draw may
        // still change the air.
        if (ambience.IsPlaying && ambience.Clip == clip) return;
        ambience.Clip = clip;
        ambience.Play();
    }
}
