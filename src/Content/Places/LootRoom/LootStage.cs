/*
 * Puts together the part of the vault that runs the show. Build first makes the row of boxes and
 * the drop lines, then wires the managers to what it finds in them: the shop manager gets the
 * boxes and the opening manager, which in turn gets the spawner and the spawn places. Both
 * managers share one provider of camera settings, whose asset is made here as well.
 */
using Content.Shops;

namespace Content.Places.LootRoom;

/// <summary>The boxes, the places for what is in them, and those who lead the show.</summary>
static class LootStage
{
    public static SceneObject Build()
    {
        var (boxes, drops) = (BoxRow.Build(), DropLines.Build());
        // Each manager gets a transform of its own, so the view over the boxes and the view over
        // the things can be set apart.
        var (overBoxes, overThings) = (Looking("Camera over the boxes", 7), Looking("Camera over the things", 12));
        var ratio = new RatioCameraSettingsProvider { settings = Resources.Load<RatioCameraSettingsProviderSettings>("Loot/Cameras")! };
        // The carrier must have a LootItemSupport; the null check is silenced here, so a missing
        // one would not be noticed at this point.
        var spawner = new LootSpawnerBase { supportTemplate = Resources.Load<SceneObject>("Loot/Carrier")!.Find<LootItemSupport>()! };
        var opening = new OpenBoxManager
        {
            m_RelocateOpenedBoxDelay = 3.2f, beforeSpawnItemDelay = 0.3f, spawnLootItemDelays = [0.9f], collectLootItemDelays = [0.3f],
            lootSpawner = spawner, lootSpawnPositionManager = drops.Find<LootSpawnPositionManager>()!,
            cameraSpawningPositionByRation = overThings.Transform, ratioCameraSettingsProvider = ratio,
        };
        // The spawner, the ratio provider and the opening manager are referred to above and must
        // also be listed here to become part of the scene.
        return new("Loot stage")
        {
            Components =
            {
                new LootGameManager(), new CollectServices(), new AudioSource(), Trade.Sounds(), ratio, spawner,
                new LootSceneCameraAdjust(), opening,
                Catalogues.Loot.FirstBoxes(secondsAfterArrival: 0),
                new LootShopManager
                {
                    startDelay = 0.4f, openBoxManager = opening, lootBoxes = [.. boxes.FindAllBelow<LootBox>()],
                    cameraPositionByRatio = overBoxes.Transform, ratioCameraSettingsProvider = ratio,
                },
            },
            Children = { boxes, drops, overBoxes, overThings },
        };
    }

    /// <summary>
    /// Build loads the settings by this same path, so the two strings must change together. One
    /// entry is made for each value of Ratio.
    /// </summary>
    [Asset("Loot/Cameras")]
    static RatioCameraSettingsProviderSettings Cameras() => new()
    {
        spawningCameraPositionSettings = [.. Enum.GetValues<Ratio>().Select(For)],
    };

    /// <summary>The same for all: on narrow screens the camera itself sees as much from left to right.</summary>
    static RatioSpawningCameraSettings For(Ratio ratio) => new()
    {
        ratio = ratio,
        cameraPositionByLootBoxCount = [new() { lootCount = 4, cameraPosition = new(0, 2.3f, -6.6f) }],
        cameraPositionByLootCount =
        [
            new() { lootCount = 3, cameraPosition = new(0, 2.3f, 1.2f) },
            new() { lootCount = 5, cameraPosition = new(0, 2.5f, 0.9f) },
        ],
    };

    /// <summary>
    /// Starts at the same place that For gives for four boxes; change both together.
    /// </summary>
    static SceneObject Looking(string name, float down) =>
        new(name) { Transform = { LocalPosition = new(0, 2.3f, -6.6f), LocalEulerAngles = new(down, 0, 0) } };
}
