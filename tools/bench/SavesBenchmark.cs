/*
 * Tests that saves survive a sudden kill, with one command playing two roles. Run starts this same
 * program again with the hidden victim option, and that child saves an ever-rising death count and
 * prints each number. KillWhileSaving kills it after a random delay and returns the last number
 * printed. Run then opens the same folder with a host of its own and compares the loaded count
 * with that number. One folder serves all the rounds, so each child carries on from the save that
 * the last one left.
 */
using System.CommandLine;
using System.Diagnostics;
using System.Text.Json;

namespace Korvan.Tools;

/// <summary>Kills a game that does nothing but save, again and again, and checks that no finished save was lost.</summary>
public sealed class SavesBenchmark : IBenchmark
{
    private const int LongestLifeMs = 60;

    private readonly Option<int> kills = new("--kills") { DefaultValueFactory = _ => 50 };
    private readonly Option<string?> victim = new("--victim") { Hidden = true };

    public Command Build()
    {
        var command = new Command("saves", "Kill a saving game at random moments.") { kills, victim };
        // The hidden option chooses the role: with a folder the process becomes the victim and
        // never returns, without one it runs the test.
        command.SetAction(given =>
            given.GetValue(victim) is { } folder ? SaveUntilKilled(folder) : Run(given.GetValue(kills))
        );
        return command;
    }

    /// <summary>Counts deaths up, and prints each number once it is saved.</summary>
    private static int SaveUntilKilled(string folder)
    {
        using var host = new Host(dataFolder: folder);
        host.StartServices();
        while (true)
        {
            _Sc_DataToSave.instance.deathNumber++;
            _Sc_DataToSave.instance.Save();
            // Printed only after Save has returned, so every number that the parent reads stands
            // for a finished save.
            Console.WriteLine(_Sc_DataToSave.instance.deathNumber);
        }
    }

    private static int Run(int kills)
    {
        var folder = Directory.CreateTempSubdirectory("korvan-");
        int lost = 0,
            midWrite = 0,
            saves = 0;
        for (int i = 0; i < kills; i++)
        {
            saves = KillWhileSaving(folder.FullName);
            // Counts temporary files left by the kill, before a new host starts on the folder.
            // They are reported but do not fail the test.
            midWrite += folder.GetFiles("*.tmp").Length;
            using var host = new Host(dataFolder: folder.FullName);
            host.StartServices();
            // A higher number is fine, since the kill can fall between Save and the print: with 41
            // printed, a loaded 42 or 41 passes and 40 counts as lost.
            lost += _Sc_DataToSave.instance.deathNumber < saves ? 1 : 0;
        }
        int damaged = folder.GetFiles("*.bad*").Length;
        folder.Delete(recursive: true);
        Console.WriteLine(
            JsonSerializer.Serialize(
                new
                {
                    kills,
                    midWrite,
                    saves,
                    lost,
                    damaged,
                }
            )
        );
        return lost + damaged == 0 ? 0 : 1;
    }

    /// <summary>Gives the last number that the victim reported as saved.</summary>
    private static int KillWhileSaving(string folder)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["bench", "saves", "--victim", folder])
        {
            RedirectStandardOutput = true,
        };
        using var game = Process.Start(start)!;
        // Waits for the first finished save, so that start-up time does not eat into the random
        // life of 0 to 59 ms.
        string last = game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The game never saved.");
        Thread.Sleep(Random.Shared.Next(LongestLifeMs));
        game.Kill();
        // Lines printed before the kill may still be in the pipe. Without reading them to the end,
        // the number returned would be too low and a lost save could go unnoticed.
        while (game.StandardOutput.ReadLine() is { } line)
            last = line;
        game.WaitForExit();
        return int.Parse(last);
    }
}
