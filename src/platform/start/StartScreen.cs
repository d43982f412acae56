using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Korvan.Platform;

/// <summary>A logo over a gauge, for the seconds in which the first launch rasterises the art and synthesises the sound.</summary>
public static class StartScreen
{
    private const int MillisecondsBetweenPictures = 50;

    /// <summary>Reading the caches takes less than this; making them again after an update takes more.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    private static readonly Color Night = new(0.04f, 0.04f, 0.09f, 1);
    private static readonly Color Track = new(0.12f, 0.13f, 0.22f, 1);
    private static readonly Color Progress = new(0.35f, 0.85f, 1, 1);

    /// <summary>Returns when all the art and sound are ready. With the caches that is soon, and nothing is shown.</summary>
    /// <param name="sounds">Null when there is nothing to hear them on.</param>
    /// <param name="logo">A picture's path.</param>
    /// <exception cref="OperationCanceledException">The player closed the window.</exception>
    public static RasterLibrary Prepare(GameWindow window, string cacheFolder, SoundLibrary? sounds, string logo)
    {
        bool isFirstLaunch = !File.Exists(new RasterCache(cacheFolder).FilePath);
        var (done, total) = (0, Art.Paths.Count() + (sounds?.Count ?? 0));
        using var closing = new CancellationTokenSource();
        var art = OnOwnThread(() => Prepare(cacheFolder, sounds, PieceDone));
        Task work = art;

        void PieceDone()
        {
            closing.Token.ThrowIfCancellationRequested();
            Interlocked.Increment(ref done);
        }

        bool KeepsWaiting()
        {
            // Keeps the window answering. The events themselves wait for the game's loop.
            SDL_PumpEvents();
            if (!SDL_HasEvent(SDL_EventType.SDL_EVENT_QUIT))
                return !work.Wait(MillisecondsBetweenPictures);
            window.Hide();
            closing.Cancel();
            // The pieces under way are finished first: a program cannot end safely in the middle of native code.
            Task.WaitAny(work);
            throw new OperationCanceledException();
        }

        var clock = Stopwatch.StartNew();
        while (!isFirstLaunch && clock.Elapsed < Patience)
            if (!KeepsWaiting())
                return art.Result;

        var shown = OnOwnThread(() => new RasterLibrary([logo], cacheFolder: null, SvgShading.FromAssets()));
        work = Task.WhenAll(art, shown);
        while (!shown.IsCompleted)
            KeepsWaiting();

        using var renderer = new GameRenderer(window.Gl, shown.Result, atlasPages: 1);
        var picture = new Picture();
        do
        {
            if (!window.CanBeSeen)
                continue;
            var (width, height) = window.Pixels;
            Compose(picture.Overlay, new(width, height), Art.Sprite(logo), Math.Min(1, (float)done / total));
            renderer.Render(picture, width, height);
            window.Present();
        } while (KeepsWaiting());
        return art.Result;
    }

    /// <summary>Art and sound are read or made side by side, so that no core waits for the last pieces of either.</summary>
    private static RasterLibrary Prepare(string cacheFolder, SoundLibrary? sounds, Action pieceDone)
    {
        var sound = OnOwnThread(() =>
        {
            if (sounds?.TryRestore() == false)
                sounds.Synthesise(pieceDone);
            return sounds;
        });
        try
        {
            var art = ScratchMemory.Frugally(() => RasterLibrary.OfAllArt(cacheFolder, pieceDone));
            art.MoveOutOfMemory();
            return art;
        }
        finally
        {
            sound.Wait();
            ScratchMemory.Release();
        }
    }

    /// <summary>The pool's threads are left to the pieces.</summary>
    private static Task<T> OnOwnThread<T>(Func<T> work) => Task.Factory.StartNew(work, TaskCreationOptions.LongRunning);

    private static void Compose(DrawList list, Vector2 screen, Sprite logo, float share)
    {
        float width = screen.X * 0.45f;
        var size = logo.SizeAtWidth(width);
        var corner = (screen - size) / 2;
        var gauge = new Rect(corner.X, corner.Y - screen.Y * 0.06f, width, screen.Y * 0.008f);

        list.Reset(new Rect(Vector2.Zero, screen));
        list.Fill(list.View, Night);
        list.Sprite(logo, new Rect(corner, corner + size), DrawList.Whole, Matrix3x2.Identity, Paint.Plain);
        list.Fill(gauge, Track);
        list.Fill(new Rect(gauge.Min.X, gauge.Min.Y, width * share, gauge.Height), Progress);
    }
}
