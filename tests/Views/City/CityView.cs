namespace Views.City;

/// <summary>The city from its streets, roofs and sky, with what each picture costs.</summary>
public class CityView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        From("start", 634, 2.2f, 687, yaw: 70, pitch: -6),
        From("avenue", 662, 2.2f, 440, yaw: 0, pitch: -3),
        From("oldtown", 362, 2.2f, 425, yaw: 25, pitch: -2),
        From("coast", 470, 2.6f, 293, yaw: 75, pitch: -2),
        From("villas", 262, 3, 790, yaw: 20, pitch: 0),
        From("harbour", 830, 3, 280, yaw: 100, pitch: -6),
        From("park", 470, 2.2f, 610, yaw: 55, pitch: -4),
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
