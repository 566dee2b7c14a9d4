namespace App.Quests;

/// <summary>Room for something big that an objective brings into the city.</summary>
static class FreeSpot
{
    static readonly int obstacles = Layers.Mask(Layers.Enemy, Layers.Impact, Layers.Player, Layers.Climbable, Layers.IgnoreRaycast);

    /// <summary>The place itself, or one nearby, when something stands there.</summary>
    public static Vector3 Near(Transform place)
    {
        const float Room = 2.5f;
        return PhysicsUtils.IsValidPosition(place.Position, Room, obstacles) ? place.Position
            : PhysicsUtils.GetValidSpherePosition(place.Position, place.Forward, Room, startDistance: 1, maxDistance: 10, scanAngle: 15,
                obstacles);
    }

    /// <summary>A few steps before somebody who has come out of a door.</summary>
    public static Vector3 Before(Transform hero)
    {
        const float Room = 2.5f;
        return PhysicsUtils.GetValidSpherePosition(
            hero.Position, hero.Forward, Room, startDistance: Room * 2, maxDistance: 20, scanAngle: 15, obstacles);
    }

    public static Vector3 Around(Transform hero)
    {
        const float Room = 6;
        return PhysicsUtils.GetValidSpherePosition(
            hero.Position, hero.Forward, Room, startDistance: Room + 0.5f, maxDistance: 30, scanAngle: 30, obstacles);
    }
}
