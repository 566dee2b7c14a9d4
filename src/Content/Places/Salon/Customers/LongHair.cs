/*
 * Models the long haircuts, each method returning one mesh in the space of the head. They are
 * combined from the hanging shells, single locks, ringlets and puffs in Locks, with ornaments
 * added by hand. PriceList refers to the methods, and Haircut calls each of them once and shares
 * the result between heads. A haircut with a dye is drawn with a white material, so the colours
 * given here are the ones that show; the others get the wearer's colour from their material.
 */
using static Content.Places.Salon.Customers.Locks;
using static Content.Things.Crafting;

namespace Content.Places.Salon.Customers;

/// <summary>Falls on the shoulders, or would if it were let down.</summary>
static class LongHair
{
    /// <summary>
    /// A height in the space of the head, where 0 is the chin and negative is below it. Most
    /// haircuts here derive their ends from it, so changing it lengthens or shortens them together.
    /// </summary>
    const float Shoulders = -0.2f;

    /// <summary>
    /// Where the four ringlets of Tower end; they begin in plain lilac and shade into this.
    /// </summary>
    static readonly Color lilacEnds = Palette.Lilac.Darker(0.15f);

    /// <summary>
    /// Ends at -0.26 at the back. Hanging leaves the sides 0.02 higher, at -0.24.
    /// </summary>
    public static Mesh Curtain() => Hanging(Shoulders - 0.06f);

    /// <summary>Two, with red ribbons.</summary>
    public static Mesh Plaits() => Shapes.Combine(Cap(0.016f), BothSides(Shapes.Combine(
        Lock(new(0.1f, 0.06f, -0.03f), new(0.125f, -0.26f, 0.125f), 0.032f, 0.008f, Color.White, Color.White.Darker(0.1f),
            sag: new(0.02f, 0, 0)),
        Shapes.Cone(0.03f, 0.06f, 6).Turned(roll: 180).Moved(0.125f, -0.32f, 0.13f),
        Shapes.Cylinder(0.027f, 0.025f, 8).Moved(0.125f, -0.275f, 0.13f).Tinted(Palette.Red),
        Shapes.Cylinder(0.036f, 0.025f, 8).Moved(0.102f, 0.05f, -0.025f).Tinted(Palette.Red))));

    /// <summary>Straight out of the sea, with a starfish.</summary>
    public static Mesh Mermaid() => Shapes.Combine(Hanging(Shoulders - 0.08f, 0.03f).Graded(Palette.Violet, Palette.Teal.Lighter(0.1f)),
        Shapes.Cone(0.014f, 0.045f, 4).Standing().Moved(0, 0.006f, 0).Tinted(Palette.Orange).Turned(pitch: 90).Ring(5).Turned(pitch: 90)
            .Turned(yaw: 62, pitch: -12).Moved(0.098f, 0.19f, 0.05f));

    /// <summary>Jumps from the crown and falls on all sides.</summary>
    public static Mesh Fountain()
    {
        // Twelve jets stand 30 degrees apart.
        var jets = new Mesh[12];
        for (var i = 0; i < jets.Length; i++)
        {
            // 0.26 is about 15 degrees, half a step. It puts the first and last jets on either
            // side of the nose instead of one right before it.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / jets.Length + 0.26f);
            var way = new Vector3(sin, 0, cos);
            // Before the face they stay high.
            var (height, reach) = cos > 0.5f ? (0.27f, 0.15f) : (Shoulders * 0.75f, 0.2f);
            // The last argument is the sag, here pointing outwards and up, which makes an arc. It
            // counts in full at the middle of the lock: a front jet runs from 0.36 to 0.27, and
            // its middle rises to 0.315 + 0.13 = 0.445. A width of 0 leaves out the curls.
            jets[i] = Lock(new(0, 0.36f, -0.03f), new Vector3(0, height, -0.03f) + way * reach, 0.024f, 0,
                Palette.Haze.Lighter(0.3f), Palette.Blue, way * 0.09f + Vector3.UnitY * 0.13f);
        }
        // The blue cap covers the scalp, since the jets spring from a single point above the crown
        // and leave the head bare.
        return Shapes.Combine([.. jets, Cap(0.012f, Palette.Blue), Post(Palette.Blue.Lighter(0.3f), 0.035f, 0.15f, 0, 0.23f, -0.03f, 8),
            Shapes.Cylinder(0.042f, 0.03f, 10).Moved(0, 0.265f, -0.03f).Tinted(Palette.Yellow)]);
    }

    /// <summary>All around the face.</summary>
    public static Mesh Mane() => Shapes.Combine(Puffs(80, -0.5f, 0.04f, 0.055f, Color.White),
        Ringlets(11, Shoulders, 0.055f, 0.018f, Color.White, Color.White.Darker(0.16f), flare: 0.05f));

    /// <summary>
    /// The eleven ringlets run from 22 degrees before one side, around the back, to 22 degrees
    /// before the other, so the face stays free. Ringlets divides by the count less one and needs
    /// at least two.
    /// </summary>
    public static Mesh Corkscrews() =>
        Shapes.Combine(Cap(0.018f), Ringlets(11, Shoulders - 0.03f, 0.021f, 0.016f, Color.White, Color.White.Darker(0.12f)));

    /// <summary>With ringlets before the ears, and somebody who lives on top.</summary>
    public static Mesh Tower() => Shapes.Combine(WildHair.TowerMesh(Palette.Lilac),
        BothSides(Shapes.Combine(
            Lock(new(0.095f, 0.13f, 0.02f), new(0.11f, Shoulders, 0.07f), 0.017f, 0.014f, Palette.Lilac, lilacEnds),
            Lock(new(0.1f, 0.1f, -0.03f), new(0.13f, Shoulders - 0.02f, 0.03f), 0.017f, 0.014f, Palette.Lilac, lilacEnds))),
        Shapes.Sphere(0.034f, 8).Scaled(0.9f, 0.9f, 1.3f).Moved(0, 0.635f, -0.05f).Tinted(Palette.Yellow),
        Shapes.Sphere(0.023f, 8).Moved(0, 0.668f, -0.022f).Tinted(Palette.Yellow),
        Shapes.Cone(0.009f, 0.024f, 5).Turned(pitch: 90).Moved(0, 0.666f, 0.008f).Tinted(Palette.Orange));

    /// <summary>Burns from the ends up.</summary>
    public static Mesh Flames() => Shapes.Combine(Puffs(60, -0.2f, 0.02f, 0.042f, Palette.Red, Palette.Red.Darker(0.12f)),
        Ringlets(13, Shoulders, 0.036f, 0.022f, Palette.Red, Palette.Yellow, flare: 0.075f));
}
