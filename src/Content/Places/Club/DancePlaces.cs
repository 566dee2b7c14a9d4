using static Content.Places.Club.ClubPlan;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Where the hero dances, and from where he is filmed. He looks at the door.</summary>
static class DancePlaces
{
    public const float Yaw = 180;

    /// <summary>Metres above his feet at which all cameras look.</summary>
    public const float Look = 1.18f;

    /// <summary>Metres aside of him, above the floor, and before him: left and right, high and low, near and far.</summary>
    public static SceneObject[] CameraPoints() =>
        Array.ConvertAll<(float, float, float), SceneObject>(
            [(0, 1.5f, 3.2f), (-1.9f, 0.7f, 2.4f), (1.9f, 0.9f, 2.4f), (0.6f, 2.9f, 3), (-2.2f, 2, -1.2f), (1.6f, 1.6f, -2.2f)],
            static place => Facing(new("Camera point"), new(place.Item1, place.Item2, place.Item3), aside: 0));

    /// <summary>From here one sees him beside the list of songs.</summary>
    public static SceneObject Overview(SceneObject eye) => Facing(eye, new(0.4f, 1.7f, 4.2f), aside: 1.1f);

    static SceneObject Facing(SceneObject eye, Vector3 place, float aside)
    {
        var turn = Maths.Euler(0, Yaw);
        var position = FloorMiddle + Vector3.Transform(place, turn);
        var goal = FloorMiddle + Vector3.Transform(new(aside, Look, 0), turn);
        eye.Transform.SetLocalPose(position, Maths.LookRotation(goal - position));
        return eye;
    }
}
