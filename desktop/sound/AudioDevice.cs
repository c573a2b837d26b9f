/*
 * Plays sound by letting SDL pull stereo float samples at 48 kHz. Start opens a playback stream,
 * or one on SDL's dummy driver when that fails, and SDL then calls Fill whenever the stream wants
 * data. Fill finds its AudioDevice through a GCHandle passed as user data, has the delegate given
 * to Start write into a reused buffer, and hands that to SDL.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Trailvex.Engine;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>The audio output; silent when the machine has no sound device.</summary>
sealed unsafe class AudioDevice : IAudioOutput, IDisposable
{
    private SDL_AudioStream* stream;
    private GCHandle self;
    private Action<Span<float>>? fill;
    private float[] samples = [];

    public void Start(Action<Span<float>> fill)
    {
        this.fill = fill;
        self = GCHandle.Alloc(this);
        // 43 ms, twice the default: waking the audio thread costs more than mixing, and nothing in the game is played to a beat.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048");
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (!Open())
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
            SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            Open();
        }
    }

    private bool Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = 48_000 };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
        return stream != null && SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* stream, int wanted, int total)
    {
        if (wanted <= 0 || GCHandle.FromIntPtr(user).Target is not AudioDevice device)
            return;

        // SDL asks in bytes: 4096 wanted bytes are 1024 floats, or 512 frames of two channels.
        var count = wanted / sizeof(float);
        if (device.samples.Length < count)
            device.samples = new float[count];
        var samples = device.samples.AsSpan(0, count);
        // The buffer still holds the last round's sound, so a delegate that only adds to it needs
        // silence to start from.
        samples.Clear();
        device.fill!(samples);
        fixed (float* data = samples)
            SDL_PutAudioStreamData(stream, (nint)data, count * sizeof(float));
    }

    public void Dispose()
    {
        // The stream goes first, as its callback resolves the handle freed below.
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        stream = null;
        if (self.IsAllocated)
            self.Free();
    }
}
