/*
 * Plays the cloud save with a temporary folder in the place of the cloud. Device builds and saves
 * the local progress first, then starts a synchronizer that loads at once, so whatever already
 * lies in the folder meets the local values. The first test saves, waits for the file, loads over
 * changed progress and then begins again with empty preferences as a second device.
 */
using Content.Boot;

namespace Game.Tests.Save;

public sealed class CloudSaveTests : GameTest
{
    readonly string folder = Directory.CreateTempSubdirectory("cloud").FullName;

    /// <summary>
    /// This name hides System.IO.File inside the class, which is why the calls on the latter are
    /// written in full.
    /// </summary>
    string File => Path.Combine(folder, $"{CloudSaveSynchronizer.GetSaveName(Editions.Shipped.title)}.save");

    [Fact]
    public void Progress_goes_into_the_cloud_and_comes_back_to_this_device_and_to_others()
    {
        var (saves, cloud) = Device(cash: 70);
        saves.PlayerSave.finishedQuests.Add("won");
        saves.PlayerSave.Save();
        RunUntil(() => Path.Exists(File));
        Assert.Equal([File], Directory.GetFiles(folder));

        (saves.PlayerSave.score, saves.PlayerSave.finishedQuests) = (10, []);
        saves.PlayerSave.Save();
        cloud.Load();
        // The device's own progress replaces the local 10 instead of being added to it, so neither
        // this load nor the repeated one gives 80 or 140.
        Assert.Equal(70, saves.PlayerSave.score);
        Assert.Contains("won", saves.PlayerSave.finishedQuests);
        cloud.Load();
        Assert.Equal(70, saves.PlayerSave.score);

        ChangeScene();
        Preferences.DeleteAll();
        (saves, cloud) = Device(cash: 5);
        // A device with progress of its own adds the two: 5 here and 70 from the folder make 75.
        Assert.Equal(75, saves.PlayerSave.score);
        Assert.Contains("won", saves.PlayerSave.finishedQuests);
        Assert.Empty(Preferences.KeysWithPrefix("Cloud"));
    }

    [Fact]
    public void A_damaged_file_changes_nothing_and_is_not_written_over()
    {
        System.IO.File.WriteAllText(File, "{ \"Player\": ");
        var (saves, _) = Device(cash: 5);
        // Gives the automatic sync time to write, so that the unchanged text below means
        // something.
        Run(1);

        Assert.Equal(5, saves.PlayerSave.score);
        Assert.Equal("{ \"Player\": ", System.IO.File.ReadAllText(File));
        Assert.Single(Log.Warnings);
    }

    /// <summary>
    /// The slot does not follow from the name of the title, as Valdrun shows, and a number outside
    /// the enum falls back to "Game".
    /// </summary>
    [Theory]
    [InlineData(GameTitle.Unspecified, "Game")]
    [InlineData(GameTitle.Kestrom, "Kestrom")]
    [InlineData(GameTitle.Valdrun, "Tadrel")]
    [InlineData(GameTitle.Altrevon, "Game")]
    [InlineData(GameTitle.Lirrowe, "Lirrowe")]
    [InlineData((GameTitle)19, "Game")]
    public void Each_edition_has_a_slot(GameTitle edition, string slot) => Assert.Equal(slot, CloudSaveSynchronizer.GetSaveName(edition));

    /// <summary>Asks the cloud as soon as it starts.</summary>
    (SaveEntities Saves, CloudSaveSynchronizer Cloud) Device(int cash)
    {
        ServiceLocator.Begin();
        var saves = Place(new SaveEntities());
        saves.PlayerSave.score = cash;
        saves.PlayerSave.Save();
        saves.SettingsSave.Save();
        saves.CloudSynchronizer = new(saves, Editions.Shipped.title, loadDataImmediately: true, autoSync: true, folder);
        return (saves, saves.CloudSynchronizer);
    }

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }
}
