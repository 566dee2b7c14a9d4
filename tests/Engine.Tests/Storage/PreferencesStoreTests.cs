/*
 * Checks that PreferencesStore brings values to disk and back through changes, second copies,
 * killed processes, damaged files and a full disk. The tests work on one file in a temporary
 * folder, and most write with one store and look with another. Saving happens in the background,
 * so Patience.Until polls for a result where a test does not dispose the store first. An open
 * store claims its file, so a look at the state saved meanwhile goes through Copied. The
 * LogRecorder shows what the player's log would have been told.
 */
using System.Diagnostics;

namespace Engine.Tests.Storage;

public sealed class PreferencesStoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;
    readonly LogRecorder log = new();

    /// <summary>
    /// This name hides System.IO.Path within the class, which is why that one is written out in
    /// full.
    /// </summary>
    string Path => System.IO.Path.Combine(folder, "progress.json");

    public void Dispose()
    {
        log.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Keeps_values_with_their_types_under_any_key()
    {
        // The last key is half of a surrogate pair, which has no valid form in UTF-8. It is left
        // out of the comparison below and must only not disturb the others or cause an error.
        string[] keys = ["plain", "a > b | c;d @ e", "дом 家 🐕", "two\r\nlines \"quoted\"", "", "half \ud83d"];
        // The end of the block disposes the store, which saves what is pending and frees the file
        // for the next one.
        using (var store = new PreferencesStore(Path))
        {
            foreach (var key in keys)
                store.Set(key, key);
            store.Set("whole", int.MinValue);
            store.Set("float", 1f);
            store.Set("none", float.NaN);
            store.Set("endless", float.PositiveInfinity);
            store.Set("gone", 1);
            store.Delete("gone");
        }

        using var read = new PreferencesStore(Path);

        Assert.All(keys[..5], key => Assert.Equal(key, read.Get(key, "absent")));
        Assert.Equal(int.MinValue, read.Get("whole", 0));
        Assert.Equal(1f, read.Get("float", 0f));
        // With a number that is none, no rule could go on.
        Assert.Equal((3f, false), (read.Get("none", 3f), read.HasKey("endless")));
        // The value was stored as a float, so asking for a whole number finds nothing and gives
        // the default, though 1 would convert.
        Assert.Equal(7, read.Get("float", 7));
        Assert.False(read.HasKey("gone"));
        Assert.Equal(["float"], read.KeysWithPrefix("fl"));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_change_reaches_the_disk_by_itself()
    {
        using var store = new PreferencesStore(Path);
        store.Set("money", 12);
        Patience.Until(() => File.Exists(Path));
        // A second change shows that the store goes on saving after its first write.
        store.Set("money", 13);
        Patience.Until(() => File.ReadAllText(Path).Contains("13"));
    }

    [Fact]
    public void What_is_held_together_reaches_the_disk_together()
    {
        using var store = new PreferencesStore(Path);
        store.Set("money", 500);
        store.Set("debt", 1);
        // The first two values may not be on disk yet. Hold fixes them as the state to be written,
        // and the three changes after it stay in memory until Release.
        store.Hold();
        store.Set("money", 400);
        store.Delete("debt");
        store.Set("bicycle", 1);
        Patience.Until(() => File.Exists(Path));
        Assert.Equal((500, true, false), Saved());

        store.Release();
        Patience.Until(() => Saved() == (400, false, true));

        (int Money, bool Debt, bool Bicycle) Saved()
        {
            // The store under test still has the original open, so a second one on the same path
            // would report InUse and warn.
            using var read = new PreferencesStore(Copied());
            return (read.Get("money", 0), read.HasKey("debt"), read.HasKey("bicycle"));
        }
    }

    [Fact]
    public void A_second_copy_reads_but_never_writes()
    {
        using var first = new PreferencesStore(Path);
        first.Set("money", 1);
        Patience.Until(() => File.Exists(Path));

        // The second store starts with the value on disk, but its own change is lost when it is
        // disposed.
        using (var second = new PreferencesStore(Path))
        {
            Assert.Equal((SavingProblem.None, SavingProblem.InUse, 1), (first.Problem, second.Problem, second.Get("money", 0)));
            second.Set("money", 2);
        }

        // Counted before the next store opens, as the first still has the file and the count would
        // no longer be certain.
        Assert.Contains("another copy", Assert.Single(log.Warnings));
        using var read = new PreferencesStore(Path);
        Assert.Equal(1, read.Get("money", 0));
    }

    /// <summary>After a crash the system takes a moment until it has cleared the old game away.</summary>
    [Fact]
    public void A_game_that_starts_while_the_last_one_is_still_ending_is_saved()
    {
        var last = new PreferencesStore(Path);
        using var ending = new Timer(_ => last.Dispose(), null, 300, Timeout.Infinite);
        // Runs while the last store is still open for about 300 milliseconds. Problem is asked for
        // right afterwards, so a store that gave up at once would report InUse.
        using var next = new PreferencesStore(Path);
        Assert.Equal(SavingProblem.None, next.Problem);
    }

    [Fact]
    public void A_killed_process_leaves_one_whole_state()
    {
        for (var kill = 0; kill < 6; kill++)
        {
            using (var process = SavingProcess.Start(Path))
            {
                // For a file that does not exist yet the system gives a time in 1601, so the first
                // round needs no special case. A later time proves that this process has saved at
                // least once.
                var before = LastRound();
                Patience.Until(() => LastRound() > before);
                // Another moment of the save each time.
                Thread.Sleep(kill * 3);
                process.Kill();
                // Until the process has ended it may still have the file open, and the store below
                // would compete with it.
                Assert.True(process.WaitForExit(TimeSpan.FromSeconds(30)), "The killed process does not end.");
            }

            using var store = new PreferencesStore(Path);
            var round = store.Get("value 0", 0);
            Assert.True(round > 0);
            // The process gives all its values the same number in each round, so a single
            // different one would reveal a mixture of two saves.
            Assert.All(Enumerable.Range(0, SavingProcess.Values), value => Assert.Equal(round, store.Get($"value {value}", 0)));
        }
        Assert.Empty(log.Errors);

        long LastRound() => File.GetLastWriteTimeUtc(Path).Ticks;
    }

    /// <summary>
    /// The cases are an empty file, zero bytes, valid JSON without content, text that breaks off,
    /// and a value of the wrong type.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0")]
    [InlineData("null")]
    [InlineData("""{ "Integers": { "money": 12 """)]
    [InlineData("""{ "Integers": { "money": "much" }, "Floats": {}, "Texts": {} }""")]
    public void A_damaged_file_is_set_aside(string damaged)
    {
        File.WriteAllText(Path, damaged);

        string aside;
        using (var store = new PreferencesStore(Path))
        {
            store.Set("money", 1);
            aside = store.SetAside!;
        }

        Assert.Contains("damaged", Assert.Single(log.Errors));
        Assert.Equal(damaged, File.ReadAllText(System.IO.Path.Combine(folder, aside)));
        // A new store finds the value, so saving went on normally after the damaged file was moved
        // away.
        Assert.True(new PreferencesStore(Path).HasKey("money"));
    }

    [Fact]
    public void A_full_disk_leaves_the_old_state_and_is_tried_again()
    {
        // Only some systems, such as Linux, have this device. Elsewhere the test ends here and
        // counts as passed.
        if (!File.Exists("/dev/full"))
            return;
        using var store = new PreferencesStore(Path);
        store.Set("money", 1);
        Patience.Until(() => File.Exists(Path));
        var old = File.ReadAllText(Path);

        // The next write ends up on a device without space. The store clears it away with its unfinished file.
        File.CreateSymbolicLink(Path + ".new", "/dev/full");
        store.Set("money", 2);

        Patience.Until(() => log.Errors.Any());
        Assert.Equal(SavingProblem.Refused, store.Problem);
        Assert.Equal(old, File.ReadAllText(Path));
        Assert.Contains("can't be saved", Assert.Single(log.Errors));
        // Nothing is set in between, so the store has to try again by itself.
        Patience.Until(() => store.Problem == SavingProblem.None);
        using var read = new PreferencesStore(Copied());
        Assert.Equal(2, read.Get("money", 0));
    }

    /// <summary>Whoever opens the file itself waits until nobody writes to it.</summary>
    string Copied()
    {
        var copy = Path + ".copy";
        // Saved is called over and over while a test waits, so the copy of the last call has to
        // give way.
        File.Copy(Path, copy, overwrite: true);
        return copy;
    }
}
