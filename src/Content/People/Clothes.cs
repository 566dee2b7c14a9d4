/*
 * Builds garments as finished skinned meshes for one given physique. Top and Bottom take rings
 * from the trunk and widen them by the thickness of the cloth, then add sleeves or legs that Cut
 * shortens to length. The public methods choose lengths and colours, add details and build the
 * mesh. Skirt and Sneakers bring their own shapes instead.
 */
namespace Content.People;

/// <summary>Things to wear, cut from the sections of the body that wears them.</summary>
static class Clothes
{
    const int Sides = 10;

    public static Mesh TShirt(Physique body, Color color) => Top(body, color, sleeve: 0.2f, 0.012f).Build("T-shirt");

    /// <summary>
    /// The lining is a short tube from 1.43 to 1.5 at the collar. Sleeves of 0.53 stop just before
    /// the hand takes over at -0.545.
    /// </summary>
    public static Mesh Jacket(Physique body, Color color, Color lining) => Top(body, color, sleeve: 0.53f, 0.022f)
        .Tube(Chain.Trunk, lining, 8, new(1.43f, 0.19f, 0.17f, -0.006f), new(1.5f, 0.165f, 0.165f, -0.004f))
        .Build("Jacket");

    public static Mesh Trousers(Physique body, Color color) => Bottom(body, color, 0.82f).Build("Trousers");

    public static Mesh Shorts(Physique body, Color color) => Bottom(body, color, 0.38f, 0.02f).Build("Shorts");

    public static Mesh Skirt(Physique body, Color color) => new SkinBuilder()
        .Tube(Chain.Trunk, color, 12,
            new(0.56f, 0.42f * body.Hips, 0.34f * body.Hips), new(0.78f, 0.39f * body.Hips, 0.29f * body.Hips),
            new(0.94f, 0.385f * body.Hips, 0.26f * body.Hips, -0.01f), new(1.0f, 0.355f * body.Hips, 0.24f * body.Hips, -0.006f), new(1.08f, 0.30f * body.Waist, 0.21f * body.Waist))
        .Build("Skirt");

    public static Mesh Sneakers(Color color, Color sole) => new SkinBuilder()
        .Pieces(HumanBone.LeftFoot, Shapes.Combine(
            Shapes.Block(0.1f, 0.028f, 0.27f, 0.01f).Moved(0, -0.066f, 0.054f).Tinted(sole),
            Shapes.Block(0.094f, 0.075f, 0.255f, 0.032f).Moved(0, -0.026f, 0.052f).Tinted(color),
            Shapes.Block(0.096f, 0.09f, 0.12f, 0.025f).Moved(0, 0.012f, -0.012f).Tinted(color)))
        .Build("Sneakers");

    /// <summary>
    /// Leaves out the two lowest trunk rings and the topmost one, so the body needs more than
    /// three.
    /// </summary>
    static SkinBuilder Top(Physique body, Color color, float sleeve, float thickness) => new SkinBuilder()
        .Tube(Chain.Trunk, color, Sides, [.. body.Trunk[2..^1].Select(ring => ring.Grown(thickness))])
        .Tubes(Chain.LeftArm, color, 8, Cut(body.Arm, sleeve, thickness));

    static SkinBuilder Bottom(Physique body, Color color, float length, float thickness = 0.012f) => new SkinBuilder()
        .Tube(Chain.Trunk, color, Sides, [.. body.Trunk[..5].Select(ring => ring.Grown(thickness - 0.004f))])
        .Tubes(Chain.LeftLeg, color, 8, Cut(body.Leg, length, thickness));

    /// <summary>The upper part of a limb, ending exactly at the wanted length.</summary>
    static Ring[] Cut(Ring[] limb, float length, float thickness)
    {
        // Needs rings in falling order, with the first above -length: if none is kept, taking the
        // last one below fails.
        var kept = limb.TakeWhile(ring => ring.Y > -length).ToList();
        if (kept.Count < limb.Length)
        {
            var (above, below) = (kept[^1], limb[kept.Count]);
            // How far the cut lies between its neighbours. With rings at -0.4 and -0.5 and a
            // length of 0.42 it is 0.02 / 0.1 = 0.2. A ring exactly at the cut gives 1 and keeps
            // its own size.
            var part = (above.Y + length) / (above.Y - below.Y);
            kept.Add(above with
            {
                Y = -length,
                Width = Maths.Lerp(above.Width, below.Width, part),
                Depth = Maths.Lerp(above.Depth, below.Depth, part),
                Z = Maths.Lerp(above.Z, below.Z, part),
            });
        }
        // Widened only now, so the new end gets the same thickness as the rest. A limb shorter
        // than the length stays whole.
        return [.. kept.Select(ring => ring.Grown(thickness))];
    }
}
