using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>Looks back at whoever has come through the finish, with the word for it over the car.</summary>
static class FinishShot
{
    /// <summary>As long as somebody needs to roll out and to get out of the car.</summary>
    const float Seconds = 5;

    public static SceneObject Build()
    {
        var (from, to) = (new SceneObject("From").At(-5, 1.2f, 32), new SceneObject("To").At(-4.2f, 2.2f, 25));
        var word = GateSign.Build(GateSign.Finish, isStatic: false).Sized(1.2f).At(0, 5, 13, yaw: 180);
        word.Components.Add(new Unrolling());
        word.Active = false;
        var shot = new CameraSimpleLerp { pointA = from.Transform, pointB = to.Transform, Duration = Seconds, PlayOnEnable = false };
        return new("Finish shot")
        {
            Components = { shot, new Finish { cameraAnimation = shot, finish3DText = word } }, Children = { from, to, word },
        };
    }
}
