using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Plays the open world's sound on the system's default device. Without one, the game runs silent.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int BlockFrames = 256;

    private readonly SDL_AudioStream* stream;
    private readonly bool hasSubsystem;
    private GCHandle output;

    public SoundDevice()
    {
        var mix = new SoundOutput();
        output = GCHandle.Alloc(mix);
        hasSubsystem = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        var format = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = 2,
            freq = SoundOutput.Rate,
        };
        if (hasSubsystem)
            stream = SDL_OpenAudioDeviceStream(
                SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK,
                &format,
                &Feed,
                GCHandle.ToIntPtr(output)
            );
        if (stream == null)
        {
            Log.Warning($"No sound device ({SDL_GetError()}); the game runs silent.");
            return;
        }
        Audio.Output = mix;
        SDL_ResumeAudioStreamDevice(stream);
    }

    public bool IsOpen => stream != null;

    public void Dispose()
    {
        if (!output.IsAllocated)
            return;
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        if (hasSubsystem)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        output.Free();
    }

    // Runs on the device's thread, so the sound goes on while the game is busy loading.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint handle, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        var mix = (SoundOutput)GCHandle.FromIntPtr(handle).Target!;
        var block = stackalloc Vector2[BlockFrames];
        for (int fed = 0; fed < bytesWanted; fed += BlockFrames * sizeof(Vector2))
        {
            mix.Read(new Span<Vector2>(block, BlockFrames));
            SDL_PutAudioStreamData(stream, (nint)block, BlockFrames * sizeof(Vector2));
        }
    }
}
