/*
 * Times how long a save holds up a frame when the player's record is large. PlayerSave points
 * Preferences at a temporary file, places the settings and lets Stock fill the record, then calls
 * LongestSave ten times on that same player. Each call returns its slowest save, and the least of
 * the ten is the result, so a hitch must recur in every round to count.
 */
using System.Diagnostics;
using Content.Boot;

namespace Benchmarks;

static class PlayerSaveMilliseconds
{
    /// <summary>A whole save, as after every pickup, of a player who owns everything there is.</summary>
    [Benchmark("player_save_milliseconds")]
    static double PlayerSave()
    {
        // The process id keeps two runs at once from writing to the same file.
        var file = Path.Combine(Path.GetTempPath(), $"player-save-{Environment.ProcessId}.json");
        Preferences.Open(file);
        GameConfigProvider.Instance.Initialize(Editions.Shipped);
        var dogs = new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] };
        World.Place(new SceneObject { Components = { dogs } });

        var player = new PlayerSaveEntity("SaveRoot", "playerSave", GameConfigProvider.Instance.GameConfig);
        Stock(player);
        var best = double.MaxValue;
        for (var round = 0; round < 10; round++)
            best = Math.Min(best, LongestSave(player));
        Preferences.Open(file);
        File.Delete(file);
        return best;
    }

    /// <summary>Half a second of play with a pickup in every frame: long enough for the file to be written in between.</summary>
    static double LongestSave(PlayerSaveEntity player)
    {
        var longest = 0d;
        for (var frame = 0; frame < 32; frame++)
        {
            // Score and ammunition change before each save, so that no save finds the record as
            // the last one left it.
            player.score++;
            foreach (var gun in player.guns)
                gun.SaveEntity.ammo++;
            var start = Stopwatch.GetTimestamp();
            player.Save();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            // The pause of a frame's length lies outside the timed span; 32 of them make about 512
            // ms.
            Thread.Sleep(16);
        }
        return longest;
    }

    static void Stock(PlayerSaveEntity player)
    {
        for (var i = 0; i < 200; i++)
        {
            player.buyedClothes.Add($"clothing item {i}");
            player.finishedQuests.Add($"quest {i}");
        }
        foreach (var garage in player.garages)
            garage.Vehicles.AddRange(Enumerable.Repeat("sportsCar", 10));
        foreach (var house in player.houses)
            house.Furniture.AddRange(Enumerable.Range(0, 30).Select(i => $"couch;point {i}"));
        for (var i = 0; i < 50; i++)
        {
            player.lootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes.Add(new() { lootBoxID = "common" });
            player.stockExchangeTransactionsSaveEntity.Record.transactions.Add(new() { quantity = 5 });
        }
    }
}
