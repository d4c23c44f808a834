using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The machine's own sound. Without a sound device it stays silent.</summary>
public sealed unsafe class Speakers : SoundOutput, IDisposable
{
    /// <summary>-5 dB: a loud moment is the sum of several sounds, and what passes the device's limit would crackle.</summary>
    public const double Headroom = 0.56;

    private readonly SDL_AudioDeviceID _device;

    public Speakers()
    {
        // Without a sound card ALSA only complains, line after line; sound may still go to another machine.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd"))
        {
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        }

        _device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
        if (_device == 0)
        {
            Log.Warning($"[Sound] No sound device found, so the game is silent: {SDL_GetError()}");
        }

        MasterVolume = 1;
    }

    public override double MasterVolume
    {
        get => base.MasterVolume;
        set
        {
            base.MasterVolume = value;
            SDL_SetAudioDeviceGain(_device, (float)(value * Headroom));
        }
    }

    public void Dispose()
    {
        StopAll();
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    protected internal override void Pause(bool isPaused) =>
        _ = isPaused ? SDL_PauseAudioDevice(_device) : SDL_ResumeAudioDevice(_device);

    protected override PlayingSound Create(Sound sound, bool isLoop) =>
        _device == 0 ? base.Create(sound, isLoop) : new Source(_device, sound, isLoop);

    private sealed class Source : PlayingSound
    {
        /// <summary>One second: the machine copies what it is given, and music lasts minutes.</summary>
        private const int Portion = Sound.Channels * Sound.SamplesPerSecond;

        /// <summary>In bytes. The game may halt for a few seconds, its music may not.</summary>
        private const int Store = 4 * Portion * sizeof(short);

        private SDL_AudioStream* _stream;
        private int _next;

        public Source(SDL_AudioDeviceID device, Sound sound, bool isLoop)
            : base(sound, isLoop)
        {
            var form = new SDL_AudioSpec
            {
                format = SDL_AUDIO_S16,
                channels = Sound.Channels,
                freq = Sound.SamplesPerSecond,
            };
            _stream = SDL_CreateAudioStream(&form, null);

            // Before it knows the device, a stream takes no samples.
            SDL_BindAudioStream(device, _stream);
        }

        public override double Volume
        {
            get => base.Volume;
            set
            {
                base.Volume = value;
                SDL_SetAudioStreamGain(_stream, (float)value);
            }
        }

        private bool HasGivenAll => _next == Sound.Samples.Length;

        public override void Stop()
        {
            if (!HasEnded)
            {
                base.Stop();
                SDL_DestroyAudioStream(_stream);
                _stream = null;
            }
        }

        protected internal override void Step(double seconds)
        {
            while (!HasGivenAll && SDL_GetAudioStreamQueued(_stream) < Store)
            {
                GivePortion();
            }

            if (HasGivenAll && SDL_GetAudioStreamAvailable(_stream) == 0)
            {
                Stop();
            }
        }

        private void GivePortion()
        {
            var length = Math.Min(Portion, Sound.Samples.Length - _next);
            fixed (short* samples = &Sound.Samples[_next])
            {
                SDL_PutAudioStreamData(_stream, (nint)samples, length * sizeof(short));
            }

            _next += length;
            if (HasGivenAll && IsLoop)
            {
                _next = 0;
            }
            else if (HasGivenAll)
            {
                SDL_FlushAudioStream(_stream);
            }
        }
    }
}
