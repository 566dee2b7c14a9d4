/*
 * Takes still pictures of the hero from cameras set around him, first in the street, then on a
 * roof, by day and at dusk. Each Shot places a camera of its own from the hero's pose at that
 * moment, so he must have come to rest before it. Dusk changes the sky and sun for good and
 * therefore comes just before the last shot.
 */
using App;

namespace Views.Player;

/// <summary>The hero as a poster would show him: on a roof above the city, the wind in his scarf.</summary>
public sealed class PosterView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Shot("street", 12, 1.25f, 4.6f, 3),
        Put(new(690, 90, 800), 200), Face(160), Wait(6), Shot("front", 155, 1.35f, 3.4f, 8), Shot("behind", -30, 1.7f, 4, 12),
        Shot("close", 170, 1.45f, 1.9f, 2), Do(Dusk), Shot("dusk", -150, 1.5f, 3.4f, 6),
    ];

    static void Dusk()
    {
        var (sky, sun) = (World.FindAll<Sky>().First(), World.FindAll<Light>().First(light => light.isSun));
        (sky.zenith, sky.horizon, sky.shade, sky.ground) =
            (Color.Hex(0x4A3F9E), Color.Hex(0xFFB483), Color.Hex(0x9C98DC), Color.Hex(0xB58A78));
        (sun.color, sun.intensity) = (Color.Hex(0xFFB068), 1.5f);
        // A pitch of 12 degrees makes the light fall almost level, as from a low sun.
        sun.Transform.Rotation = Maths.Euler(12, 58);
    }

    /// <param name="around">Where the eye stands, in degrees about the hero's heading.</param>
    static Step Shot(string name, float around, float height, float distance, float pitch) => stage =>
    {
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        // The new viewer carries the main camera's tag, so the next Shot finds it here and
        // switches it off in turn.
        Camera.Main!.Object.Active = false;
        var hero = World.FindByTag(Tags.Player)!.Transform;
        // The eye backs away along this heading, so around 0 stands behind him and 180 before his
        // face; with a heading of 160, "front" looks along 315.
        var turn = Maths.Euler(pitch, hero.EulerAngles.Y + around);
        var eye = World.Place(new SceneObject("Viewer") { Tag = Tags.MainCamera, Components = { new Camera { fieldOfView = 45 } } });
        eye.Transform.SetPose(hero.Position + Vector3.UnitY * height - Vector3.Transform(Vector3.UnitZ, turn) * distance, turn);
        stage.Play(0.2f);
        stage.TakePicture(name);
    };
}
