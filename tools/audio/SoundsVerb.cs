/*
 * Prepares the clips that match a name, times that work, then writes them as stereo WAV files and
 * prints their levels. Build ties the command line to Export, which picks the clips and leaves the
 * bytes of a file to WriteWave. The timing comes first, so that writing and measuring loudness
 * stay out of it.
 */
using System.CommandLine;
using System.Diagnostics;

namespace Korvan.Tools;

/// <summary>Writes sounds and music as WAV files, to be listened to outside the game, and lists their levels.</summary>
public sealed class SoundsVerb : IVerb
{
    public Command Build()
    {
        var folder = new Argument<DirectoryInfo>("folder");
        var only = new Option<string>("--only") { Description = "Only the clips whose names contain this." };
        var command = new Command("sounds", "Write the game's sounds and music as WAV files.") { folder, only };
        command.SetAction(given => Export(given.GetRequiredValue(folder), given.GetValue(only) ?? ""));
        return command;
    }

    private static void Export(DirectoryInfo folder, string only)
    {
        folder.Create();
        var clips = AudioServices
            .Clips()
            .Where(clip => clip.Name.Contains(only, StringComparison.OrdinalIgnoreCase))
            .ToList();
        var clock = Stopwatch.StartNew();
        // Summed as long, since many clips together could pass the range of an int.
        long bytes = clips.Sum(clip => (long)clip.Prepare().Bytes);
        clock.Stop();
        // The clip's name becomes the file's name, so a second clip of the same name would
        // overwrite the first. The totals below still count both.
        foreach (var clip in clips.DistinctBy(clip => clip.Name))
        {
            var waveform = clip.Prepare().Unpack();
            WriteWave(Path.Combine(folder.FullName, clip.Name + ".wav"), waveform);
            Console.WriteLine(
                $"{clip.Name, -24} {clip.Length, 6:F2} s  loudness {waveform.Loudness(Patch.LoudnessWindow), 5:F1} dB  peak {waveform.Peak:F2}"
            );
        }
        Console.WriteLine(
            $"{clips.Count} clips, {bytes / 1e6:F0} MB, synthesised in {clock.Elapsed.TotalSeconds:F1} s"
        );
    }

    private static void WriteWave(string path, Waveform waveform)
    {
        const short FloatSamples = 3;
        const short Channels = 2;
        const short FrameBytes = Channels * sizeof(float);
        // The plain format takes 16 bytes; 2 more hold the length of its extension.
        const int FormatBytes = 18;
        // The size that RIFF asks for leaves out the first 8 bytes. What follows is 4 for WAVE, 8
        // for the head of fmt, 18 for its body and 8 for the head of data: 38, then the samples.
        const int HeaderBytes = 20 + FormatBytes;
        const short NoExtension = 0;

        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(HeaderBytes + waveform.Frames * FrameBytes);
        file.Write("WAVEfmt "u8);
        file.Write(FormatBytes);
        file.Write(FloatSamples);
        file.Write(Channels);
        file.Write(Waveform.Rate);
        file.Write(Waveform.Rate * FrameBytes);
        file.Write(FrameBytes);
        file.Write((short)(8 * sizeof(float)));
        file.Write(NoExtension);
        file.Write("data"u8);
        file.Write(waveform.Frames * FrameBytes);
        for (int i = 0; i < waveform.Frames; i++)
        {
            file.Write(waveform.Left[i]);
            file.Write(waveform.Right[i]);
        }
    }
}
