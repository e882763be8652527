/*
 * Plays clips through SDL on the default playback device, with one audio stream for each playback.
 * TryOpen starts the audio subsystem and opens the device; Dispose closes both. Run, called
 * repeatedly, queues a finished piece of the clip's tape and asks for the next, while SDL drains
 * the queue in between. Position and end follow from the bytes written and those still queued.
 */
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Sound;

/// <summary>The player's loudspeakers. The system mixes and resamples; the game keeps some seconds queued.</summary>
sealed unsafe class DeviceOutput : SoundOutput
{
    readonly SDL_AudioDeviceID device;

    DeviceOutput(SDL_AudioDeviceID device) => this.device = device;

    /// <summary>Null when nothing can be heard on this machine; the log says why.</summary>
    public static DeviceOutput? TryOpen(Log log)
    {
        if (SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device != 0) return new(device);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        log.Message($"The game is silent: {SDL_GetError()}");
        return null;
    }

    public override Playback Play(AudioClip clip, double from) => new Stream(device, clip, from);

    public override void Dispose()
    {
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    sealed class Stream : Playback
    {
        /// <summary>So much is ready that loading a game doesn't interrupt the music.</summary>
        const double Ahead = 3;

        readonly AudioClip clip;
        readonly ITape tape;
        readonly double from;
        readonly int bytesPerSecond;
        SDL_AudioStream* stream;
        Task<ReadOnlyMemory<float>>? reading;
        long written;
        bool isComplete;

        public Stream(SDL_AudioDeviceID device, AudioClip clip, double from)
        {
            (this.clip, this.from, tape) = (clip, from, clip.OpenTape(from));
            bytesPerSecond = clip.Rate * clip.Channels * sizeof(float);
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = clip.Channels, freq = clip.Rate };
            stream = SDL_CreateAudioStream(&format, null);
            SDL_BindAudioStream(device, stream);
        }

        /// <summary>
        /// What was written less what still waits has been taken for playing. From 2 s, with 3 s
        /// written and 1 s queued, it gives 4 s; the remainder brings a looped clip back into its
        /// length.
        /// </summary>
        public override double Position => (from + (double)(written - Queued) / bytesPerSecond) % clip.Length;

        /// <summary>
        /// An empty queue alone is no end: it is also empty before the first piece arrives.
        /// </summary>
        public override bool HasEnded => isComplete && Queued == 0;

        int Queued => SDL_GetAudioStreamQueued(stream);

        public override void Run(float gain, bool loop)
        {
            SDL_SetAudioStreamGain(stream, gain);
            if (reading is { IsCompleted: true })
            {
                // A failed read counts as an empty piece without loop, so it ends the playback
                // instead of being tried again forever.
                Write(reading.IsCompletedSuccessfully ? reading.Result.Span : [], loop && reading.IsCompletedSuccessfully);
                reading = null;
            }
            // Only one read runs at a time, and only after the last piece was queued, because a
            // long tape decodes into the same buffer again.
            if (reading == null && !isComplete && Queued < Ahead * bytesPerSecond) reading = tape.Read();
        }

        public override void Dispose()
        {
            SDL_DestroyAudioStream(stream);
            stream = null;
        }

        void Write(ReadOnlySpan<float> piece, bool loop)
        {
            if (piece.IsEmpty && !loop)
            {
                isComplete = true;
                // Pushes out samples the stream holds back for resampling, as no more input
                // follows.
                SDL_FlushAudioStream(stream);
                return;
            }
            fixed (float* samples = piece) SDL_PutAudioStreamData(stream, (nint)samples, piece.Length * sizeof(float));
            written += piece.Length * sizeof(float);
        }
    }
}
