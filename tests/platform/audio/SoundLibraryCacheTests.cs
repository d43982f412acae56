using System.Reflection;
using Korvan.Platform;

namespace Korvan.Tests;

public sealed class SoundLibraryCacheTests
{
    [Fact]
    public void ALaterLaunchHearsTheSameWithoutSynthesisUnlessTheBuildChanged()
    {
        using var host = new Host();
        var stereo = new Waveform(1001, stereo: true);
        stereo.Add([0.5f, -0.25f, 0.125f], 500, pan: 0.5f);
        Recording piece = new(3000, [(Stem.Of(stereo), [0, 2200]), (Stem.Of(stereo, stride: 2), [900])]);
        SoundClip[] made = [new Patch(-20, [Tone.Noise(0.1f)]).ToClip("effect"), new("piece", 1, () => piece)];
        SoundClip[] later = [.. made.Select(clip => new SoundClip(clip.Name, clip.Length, () => throw new()))];
        SoundLibrary Open(SoundClip[] clips, Assembly build) => new(clips, build, host.DataFolder);
        var build = typeof(Sounds).Assembly;

        var originals = made.Select(clip => clip.Prepare().Unpack()).ToList();
        using SoundLibrary first = Open(made, build),
            updated = Open(later, typeof(Host).Assembly),
            second = Open(later, build);

        Assert.False(first.TryRestore());
        first.Synthesise();
        Assert.False(updated.TryRestore());
        Assert.True(second.TryRestore());
        second.Settle();
        foreach (var (expected, heard) in originals.Zip(later.Select(clip => clip.Prepare().Unpack())))
        {
            Assert.Equal(expected.Left, heard.Left);
            Assert.Equal(expected.Right, heard.Right);
        }
    }

    [Fact]
    public void ALaunchThatIsClosedHalfWayLeavesNoCacheThatLacksClips()
    {
        using var host = new Host();
        string folder = Path.Combine(host.DataFolder, "cache");
        SoundClip[] clips =
        [
            .. Enumerable.Range(0, 20).Select(take => new Patch(-20, [Tone.Noise(0.1f)]).ToClip("effect", take)),
        ];
        using var library = new SoundLibrary(clips, typeof(Sounds).Assembly, folder);
        int done = 0;

        void CloseAfterAFew()
        {
            if (Interlocked.Increment(ref done) > 3)
                throw new OperationCanceledException();
        }

        Assert.ThrowsAny<Exception>(() => library.Synthesise(CloseAfterAFew));
        Assert.InRange(done, 4, clips.Length - 1);
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void SoundIsHeardEvenWhereNoCacheCanBeWritten()
    {
        using var host = new Host();
        string taken = Path.Combine(Directory.CreateDirectory(host.DataFolder).FullName, "cache");
        File.WriteAllText(taken, "");
        var clip = new Patch(-20, [Tone.Noise(0.1f)]).ToClip("effect");
        using var library = new SoundLibrary([clip], typeof(Sounds).Assembly, taken);

        library.Synthesise();

        Assert.NotNull(clip.Recording);
    }
}
