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
        SoundClip[] made = [new Patch(-20, [Tone.Noise(0.1f)]).ToClip("mono"), new("stereo", 1, () => stereo)];
        SoundClip[] later = [.. made.Select(clip => new SoundClip(clip.Name, clip.Length, () => throw new()))];
        SoundLibrary Open(SoundClip[] clips, Assembly build) => new(clips, build, host.DataFolder);
        var build = typeof(Sounds).Assembly;

        Assert.False(Open(made, build).TryRestore());
        Open(made, build).Synthesise();
        Assert.False(Open(later, typeof(Host).Assembly).TryRestore());
        Assert.True(Open(later, build).TryRestore());
        foreach (var (first, second) in made.Zip(later))
        {
            var (expected, heard) = (first.Prepare().Unpack(), second.Prepare().Unpack());
            Assert.Equal(expected.Left, heard.Left);
            Assert.Equal(expected.Right, heard.Right);
        }
    }
}
