/*
 * Takes pictures of the city from a list of fixed poses, through a camera of its own. The first
 * From has TakeOver make that camera, and later ones find it again in the world, so the class
 * itself keeps no state.
 */
using App;
using Content.City.Plan;

namespace Views.City;

/// <summary>The city from its streets, roofs and sky, with what each picture costs.</summary>
public class CityView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        From("start", 629.8f, 2.5f, 685.6f, yaw: 84, pitch: 0),
        From("avenue", 658, 3.4f, 420, yaw: 4, pitch: -4),
        From("oldtown", 270, 30, 400, yaw: 70, pitch: 12),
        From("coast", 492, 4, 284, yaw: 60, pitch: -4),
        From("villas", 309, 8, 777, yaw: 58, pitch: 6),
        From("harbour", 856, 5, 213, yaw: 72, pitch: 0),
        From("park", 572, 2.6f, 742, yaw: 125, pitch: -4),
        From("roof", 690, 70, 800, yaw: 170, pitch: 10),
        From("bay", 330, 120, 130, yaw: 30, pitch: 16),
        From("landfill", 1062, 6, 672, yaw: 50, pitch: 8), From("scrap", 1085, 2.6f, 674, yaw: 212, pitch: 10),
        From("pressed", 1085, 2.6f, 700, yaw: -30, pitch: 8),
        From("pier", 700, 8, 170, yaw: -20, pitch: -4),
        From("airfield", 640, 7, 1012, yaw: -62, pitch: 6), From("runway", 681, 2.2f, 1039, yaw: 40, pitch: 2),
        From("airfield-gate", 735, 2.6f, 966, yaw: -4, pitch: -4), From("hangar", 414, 2.8f, 980, yaw: 190, pitch: -4),
    ];

    static Step From(string name, float x, float y, float z, float yaw, float pitch) => stage =>
    {
        // The name must match the one given in TakeOver, or each picture would place another
        // camera.
        var eye = World.FindByName("Viewer").OrNull() ?? TakeOver();
        // Repeated for each picture, so that a canvas which appeared since the last one is hidden
        // too.
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        eye.Transform.SetPose(new(x, y, z), Maths.Euler(pitch, yaw));
        // The new pose needs a moment of play before it shows in a picture.
        stage.Play(0.1f);
        stage.TakePicture(name);
    };

    /// <summary>Shadows follow the main camera, so the player's own has to rest.</summary>
    static SceneObject TakeOver()
    {
        // Switched off before the new camera comes with the same tag; without a main camera this
        // does nothing.
        Camera.Main.OrNull()?.Object.Active = false;
        return World.Place(new SceneObject("Viewer") { Tag = Tags.MainCamera,
            Components = { new Camera { farClip = CityPlan.Sight } } });
    }
}
