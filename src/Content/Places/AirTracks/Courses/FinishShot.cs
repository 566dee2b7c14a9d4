using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>Looks back at whoever has come through the finish, and at the word for it on the back of the gate.</summary>
static class FinishShot
{
    /// <summary>As long as somebody needs to roll out and to get out of the car.</summary>
    const float Seconds = 5;

    /// <param name="signHeight">Of the upper edge of the gate's own sign, which one reads from before it.</param>
    public static SceneObject Build(float signHeight)
    {
        var (from, to) = (new SceneObject("From").At(-5, 1.2f, 32), new SceneObject("To").At(-4.2f, 2.2f, 25));
        var word = GateSign.Build(GateSign.Finish, isStatic: false).Sized(1.2f).At(0, signHeight + 0.2f, 0.75f, yaw: 180);
        word.Components.Add(new Unrolling());
        word.Active = false;
        var shot = new CameraSimpleLerp { pointA = from.Transform, pointB = to.Transform, Duration = Seconds, PlayOnEnable = false };
        return new("Finish shot")
        {
            Components = { shot, new Finish { cameraAnimation = shot, finish3DText = word } }, Children = { from, to, word },
        };
    }
}
