/*
 * Builds a store, a yard gate, a gate house and an aeroplane hangar. The roofs of the halls come
 * from one curve: Curve gives the outline, Arch the thin shell one sees, Roof the solid one bumps
 * into, and Gable the wall that closes an end, so a hall has to pass the same width, foot and rise
 * to each. Store combines its mesh anew in every call, as the paint differs; the others use meshes
 * made once. The hangar has a collider for each wall, because a single convex one would fill the
 * hall.
 */
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>Large plain halls. Their gates look towards -z.</summary>
static class Sheds
{
    /// <summary>Closed, 16 metres wide and 20 deep.</summary>
    public static SceneObject Store(string board, Color paint) => Scenery("Store", Shapes.Combine(
            Arch(16, 20, 5, 2.6f, 0).Tinted(Palette.Steel), Box(paint, 15.6f, 5, 19.6f),
            Box(Palette.Slate, 6, 4, 0.2f, 0, 0, -9.9f),
            Box(Palette.Iron, 6, 0.08f, 0.24f).Row(6, 0, 0.65f).Moved(0, 0.4f, -9.9f),
            Box(Palette.Haze.Darker(0.3f), 2, 1.2f, 0.15f, -5.6f, 1.6f, -9.85f),
            Box(Palette.Haze.Darker(0.3f), 2, 1.2f, 0.15f, 5.6f, 1.6f, -9.85f),
            Box(Palette.Haze.Darker(0.3f), 0.15f, 1.2f, 3).Row(4, 0, 0, 4.6f).Moved(-7.85f, 2.2f, -7),
            Box(Palette.Haze.Darker(0.3f), 0.15f, 1.2f, 3).Row(4, 0, 0, 4.6f).Moved(7.85f, 2.2f, -7)))
        .Showing(board, 1.3f, 0, 4.6f, -10.06f)
        .With(new BoxCollider { center = new(0, 2.5f, 0), size = new(16, 5, 20) })
        .With(new MeshCollider { mesh = Roof(16, 20, 5, 2.6f), convex = true }).Climbable();

    /// <summary>A way in for lorries, 14 metres wide, with a raised barrier.</summary>
    public static SceneObject YardGate(string board) => Scenery("Yard gate", gate)
        .Showing(board, 1.5f, 0, 5.65f, -0.25f).Showing(board, 1.5f, 0, 5.65f, 0.25f, 180)
        .With(FirmPost.Solid(6, -7.4f)).With(FirmPost.Solid(6, 7.4f));

    /// <summary>For whoever weighs and pays.</summary>
    [Template("City/Props/GateHouse")]
    public static SceneObject GateHouse() => Solid("Gate house", gateHouse, new(3, 2.9f, 2.6f));

    /// <summary>Open in front, 26 metres wide and 22 deep: an aeroplane fits in.</summary>
    [Template("City/Props/Hangar")]
    public static SceneObject Hangar() => Scenery("Hangar", hangar).Showing("AIRFIELD", 1.8f, 0, 9.2f, -11.35f)
        .With(new BoxCollider { center = new(-12.8f, 3.5f, 0), size = new(0.4f, 7, 22) })
        .With(new BoxCollider { center = new(12.8f, 3.5f, 0), size = new(0.4f, 7, 22) })
        .With(new BoxCollider { center = new(0, 4, 10.8f), size = new(26, 8, 0.4f) })
        .With(new BoxCollider { center = new(-10.5f, 3.4f, -11.1f), size = new(4.4f, 6.8f, 0.45f) })
        .With(new BoxCollider { center = new(10.5f, 3.4f, -11.1f), size = new(4.4f, 6.8f, 0.45f) })
        .With(new MeshCollider { mesh = Roof(26, 22, 7, 4), convex = true }).Climbable();

    /// <summary>Metres that a roof stands out on each side.</summary>
    const float Eaves = 0.4f;

    /// <summary>
    /// The posts stand at ±7.4, where YardGate puts their colliders. The barrier rises from (6.2,
    /// 1) to (5, 6.2), and the red pieces lie on that same line, from a quarter to a half and from
    /// three quarters to the end; they are 0.02 thicker, or the white would hide them.
    /// </summary>
    static readonly Mesh gate = Shapes.Combine(
        FirmPost.Look(5.8f).Row(2, 14.8f).Moved(-7.4f, 0, 0), Box(Palette.Slate, 15.5f, 0.35f, 0.35f, 0, 5.4f),
        Box(Palette.Slate, 6.3f, 1.6f, 0.4f, 0, 5.6f),
        Box(Palette.Iron, 0.4f, 1.1f, 0.4f, 6.2f, 0, 1), Beam(Palette.Chalk, new(6.2f, 1, 1), new(5, 6.2f, 1), 0.14f),
        Beam(Palette.Red, new(5.9f, 2.3f, 1), new(5.6f, 3.6f, 1), 0.16f),
        Beam(Palette.Red, new(5.3f, 4.9f, 1), new(5, 6.2f, 1), 0.16f));

    /// <summary>
    /// Ring(2) repeats a corner post after half a turn, so (1.43, 1.23) also gives (-1.43, -1.23).
    /// Two such pairs make four corners; Ring(4) would miss them, as the house is not square.
    /// </summary>
    static readonly Mesh gateHouse = Shapes.Combine(
        Box(Palette.Chalk, 3, 1.1f, 2.6f), Box(Palette.Haze.Darker(0.25f), 2.9f, 1.1f, 2.5f, 0, 1.1f),
        Box(Palette.Chalk, 0.15f, 1.1f, 0.15f, 1.43f, 1.1f, 1.23f).Ring(2),
        Box(Palette.Chalk, 0.15f, 1.1f, 0.15f, -1.43f, 1.1f, 1.23f).Ring(2),
        Box(Palette.Yellow.Darker(0.05f), 3.5f, 0.3f, 3.1f, 0, 2.2f), Box(Palette.Slate, 0.9f, 2.1f, 0.1f, 0.8f, 0, -1.28f));

    /// <summary>
    /// Each door has two leaves, one behind the other: from ±12.7 to ±9.3 and from ±11.3 to ±8.3.
    /// Hangar covers both with one box 4.4 wide, which leaves an opening of 16.6 metres. The strips
    /// from HangarSide are 0.46 to 0.48 thick around a wall of 0.4, so they show on both sides and
    /// share no plane.
    /// </summary>
    static readonly Mesh hangar = Shapes.Combine(
        Arch(26, 22, 7, 4, 0.2f).Tinted(Palette.Teal.Darker(0.15f)), Box(Palette.Chalk, 0.4f, 7, 22, -12.8f),
        Box(Palette.Chalk, 0.4f, 7, 22, 12.8f), HangarSide(-12.8f), HangarSide(12.8f),
        Box(Palette.Chalk, 26, 7, 0.4f, 0, 0, 10.8f), Gable(26, 7, 4).Moved(0, 0, 10.8f).Tinted(Palette.Chalk),
        Gable(26, 7, 4).Moved(0, 0, -10.9f).Tinted(Palette.Chalk), Box(Palette.Red, 26.2f, 0.5f, 0.5f, 0, 6.8f, -10.9f),
        Box(Palette.Steel, 3.4f, 6.8f, 0.25f, -11, 0, -11.2f), Box(Palette.Steel, 3.4f, 6.8f, 0.25f, 11, 0, -11.2f),
        Box(Palette.Steel.Darker(0.15f), 3, 6.8f, 0.2f, -9.8f, 0, -11),
        Box(Palette.Steel.Darker(0.15f), 3, 6.8f, 0.2f, 9.8f, 0, -11),
        Box(Palette.LampLight.color, 0.4f, 0.1f, 6).Row(3, 6).Moved(-6, 8.3f, 0));

    /// <summary>Windows under the eaves, and a stripe along the foot.</summary>
    static Mesh HangarSide(float x) => Shapes.Combine(
        Box(Palette.Haze.Darker(0.35f), 0.48f, 1.3f, 3.2f).Row(5, 0, 0, 4.2f).Moved(x, 4.6f, -8.4f),
        Box(Palette.Teal.Darker(0.1f), 0.46f, 1.1f, 22.02f, x), Box(Palette.Yellow, 0.47f, 0.14f, 22.03f, x, 1.1f));

    /// <summary>A shell over a rectangle, seen from above and below.</summary>
    static Mesh Arch(float width, float depth, float foot, float rise, float thickness)
    {
        // Eaves go onto both ends of width and depth here, and Roof adds the same, so that shell
        // and solid cover the same rectangle: 26.8 by 22.8 for the hangar.
        var (line, builder, half) = (Curve(width + Eaves * 2, foot, rise), new MeshBuilder(), depth / 2 + Eaves);
        // Nine points make eight strips, so the loop starts at 1 and looks back.
        for (var i = 1; i < line.Length; i++)
        {
            var (a, b, down) = (line[i - 1], line[i], new Vector3(0, thickness, 0));
            // The second quad names its corners the other way round and lies lower by the
            // thickness, so it is seen from below.
            builder.Quad(new(a, -half), new(a, half), new(b, half), new(b, -half))
                .Quad(new Vector3(b, -half) - down, new Vector3(b, half) - down, new Vector3(a, half) - down,
                    new Vector3(a, -half) - down);
            // Closes the slit between the two shells, at the front only. At thickness 0, as in
            // Store, this face would have no height.
            if (thickness > 0)
                builder.Quad(new Vector3(a, -half) - down, new(a, -half), new(b, -half), new Vector3(b, -half) - down);
        }
        return builder.Build("Arch").Smoothed(25);
    }

    /// <summary>As solid as the arch is wide.</summary>
    static Mesh Roof(float width, float depth, float foot, float rise) =>
        Shapes.Extrusion(Curve(width + Eaves * 2, foot, rise), depth + Eaves * 2);

    /// <summary>
    /// Without eaves, since a gable stands in line with the walls below it.
    /// </summary>
    static Mesh Gable(float width, float foot, float rise) => Shapes.Extrusion(Curve(width, foot, rise), 0.2f);

    /// <summary>
    /// Half a sine wave from left to right. Width 26, foot 7 and rise 4 give (-13, 7) for i = 0,
    /// (-6.5, 9.83) for 2 and (0, 11) for 4. The 4 has to be a float: whole numbers would leave
    /// only -1, 0 and 1. The curve bulges upwards throughout, so Roof suits a convex collider,
    /// whose underside is flat at foot.
    /// </summary>
    static Vector2[] Curve(float width, float foot, float rise) =>
        [.. Enumerable.Range(0, 9).Select(i => new Vector2((i / 4f - 1) * width / 2, foot + rise * MathF.Sin(i * MathF.PI / 8)))];
}
