namespace App.Quests;

/// <summary>Room for something big that comes into the city.</summary>
static class FreeSpot
{
    static readonly int obstacles = Layers.Mask(Layers.Enemy, Layers.Impact, Layers.Player, Layers.Climbable, Layers.IgnoreRaycast);

    /// <summary>Trees and lamps as well.</summary>
    static readonly int obstaclesOfStreets = obstacles | Layers.Mask(Layers.Default);

    /// <summary>The place itself, or one nearby, when something stands there.</summary>
    public static Vector3 Near(Transform place)
    {
        const float Room = 2.5f;
        return PhysicsUtils.IsValidPosition(place.Position, Room, obstaclesOfStreets) ? place.Position
            : Search(place, Room, nearest: 1, farthest: 10, angle: 15);
    }

    /// <summary>A few steps before somebody who has come out of a door.</summary>
    public static Vector3 Before(Transform hero)
    {
        const float Room = 2.5f;
        return Search(hero, Room, Room * 2, farthest: 20, angle: 15);
    }

    public static Vector3 Around(Transform hero)
    {
        const float Room = 6;
        return Search(hero, Room, Room + 0.5f, farthest: 30, angle: 30);
    }

    /// <summary>Straight ahead, if there is room. All in metres; where streets are too full, it may touch a tree.</summary>
    public static Vector3 Search(Transform from, float room, float nearest, float farthest, float angle, float step = 1)
    {
        var place = Search(obstaclesOfStreets);
        return place != from.Position ? place : Search(obstacles);

        Vector3 Search(int layers) =>
            PhysicsUtils.GetValidSpherePosition(from.Position, from.Forward, room, nearest, farthest, angle, layers, step);
    }
}
