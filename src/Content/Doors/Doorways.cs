using Content.Ui;

namespace Content.Doors;

/// <summary>
/// Marked spots at which the player goes somewhere else: <c>Doorways.Into(SceneType.RouletteMiniGame).At(3, 0, 5, yaw: 90)</c>.
/// They look where he looks when he comes out, away from the door. Keep four metres in front of them free.
/// </summary>
static class Doorways
{
    /// <summary>How near one must stand to go through, in metres.</summary>
    const float Reach = 2;

    /// <summary>Who arrives stands out of reach, so that he is not asked to leave at once.</summary>
    public const float ArrivalDistance = 2.5f;

    /// <summary>The way in, to be placed in the scene around that place.</summary>
    /// <param name="id">Tells several entrances to one place apart.</param>
    public static SceneObject Into(SceneType place, byte id = 0)
    {
        var from = Venues.Of(place).Around;
        var marker = from == SceneType.Game ? "Effects/WayIn" : "Effects/WayOn";
        return Marked(Way(new EnterMiniGameTriggerZone(), from, place, id), marker);
    }

    /// <summary>The way out, to be placed in that place itself.</summary>
    /// <param name="farewell">Number of a text in place of the goal's name; 0 for none.</param>
    public static SceneObject OutOf(SceneType place, int farewell = 0)
    {
        var zone = new ExitMiniGameTriggerZone();
        var way = Way(zone, place, Venues.Of(place).Around);
        if (farewell > 0)
            zone.captionID = farewell;
        return Marked(way, "Effects/WayOut");
    }

    /// <summary>The way in for a button.</summary>
    public static SceneObject UnseenInto(SceneType place)
    {
        var venue = Venues.Of(place);
        return Way(Unseen(venue.IsAnywhere ? new ImmediateEnterTriggerZone() : new EnterMiniGameTriggerZone()),
            venue.Around, place);
    }

    /// <summary>The way out for a button.</summary>
    public static SceneObject UnseenOutOf(SceneType place)
    {
        var venue = Venues.Of(place);
        return Way(Unseen(venue.IsAnywhere ? new PingPongExitTriggerZone() : new ExitMiniGameTriggerZone()),
            place, venue.Around);
    }

    static MiniGameTriggerZoneBase Unseen(MiniGameTriggerZoneBase zone)
    {
        zone.hasPlayerInteraction = false;
        return zone;
    }

    static SceneObject Way(MiniGameTriggerZoneBase zone, SceneType from, SceneType to, byte id = 0)
    {
        // Both ends are spots of one kind, that of the place behind the door.
        var goal = Venues.Of(to);
        var kind = (goal.Around == from ? goal : Venues.Of(from)).Point;
        zone.teleportData = new()
        {
            from = new() { sceneType = from, miniGameSpawnPointType = kind, id = id },
            to = new() { sceneType = to, miniGameSpawnPointType = kind },
            teleportID = id,
        };
        (zone.icon, zone.captionID) = (UiKit.Icon(goal.Icon), goal.Name);
        return new($"Way to {to}") { Components = { zone } };
    }

    static SceneObject Marked(SceneObject doorway, string marker)
    {
        var arrival = new SpawnPoint();
        var zone = doorway.Find<MiniGameTriggerZoneBase>()!;
        zone.interactionDistance = Reach;
        zone.effectPrefab = Resources.Load<SceneObject>(marker)!.Find<GameplayEffect>();
        zone.teleportSpawnPoints = [new() { spawnPoint = arrival }];
        doorway.Children.Add(new SceneObject("Arrival")
        {
            Transform = { LocalPosition = new(0, 0, ArrivalDistance) },
            Components = { arrival },
        });
        return doorway;
    }
}
