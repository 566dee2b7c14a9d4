using App;
using Content.City.Plan;

namespace Views.Life;

/// <summary>A corner of the avenue: who passes in half a minute.</summary>
public sealed class StreetView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(35), Watch(645, 2.4f, 676, yaw: 50, pitch: 4), Picture("first"), Wait(10), Picture("second"), Wait(10), Picture("third"),
        Watch(652, 14, 660, yaw: 20, pitch: 28), Picture("above"),
    ];

    /// <summary>The player's own eye rests meanwhile: he stays where he is.</summary>
    static Step Watch(float x, float y, float z, float yaw, float pitch) => stage =>
    {
        Eye().SetPose(new(x, y, z), Maths.Euler(pitch, yaw));
        stage.Play(0.1f);
    };

    static Transform Eye()
    {
        var eye = World.FindByName("Viewer").OrNull();
        if (!eye.Exists())
        {
            Camera.Main.OrNull()?.Object.Active = false;
            eye = World.Place(new SceneObject("Viewer") { Tag = Tags.MainCamera, Components = { new Camera { farClip = CityPlan.Sight } } });
            foreach (var screen in World.FindAll<Canvas>())
                screen.Enabled = false;
        }
        return eye.Transform;
    }
}
