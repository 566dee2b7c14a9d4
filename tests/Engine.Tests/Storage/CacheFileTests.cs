/*
 * Checks, in a temporary folder of its own, that CacheFile.Keep leaves nothing behind when it
 * fails and that a new edition removes the older ones its pattern matches.
 */
namespace Engine.Tests.Storage;

public sealed class CacheFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_cannot_be_kept_whole_takes_no_room()
    {
        // Whatever comes last fails: a folder stands where the file should go.
        var file = Path.Combine(folder, "ground.1");
        Directory.CreateDirectory(file);

        CacheFile.Keep(file, new byte[1000]);

        // GetFiles does not list folders, so the one standing in the way does not count, but an
        // unfinished file would.
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void A_new_edition_takes_the_place_of_the_old_one()
    {
        CacheFile.Keep(Path.Combine(folder, "song.1"), [1], outdated: "song.*");
        CacheFile.Keep(Path.Combine(folder, "song.2"), [2], outdated: "song.*");

        Assert.Equal([2], File.ReadAllBytes(Assert.Single(Directory.GetFiles(folder))));
    }
}
