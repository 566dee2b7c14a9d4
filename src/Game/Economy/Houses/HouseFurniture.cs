/*
 * Spawns the furniture of one house and takes it away again. Spawn finds the catalogue entry and
 * the prefab, places the item under a shared container, moves the hero out of its way and sets up
 * its interactive part. DespawnItems undoes all of it when the hero leaves. The lists of items and
 * of interactive parts must match what stands in the scene, as clearing up relies on them alone.
 */
namespace App.Houses;

/// <summary>What stands in a house while the hero is at home.</summary>
sealed class HouseFurniture(House house)
{
    const string ContainerName = "Items", CameraPositionName = "CameraPosition";

    readonly List<SceneObject> items = new(16);
    readonly List<FurnitureInteractiveObject> interactives = new(8);
    /// <summary>
    /// Filled anew by each physics query, to spare a list for every step.
    /// </summary>
    readonly List<Collider> touched = new(8);
    SceneObject? itemsContainer;

    /// <summary>None when there is nothing to do with it.</summary>
    public FurnitureInteractiveObject? Spawn(FurnitureSpawnPoint point)
    {
        if (SettingsManager.FurnitureSettings[point.itemID] is not { } settings)
        {
            Log.Error($"Missing Settings for {point.itemID}");
            return null;
        }
        if ((ServiceLocator.Get<PrefabsManager>().OrNull()?.GetFurniture(point.itemID)).OrNull() is not { } template)
        {
            Log.Error($"Missing Prefab for {point.itemID}");
            return null;
        }
        var item = template.Instantiate(point.Transform.Position, point.Transform.Rotation, Container());
        items.Add(item);
        MakeRoomFor(item);
        return SetUp(item.FindBelow<FurnitureInteractiveObject>(), settings, point);
    }

    public void DespawnItems()
    {
        // The interactive parts are shut down while their objects still exist; a rest place, for
        // one, has to let the hero get up first.
        foreach (var interactive in interactives)
            interactive.OrNull()?.Deinitialize();
        interactives.Clear();
        for (var i = items.Count - 1; i >= 0; i--)
            items[i].DestroyNow();
        items.Clear();
    }

    /// <summary>Whoever stands in its place would be pushed through the wall behind it: he steps before it.</summary>
    void MakeRoomFor(SceneObject item)
    {
        const float girth = 0.35f, height = 1.7f, step = 0.2f, farthest = 4;
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero)
            return;
        // Moves him 0.2 m at a time along the item's forward direction until he no longer touches
        // it, and gives up after about 4 m.
        for (var way = 0f; way < farthest && IsTouched(); way += step)
            hero.Position += item.Transform.Forward * step;

        bool IsTouched()
        {
            // These are the centres of the capsule's end spheres, at 0.35 m and 1.35 m. With the
            // radius added, it reaches from 0 to 1.7 m above his position.
            var (feet, head) = (hero.Position + Vector3.UnitY * girth, hero.Position + Vector3.UnitY * (height - girth));
            PhysicsQuery.OverlapCapsule(feet, head, girth, touched, triggers: Triggers.Ignore);
            // Only parts of the new item count, so walls and other furniture don't make him step.
            return touched.Exists(part => part.Object.IsBelow(item));
        }
    }

    FurnitureInteractiveObject? SetUp(FurnitureInteractiveObject? interactive, FurnitureSettingsItem settings, FurnitureSpawnPoint point)
    {
        if (!interactive.Exists())
            return null;
        if (point.disableInteraction)
        {
            // Only the interactive part goes; the item itself stays and is despawned with the
            // others.
            interactive.DestroyNow();
            return null;
        }
        interactives.Add(interactive);
        interactive.Initialize(settings, point);
        // These are set after Initialize, so the initialization of the furniture can't rely on
        // them.
        if (interactive is RestPlaceInteractiveObject restPlace)
            (restPlace.SpawnPoint, restPlace.CameraPosition) = (house.playerSpawnPoint, point.Marked(CameraPositionName));
        else if (interactive is WardrobeInteractiveObject wardrobe)
            wardrobe.DressStand = point.FindBelow<DressStand>();
        return interactive;
    }

    /// <summary>
    /// Made at the first spawn and kept when the items go, so that later visits use it again.
    /// </summary>
    SceneObject Container()
    {
        if (itemsContainer.Exists())
            return itemsContainer;
        house.Object.Children.Add(itemsContainer = new(ContainerName));
        itemsContainer.Transform.SetPose(Vector3.Zero, Quaternion.Identity);
        return itemsContainer;
    }
}
