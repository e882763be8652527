/*
 * Routes sources into the mixer's Music, SFX and Ambience groups and copies the player's stored
 * volumes to its parameters in decibels. The preferences are read only when ApplyVolumesFromPrefs
 * runs, so a changed volume is heard after the next call.
 */
using Canglan.Stage.Sound;

namespace Canglan.Game.Foundation;

/// <summary>Leads the game's sources into the mixer. Without a mixer they simply play.</summary>
public sealed class AudioMixerBridge(string resourcePath)
{
    const float FaintestVolume = 0.0001f;

    readonly Mixer? mixer = Mixer.Load(resourcePath, Host.Current);

    public void BindMusicSource(AudioSource source) => source.Group = mixer?.FindGroup("Music");

    public void BindSfxSource(AudioSource source) => source.Group = mixer?.FindGroup("SFX");

    public void BindAmbienceSource(AudioSource source) => source.Group = mixer?.FindGroup("Ambience");

    /// <summary>Muting changes only the master, so that everything else comes back as it was.</summary>
    public void ApplyVolumesFromPrefs()
    {
        // The early return leaves the three group volumes untouched; the next unmuted call writes
        // all four.
        if (AudioVolumePrefs.IsMute)
        {
            mixer?.SetParameter("MasterVolumeDb", Mixer.Silence);
            return;
        }
        mixer?.SetParameter("MasterVolumeDb", Volume01ToDb(AudioVolumePrefs.Master));
        mixer?.SetParameter("MusicVolumeDb", Volume01ToDb(AudioVolumePrefs.Music));
        mixer?.SetParameter("SfxVolumeDb", Volume01ToDb(AudioVolumePrefs.Sfx));
        mixer?.SetParameter("AmbienceVolumeDb", Volume01ToDb(AudioVolumePrefs.Ambience));
    }

    public void TryTransitionToSnapshot(string name, double seconds) => mixer?.TransitionTo(name, seconds);

    /// <summary>
    /// Converts a linear share to decibels: 1 gives 0, 0.5 about -6. Shares above 1 count as 1, and
    /// the faintest skip the logarithm, which is minus infinity at 0.
    /// </summary>
    public static float Volume01ToDb(float volume01) =>
        volume01 <= FaintestVolume ? Mixer.Silence : Math.Clamp(20 * MathF.Log10(Math.Min(volume01, 1)), Mixer.Silence, 0);
}
