namespace Views.City;

/// <summary>The city from its streets, roofs and sky, with what each picture costs.</summary>
public class CityView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        From("start", 629.5f, 2.6f, 684.5f, yaw: 62, pitch: 3),
        From("avenue", 658, 3.4f, 420, yaw: 4, pitch: -4),
        From("oldtown", 451, 2.4f, 425, yaw: 8, pitch: -4),
        From("coast", 492, 4, 284, yaw: 60, pitch: -4),
        From("villas", 262, 4, 745, yaw: 25, pitch: 2),
        From("harbour", 856, 5, 213, yaw: 72, pitch: 0),
        From("park", 480, 5, 600, yaw: 48, pitch: 4),
        From("roof", 800, 75, 560, yaw: -60, pitch: 14),
        From("bay", 330, 120, 130, yaw: 30, pitch: 16),
        From("sky", 640, 300, 60, yaw: 0, pitch: 26),
    ];

    static Step From(string name, float x, float y, float z, float yaw, float pitch) => stage =>
    {
        var eye = World.FindByName("Viewer").OrNull() ?? World.Place(new SceneObject("Viewer")
        {
            // Above all other cameras.
            Components = { new Camera { farClip = 1500, depth = 100 } },
        });
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        eye.Transform.SetPose(new(x, y, z), Maths.Euler(pitch, yaw));
        stage.Play(0.1f);
        stage.TakePicture(name);
    };
}
