using App.Dancing;
using Content.Bystanders;
using static Content.Places.Club.ClubPlan;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Who is out tonight: a crowd that dances around the middle of the floor, which stays free for the player.</summary>
static class Crowd
{
    /// <summary>Places are seen from the middle of the floor. Calm and wild tell which dances they like.</summary>
    static readonly (string Name, float X, float Z, int Calm, int Wild)[] dancers =
    [
        ("Club/Guests/Ruby", -2.4f, 2.1f, 0, 2), ("Club/Guests/Spark", 2.3f, 2.3f, 0, 3),
        ("Club/Guests/Silver", 0.2f, 3.3f, 0, 2),
        ("Club/Guests/Indigo", -4.1f, 3.6f, 1, 2), ("Club/Guests/Comet", 4.3f, 3.4f, 0, 3), ("People/Man06", -3.6f, 0.1f, 1, 4),
        ("People/Woman02", 3.7f, 0.2f, 0, 2), ("Club/Guests/Gilt", -5, 1.7f, 0, 1), ("People/Woman06", 5.1f, 1.8f, 1, 2),
        ("People/Man04", -4.7f, -2, 0, 2), ("People/Woman03", 4.6f, -1.9f, 1, 3), ("People/Woman04", -2.7f, -2.9f, 0, 1),
    ];

    public static SceneObject Build()
    {
        var crowd = new SceneObject("Dancers");
        foreach (var (name, x, z, calm, wild) in dancers)
        {
            var dancer = Guest(name).With(new BackgroundDancer()).With(new Taste { calm = calm, wild = wild }).With(new InTime());
            // Most of them look at the stage, the others at whoever dances in the middle.
            var yaw = z < 1 ? MathF.Atan2(-x, -z + 2) * Maths.RadiansToDegrees : z > 3 ? 180 + x * 8 : x * -16;
            crowd.Children.Add(dancer.At(FloorMiddle.X + x, 0, FloorMiddle.Z + z, yaw));
        }
        return crowd;
    }

    /// <summary>Somebody who prefers to watch.</summary>
    public static SceneObject Sitting(string name) => Guest(name).Busy(Solo.Sitting).With(new Glance());

    /// <summary>Somebody who can dance.</summary>
    public static SceneObject Guest(string name) =>
        Resources.Load<SceneObject>(name)!.Copy().Doing(Resources.Load<AnimatorController>("Animators/Dancer")!).Firm();
}
