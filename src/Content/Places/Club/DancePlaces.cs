using static Content.Places.Club.ClubPlan;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Marks for whoever dances for points: where he stands and from where he is filmed.</summary>
static class DancePlaces
{
    public static SceneObject Build()
    {
        var middle = new SceneObject("Dancer's place").At(FloorMiddle, yaw: 180);
        // Seen from the dancer, who looks at the door; his left and right, near and far, high and low.
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)
            [(0, 1.5f, 3.2f), (-1.9f, 0.7f, 2.4f), (1.9f, 0.9f, 2.4f), (0.6f, 2.9f, 3), (-2.2f, 2, -1.2f), (1.6f, 1.6f, -2.2f)])
        {
            var point = new SceneObject("Camera point") { Transform = { LocalPosition = new(x, y, z) } };
            point.Transform.LocalRotation = Maths.LookRotation(new Vector3(0, 1.18f, 0) - point.Transform.LocalPosition);
            middle.Children.Add(point);
        }
        return middle;
    }
}
