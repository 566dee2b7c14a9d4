/*
 * Models the litter of the landfill as ready-made meshes and hands them out at random. The meshes
 * are built once, when the class is initialised, and kept in an array from which Any picks; Sack
 * and Planks can also be called directly and build a new mesh each time. Shapes.Box lies centred
 * on the origin while the plain Box starts at the height it is given, so the two need different
 * offsets to bring a thing's middle to the origin.
 */
using static Content.Things.Crafting;

namespace Content.City.Props.Grounds;

/// <summary>What people bring to the landfill, each about a metre large. The origin is its middle.</summary>
static class Rubbish
{
    /// <summary>
    /// These colours and the tyre must stay above the array, whose initialiser uses them.
    /// </summary>
    static readonly Color rust = Palette.Brick.Darker(0.2f), white = Palette.Chalk.Darker(0.08f);

    static readonly Mesh tyre = Shapes.Pipe(0.42f, 0.22f, 0.24f, 9).Tinted(Palette.Rubber);

    /// <summary>
    /// Things listed twice take two of the 21 places, so tyres and planks turn up more often than
    /// the fridge.
    /// </summary>
    static readonly Mesh[] things =
    [
        Sack(Palette.Ink.Lighter(0.12f)), Sack(Palette.Ink.Lighter(0.12f)), Sack(Palette.Blue.Darker(0.2f)), Sack(white), tyre, tyre,
        Barrel(Palette.Teal.Darker(0.15f)), Barrel(rust), Carton(0.9f), Carton(0.6f), Planks(), Planks(), Fridge(), Washer(),
        Sofa(Palette.Red.Darker(0.2f)), Sofa(Palette.Green.Darker(0.3f)), Mattress(), Television(), Door(Palette.Yellow.Darker(0.1f)),
        Door(Palette.Teal), Pipes(),
    ];

    /// <summary>
    /// Returns a mesh from the array itself, which others may be showing too, so it must not be
    /// altered.
    /// </summary>
    public static Mesh Any(Random random) => random.Pick(things);

    /// <summary>Tied up at its top.</summary>
    public static Mesh Sack(Color color) => Shapes.Combine(
        Shapes.Lathe([new(0.06f, 0.36f), new(0.26f, 0.22f), new(0.4f, -0.04f), new(0.3f, -0.3f)], 8, sharpest: 80).Tinted(color),
        Shapes.Cone(0.2f, 0.22f, 5).Turned(pitch: 180).Moved(0, 0.46f, 0).Tinted(color.Lighter(0.12f)),
        Post(Palette.Yellow, 0.08f, 0.05f, 0, 0.34f, sides: 5));

    /// <summary>
    /// The upper plank lies at 0.08, just clear of the lower one's thickness of 0.07.
    /// </summary>
    public static Mesh Planks() => Shapes.Combine(
        Box(Palette.Wood, 1.9f, 0.07f, 0.2f), Box(Palette.Wood.Darker(0.15f), 1.6f, 0.07f, 0.2f).Turned(yaw: 25).Moved(0, 0.08f, 0.1f));

    /// <summary>
    /// The darker band is 0.025 wider in radius, so it stands out around the middle.
    /// </summary>
    static Mesh Barrel(Color color) => Shapes.Combine(
        Shapes.Cylinder(0.32f, 0.95f, 8).Tinted(color), Shapes.Cylinder(0.345f, 0.07f, 8).Tinted(color.Darker(0.2f)));

    /// <summary>Open, its flaps hanging out.</summary>
    static Mesh Carton(float size)
    {
        // The box is really closed: a dark sheet on its top passes for the inside. Scaling comes
        // last and keeps the proportions, so 0.6 gives a carton of 0.6 by 0.42 by 0.48.
        var color = Palette.Terracotta.Lighter(0.25f);
        return Shapes.Combine(
            Shapes.Box(1, 0.7f, 0.8f).Tinted(color), Shapes.Box(0.9f, 0.02f, 0.7f).Moved(0, 0.35f, 0).Tinted(color.Darker(0.45f)),
            Shapes.Box(0.4f, 0.03f, 0.78f).Turned(roll: -30).Moved(0.66f, 0.25f, 0).Tinted(color.Lighter(0.1f)),
            Shapes.Box(0.4f, 0.03f, 0.78f).Turned(roll: 40).Moved(-0.62f, 0.22f, 0).Tinted(color.Lighter(0.1f))).Scaled(size);
    }

    /// <summary>
    /// The slate strip is slightly larger than the body and shows as a seam all round. The front is
    /// towards -z, where the handle is.
    /// </summary>
    static Mesh Fridge() => Shapes.Combine(
        Shapes.Box(0.7f, 1.6f, 0.65f).Tinted(white), Shapes.Box(0.71f, 0.03f, 0.66f).Moved(0, 0.3f, 0).Tinted(Palette.Slate),
        Shapes.Box(0.05f, 0.4f, 0.05f).Moved(0.27f, 0, -0.35f).Tinted(Palette.Slate));

    /// <summary>
    /// The round door is tipped upright and sits half sunk in the front face at z -0.35.
    /// </summary>
    static Mesh Washer() => Shapes.Combine(
        Shapes.Box(0.75f, 0.9f, 0.7f).Tinted(white), Shapes.Cylinder(0.25f, 0.06f, 9).Turned(pitch: 90).Moved(0, -0.03f, -0.35f)
            .Tinted(Palette.Slate), Shapes.Box(0.75f, 0.1f, 0.02f).Moved(0, 0.36f, -0.36f).Tinted(Palette.Haze.Darker(0.2f)));

    /// <summary>
    /// The seat starts at -0.35 and the back ends at 0.5, which keeps the origin near the middle.
    /// </summary>
    static Mesh Sofa(Color cloth) => Shapes.Combine(
        Box(cloth, 1.7f, 0.4f, 0.8f, 0, -0.35f), Box(cloth.Darker(0.1f), 1.7f, 0.5f, 0.22f, 0, 0, 0.3f),
        Box(cloth.Darker(0.15f), 0.2f, 0.3f, 0.8f, -0.78f), Box(cloth.Darker(0.15f), 0.2f, 0.3f, 0.8f, 0.78f));

    /// <summary>
    /// The stripes are 0.005 thicker and deeper than the mattress, so they show on its faces
    /// instead of flickering with them.
    /// </summary>
    static Mesh Mattress() => Shapes.Combine(
        Shapes.Box(1.8f, 0.2f, 0.9f).Tinted(white), Shapes.Box(0.16f, 0.205f, 0.905f).Row(4, 0.45f).Moved(-0.68f, 0, 0)
            .Tinted(Palette.Blue.Lighter(0.25f)));

    /// <summary>
    /// The screen lies just in front of the case, off centre. Both aerials start inside the case,
    /// whose top is at 0.35, so no gap shows.
    /// </summary>
    static Mesh Television() => Shapes.Combine(
        Shapes.Box(0.9f, 0.7f, 0.5f).Tinted(Palette.DarkWood), Shapes.Box(0.6f, 0.5f, 0.02f).Moved(-0.1f, 0, -0.26f).Tinted(Palette.Ink),
        Beam(Palette.Steel, new(0, 0.3f, 0), new(0.4f, 0.85f, 0), 0.025f),
        Beam(Palette.Steel, new(0, 0.3f, 0), new(-0.35f, 0.8f, 0), 0.025f));

    /// <summary>Of a car.</summary>
    static Mesh Door(Color paint) => Shapes.Combine(
        Shapes.Extrusion([new(-0.5f, -0.4f), new(-0.5f, 0.1f), new(0.5f, 0.1f), new(0.42f, -0.4f)], 0.09f).Tinted(paint),
        Beam(paint.Darker(0.2f), new(-0.46f, 0.1f, 0), new(-0.1f, 0.5f, 0), 0.07f),
        Beam(paint.Darker(0.2f), new(-0.1f, 0.5f, 0), new(0.46f, 0.46f, 0), 0.07f),
        Beam(paint.Darker(0.2f), new(0.46f, 0.46f, 0), new(0.46f, 0.1f, 0), 0.07f));

    /// <summary>
    /// The ends differ in height and depth, so the pipes lie crossed like a dropped heap.
    /// </summary>
    static Mesh Pipes() => Shapes.Combine(
        Beam(rust, new(-1, 0, 0), new(1, 0, 0.1f), 0.11f), Beam(Palette.Steel, new(-0.8f, 0.12f, 0.3f), new(0.9f, 0.1f, -0.1f), 0.1f),
        Beam(rust.Lighter(0.1f), new(-0.7f, 0, -0.25f), new(0.6f, 0.2f, 0), 0.08f));
}
