/*
 * Builds the piano from one outline, extruded at three thicknesses for the case, the raised lid
 * and the gilded plate, with keys, legs and bench added as boxes and posts. Polished and gilded
 * parts become one mesh each. One box collider stands in for the whole shape.
 */
using static Content.Things.Crafting;

namespace Content.Places.Casino.Rooms;

/// <summary>A white grand piano. Whoever plays it sits at -z and looks along z.</summary>
static class GrandPiano
{
    /// <summary>
    /// Seen from above: x runs along the keys and y away from the player. The long straight side is
    /// at -x, the curved one at +x.
    /// </summary>
    static readonly Vector2[] outline =
        [new(-0.75f, 0), new(-0.75f, 1.9f), new(-0.55f, 2.15f), new(-0.2f, 2.1f), new(0.05f, 1.6f), new(0.4f, 1.15f),
            new(0.75f, 0.9f), new(0.75f, 0)];

    /// <summary>
    /// The lid's roll, its offset and the prop belong together. At the prop's upper end, x 0.35,
    /// the lid is at 1.47 + 0.22 * tan 32°, about 1.61, and the prop ends at 1.62.
    /// </summary>
    public static SceneObject Build() => new("Piano")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(
                Lid(0.3f).Moved(0, 0.85f, 0).Tinted(Decor.Ivory),
                Lid(0.03f).Turned(roll: 32).Moved(0.13f, 1.47f, 0).Tinted(Decor.Ivory),
                Box(Decor.Ivory, 1.5f, 0.16f, 0.3f, 0, 0.62f, -0.14f), Box(Palette.Chalk, 1.32f, 0.02f, 0.16f, 0, 0.78f, -0.18f),
                Box(Palette.Ink, 0.02f, 0.025f, 0.09f, -0.6f, 0.785f, -0.14f).Row(25, 0.05f),
                Box(Palette.Ink, 1.1f, 0.34f, 0.03f, 0, 1, 0.2f),
                Post(Decor.Ivory, 0.05f, 0.72f, -0.62f, 0, 0.15f), Post(Decor.Ivory, 0.05f, 0.72f, 0.62f, 0, 0.15f),
                Post(Decor.Ivory, 0.05f, 0.72f, -0.4f, 0, 1.9f),
                Box(Palette.Ink, 0.75f, 0.1f, 0.38f, 0, 0.4f, -0.75f), Box(Decor.Ivory, 0.65f, 0.4f, 0.06f, 0, 0, -0.75f))),
            Decor.Gilded(Shapes.Combine(Lid(0.02f).Scaled(0.94f, 1, 0.94f).Moved(0, 1.01f, 0.05f),
                Beam(Color.White, new(0.6f, 1, 0.8f), new(0.35f, 1.62f, 0.8f), 0.025f))),
            new BoxCollider { center = new(0, 0.6f, 0.7f), size = new(1.5f, 1.2f, 2.8f) },
        },
    };

    /// <summary>
    /// The pitch lays the upright outline flat, so its y becomes z.
    /// </summary>
    static Mesh Lid(float thickness) => Shapes.Extrusion(outline, thickness).Turned(pitch: 90);
}
