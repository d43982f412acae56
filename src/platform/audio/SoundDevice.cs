using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>Plays the open world's sound on the system's default device. Without one, the game runs silent.</summary>
/// <remarks>
/// In play the device asks for sound as it needs it, so that a shot is heard at once. But its thread then runs managed
/// code, and stops for every collection. Those of a load are long, so during a load it plays from a reserve instead.
/// </remarks>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int BlockFrames = 256;
    private const int ReserveMilliseconds = 300;
    private const int MillisecondsBetweenTopUps = 10;

    private readonly SoundOutput mix = new();
    private readonly SDL_AudioStream* stream;
    private readonly bool hasSubsystem;
    private GCHandle self;
    private volatile bool isLoading;
    private Thread? reserveKeeper;

    public SoundDevice()
    {
        self = GCHandle.Alloc(this);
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
                GCHandle.ToIntPtr(self)
            );
        if (stream == null)
        {
            Log.Warning($"No sound device ({SDL_GetError()}); the game runs silent.");
            return;
        }
        Audio.Output = mix;
        App.LoadingChanged += OnLoadingChanged;
        SDL_ResumeAudioStreamDevice(stream);
    }

    public bool IsOpen => stream != null;

    /// <summary>How much has been mixed that the device has not taken yet.</summary>
    public int QueuedFrames => SDL_GetAudioStreamQueued(stream) / sizeof(Vector2);

    public void Dispose()
    {
        if (!self.IsAllocated)
            return;
        isLoading = false;
        reserveKeeper?.Join();
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        if (hasSubsystem)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint handle, SDL_AudioStream* stream, int bytesWanted, int bytesInAll) =>
        ((SoundDevice)GCHandle.FromIntPtr(handle).Target!).Queue(bytesWanted / sizeof(Vector2));

    private void OnLoadingChanged(bool begins)
    {
        if (begins == isLoading || !self.IsAllocated)
            return;
        if (!begins)
        {
            isLoading = false;
            return;
        }
        reserveKeeper?.Join();
        isLoading = true;
        TopUp();
        SDL_SetAudioStreamGetCallback(stream, callback: null, 0);
        reserveKeeper = new Thread(KeepReserve) { IsBackground = true, Priority = ThreadPriority.Highest };
        reserveKeeper.Start();
    }

    private void KeepReserve()
    {
        while (isLoading)
        {
            TopUp();
            Thread.Sleep(MillisecondsBetweenTopUps);
        }
        // What is left of the reserve covers the first frames of the new scene.
        TopUp();
        Thread.Sleep(ReserveMilliseconds * 2 / 3);
        SDL_SetAudioStreamGetCallback(stream, &Feed, GCHandle.ToIntPtr(self));
    }

    private void TopUp() => Queue(SoundOutput.Rate * ReserveMilliseconds / 1000 - QueuedFrames);

    private void Queue(int frames)
    {
        var block = stackalloc Vector2[BlockFrames];
        for (int queued = 0; queued < frames; queued += BlockFrames)
        {
            // As a load begins two threads feed the stream, and its blocks must stay in order.
            SDL_LockAudioStream(stream);
            mix.Read(new Span<Vector2>(block, BlockFrames));
            SDL_PutAudioStreamData(stream, (nint)block, BlockFrames * sizeof(Vector2));
            SDL_UnlockAudioStream(stream);
        }
    }
}
