/*
 * Models the haircuts of medium length, each method returning one mesh in the space of the head.
 * Most start from a shell or a cloud of puffs from Locks, which they then bend, colour or combine
 * with other shapes. PriceList refers to the methods, and Haircut calls each of them when its mesh
 * is first needed. What is modelled in white gets its colour from the wearer.
 */
using static Content.Places.Salon.Customers.Locks;
using static Content.Things.Crafting;

namespace Content.Places.Salon.Customers;

/// <summary>Ends between the ears and the shoulders.</summary>
static class MediumHair
{
    /// <summary>
    /// Rainbow picks from these by the angle from the face, the same on both sides, and goes
    /// through them twice on the way to the back. At 90 degrees it gets 0.5 * 11.9 = 5.95, so entry
    /// 5, violet. Right at the back 11.9 still gives 11, violet again; a factor of 12 would wrap
    /// around to a sliver of red.
    /// </summary>
    static readonly Color[] rainbow =
        [Palette.Red, Palette.Orange, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Violet];

    /// <summary>With a fringe.</summary>
    public static Mesh Bob() => Hanging(-0.01f, 0.028f, fringe: 0.15f);

    /// <summary>Its ends are rolled outwards.</summary>
    public static Mesh Flip()
    {
        var roll = new MeshBuilder();
        // Inclusive, so that 15 balls span the whole arc and the last one reaches its end at 14 /
        // 14.
        for (var i = 0; i <= 14; i++)
        {
            // From -27 to 207 degrees, which is around the back and a little forward of the ears.
            // Ball 7 is at 90 degrees, in the middle of the neck.
            var (sin, cos) = MathF.SinCos((i / 14f * 1.3f - 0.15f) * MathF.PI);
            roll.Add(Shapes.Sphere(0.032f, 8).Moved(cos * 0.138f, 0.012f, -0.012f - sin * 0.142f));
        }
        // The shell ends at 0.01, level with the roll, which hides its lower edge. The flattened
        // ball gives the crown its height.
        return Shapes.Combine(Hanging(0.01f, 0.024f), roll.Build(), Shapes.Sphere(0.09f, 10).Scaled(1, 0.6f, 1).Moved(0, 0.235f, -0.05f));
    }

    /// <summary>Each strand in another colour.</summary>
    public static Mesh Rainbow() => Hanging(-0.02f, 0.03f).Faceted().Colored(static (at, _) =>
        rainbow[(int)(MathF.Abs(MathF.Atan2(at.X, at.Z)) / MathF.PI * 11.9f) % rainbow.Length]);

    /// <summary>Always sees its own feet in the dry.</summary>
    public static Mesh Pyramid() => Hanging(-0.03f, 0.02f).Bent(static at =>
            new(at.X * (1 + MathF.Max(0, 0.2f - at.Y) * 3.4f), at.Y, at.Z < 0.05f ? at.Z * (1 + MathF.Max(0, 0.2f - at.Y) * 3) : at.Z))
        .Graded(Palette.Yellow, Palette.Orange.Darker(0.1f));

    /// <summary>
    /// 90 is the number of places tried, from the crown down to -0.6. Puffs leaves out those before
    /// the face, so fewer curls are made.
    /// </summary>
    public static Mesh Cloud() => Puffs(90, -0.6f, 0.06f, 0.062f, Color.White);

    /// <summary>Three rolls on either side, and a ribbon at the back.</summary>
    public static Mesh Composer()
    {
        // One capsule laid from front to back, and moved from the middle of the head each time it
        // is used below.
        var roll = Shapes.Capsule(0.031f, 0.16f, 10).Turned(pitch: 90);
        return Shapes.Combine(Cap(0.02f),
            BothSides(Shapes.Combine(roll.Moved(0.112f, 0.15f, -0.02f),
                roll.Moved(0.124f, 0.095f, -0.02f).Tinted(Color.White.Darker(0.07f)), roll.Moved(0.122f, 0.04f, -0.02f))),
            Shapes.Sphere(0.05f, 8).Scaled(1, 1, 0.9f).Moved(0, 0.03f, -0.13f),
            BothSides(Shapes.Cone(0.035f, 0.08f, 4).Turned(roll: 90).Moved(0.035f, 0.07f, -0.15f).Tinted(Palette.Ink)));
    }

    /// <summary>Once around the stick, and again.</summary>
    public static Mesh CandyFloss() =>
        Puffs(110, -0.5f, 0.09f, 0.085f, Palette.Rose.Lighter(0.25f), Palette.Rose.Lighter(0.1f), Palette.Lilac).Moved(0, 0.03f, -0.02f);

    /// <summary>Nothing on top, and the more beside it.</summary>
    public static Mesh Clown() => BothSides(Shapes.Combine(
        Puff(new(0.135f, 0.13f, -0.01f), 0.068f, 1, Palette.Red), Puff(new(0.15f, 0.06f, -0.02f), 0.06f, 2, Palette.Red),
        Puff(new(0.12f, 0.19f, -0.03f), 0.052f, 3, Palette.Red), Puff(new(0.12f, 0.1f, -0.08f), 0.06f, 4, Palette.Red),
        Puff(new(0.11f, 0.01f, -0.05f), 0.052f, 6, Palette.Red)));
}
