using Korvan.Platform;

namespace Korvan.Tests;

/// <summary>The lock that keeps a second copy of the game off a data folder.</summary>
public sealed class DataFolderLockTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("korvan-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ASecondCopyIsRefusedUntilTheFirstHasEnded()
    {
        using (new DataFolderLock(folder, "Korvan"))
            Assert.Throws<PlatformException>(() => new DataFolderLock(folder, "Korvan"));

        // The file that the first left behind locks nobody out.
        new DataFolderLock(folder, "Korvan").Dispose();
    }

    [Fact]
    public void AFolderThatCannotBeWrittenDoesNotKeepTheGameFromStarting()
    {
        string noFolder = Path.Join(folder, "file");
        File.WriteAllText(noFolder, "");

        new DataFolderLock(noFolder, "Korvan").Dispose();
    }
}
