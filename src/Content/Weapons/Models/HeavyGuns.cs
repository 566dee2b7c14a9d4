/*
 * Holds the models of the six heavy guns, each built once and shared. A GunModel takes the body
 * first, then the places of muzzle, left hand and shell outlet, then the parts that move by
 * themselves. Those must not be in the body too, or a second one would stay behind when they move:
 * the launcher's rocket is given as its magazine, and the minigun's barrels come from the Barrels
 * method. Each muzzle lies at the height of the tube it belongs to, so moving a tube means moving
 * its muzzle as well.
 */
using static Content.Weapons.Models.Parts;

namespace Content.Weapons.Models;

/// <summary>At the hip or on the shoulder.</summary>
static class HeavyGuns
{
    /// <summary>Six turning barrels before a yellow drum.</summary>
    public static GunModel Minigun { get; } = new(
        Shapes.Combine(
            Part(Black, 0.045f, 0.13f, 0.05f, -0.01f, -0.02f, pitch: 10), Part(Gunmetal, 0.15f, 0.15f, 0.24f, 0.09f, 0.12f),
            Tube(Black, 0.085f, 0.08f, 0.09f, 0.28f, sides: 12),
            Tube(Palette.Yellow, 0.1f, 0.16f, -0.03f, 0.12f, x: -0.11f, sides: 12),
            Tube(Black, 0.104f, 0.03f, -0.03f, 0.12f, x: -0.11f, sides: 12),
            Part(Black, 0.03f, 0.03f, 0.2f, 0.24f, 0.2f), Part(Black, 0.025f, 0.09f, 0.025f, 0.2f, 0.12f),
            Part(Black, 0.025f, 0.09f, 0.025f, 0.2f, 0.28f)),
        new(0, 0.09f, 0.92f), new(0, 0.24f, 0.2f), new(0.09f, 0.06f, 0.14f), Barrels: Barrels());

    /// <summary>A green tube with the rocket's red head before it.</summary>
    public static GunModel Rpg { get; } = new(
        Shapes.Combine(
            Part(Stock, 0.045f, 0.12f, 0.05f, -0.01f, -0.01f, pitch: 10), Tube(Olive, 0.045f, 0.8f, 0.1f, 0.02f, sides: 12),
            Tube(Olive.Darker(0.1f), 0.06f, 0.1f, 0.1f, -0.4f, sides: 12, end: 0.09f),
            Tube(Stock, 0.056f, 0.2f, 0.1f, -0.08f, sides: 12), Part(Stock, 0.04f, 0.11f, 0.05f, -0.01f, 0.2f),
            Part(Black, 0.025f, 0.09f, 0.07f, 0.19f, 0.06f, x: -0.05f),
            Part(Palette.Sea, 0.02f, 0.03f, 0.01f, 0.2f, 0.1f, x: -0.05f)),
        new(0, 0.1f, 0.6f), new(0, -0.01f, 0.2f), new(0.06f, 0.1f, 0),
        Shapes.Combine(Tube(Palette.Red, 0.06f, 0.12f, 0.1f, 0.5f, sides: 12),
            Tube(Palette.Red, 0.06f, 0.14f, 0.1f, 0.63f, sides: 12, end: 0.008f),
            Tube(Olive, 0.035f, 0.08f, 0.1f, 0.42f)));

    /// <summary>A red tank under a nozzle with a pilot flame.</summary>
    public static GunModel Flamethrower { get; } = new(
        Shapes.Combine(
            Part(Black, 0.045f, 0.12f, 0.05f, -0.01f, -0.02f, pitch: 12), Part(Gunmetal, 0.06f, 0.07f, 0.3f, 0.08f, 0.1f),
            Tube(Silver, 0.026f, 0.4f, 0.1f, 0.42f),
            Tube(Black, 0.04f, 0.09f, 0.1f, 0.62f, end: 0.05f), Tube(Palette.Red, 0.062f, 0.28f, 0.02f, 0.27f, sides: 12),
            Tube(Palette.Red.Darker(0.15f), 0.05f, 0.34f, 0.02f, 0.27f, sides: 12),
            Part(Palette.Yellow, 0.064f, 0.02f, 0.05f, 0.06f, 0.27f), Tube(Palette.Orange, 0.012f, 0.03f, 0.05f, 0.66f),
            Part(Black, 0.03f, 0.09f, 0.04f, -0.05f, 0.38f)),
        new(0, 0.1f, 0.68f), new(0, -0.04f, 0.38f), new(0.06f, 0.1f, 0));

    /// <summary>White and blue, with a bowl full of snow on top.</summary>
    public static GunModel SnowGun { get; } = new(
        Shapes.Combine(
            Part(Palette.Blue, 0.045f, 0.12f, 0.05f, -0.01f, -0.02f, pitch: 12), Part(Palette.Chalk, 0.1f, 0.11f, 0.32f, 0.09f, 0.12f),
            Part(Palette.Blue, 0.106f, 0.03f, 0.3f, 0.07f, 0.12f),
            Tube(Palette.Blue, 0.04f, 0.28f, 0.1f, 0.4f), Tube(Palette.Chalk, 0.055f, 0.05f, 0.1f, 0.55f),
            Part(Palette.Blue, 0.035f, 0.09f, 0.04f, 0, 0.36f),
            Shapes.Cylinder(0.05f, 0.09f, 12, topRadius: 0.11f).Moved(0, 0.19f, 0.1f).Tinted(Palette.Haze),
            Shapes.Sphere(0.1f, 10).Scaled(1, 0.5f, 1).Moved(0, 0.235f, 0.1f).Tinted(Color.White)),
        new(0, 0.1f, 0.6f), new(0, 0, 0.36f), new(0.06f, 0.1f, 0));

    /// <summary>A white hull around a glowing core, with three fins that point ahead.</summary>
    public static GunModel BeamGun { get; } = new(
        Shapes.Combine(
            Part(Black, 0.045f, 0.12f, 0.05f, -0.01f, -0.02f, pitch: 12), Part(Palette.Chalk, 0.09f, 0.1f, 0.34f, 0.09f, 0.12f),
            Tube(Palette.Red.Lighter(0.2f), 0.032f, 0.4f, 0.1f, 0.44f, sides: 10),
            Part(Gunmetal, 0.012f, 0.1f, 0.34f, 0.17f, 0.42f), Part(Gunmetal, 0.1f, 0.012f, 0.34f, 0.09f, 0.42f, x: 0.06f),
            Part(Gunmetal, 0.1f, 0.012f, 0.34f, 0.09f, 0.42f, x: -0.06f),
            Tube(Palette.Chalk, 0.05f, 0.06f, 0.1f, 0.64f, end: 0.035f), Part(Palette.Red, 0.094f, 0.02f, 0.2f, 0.12f, 0.1f),
            Part(Black, 0.03f, 0.09f, 0.04f, 0, 0.36f)),
        new(0, 0.1f, 0.7f), new(0, 0, 0.36f), new(0.06f, 0.1f, 0));

    /// <summary>A syringe as long as an arm, full of something green.</summary>
    public static GunModel DartGun { get; } = new(
        Shapes.Combine(
            Part(Black, 0.045f, 0.12f, 0.05f, -0.01f, -0.02f, pitch: 12), Tube(Palette.Chalk, 0.06f, 0.03f, 0.1f, 0.02f, sides: 12),
            Tube(Palette.Green.Lighter(0.2f), 0.048f, 0.34f, 0.1f, 0.05f, sides: 12),
            Tube(Palette.Chalk, 0.055f, 0.03f, 0.1f, 0.39f, sides: 12, end: 0.02f), Tube(Silver, 0.008f, 0.24f, 0.1f, 0.42f, sides: 6),
            Tube(Silver, 0.014f, 0.16f, 0.1f, -0.14f, sides: 6),
            Tube(Palette.Red, 0.045f, 0.02f, 0.1f, -0.15f, sides: 12), Part(Black, 0.03f, 0.09f, 0.04f, 0.02f, 0.3f)),
        new(0, 0.1f, 0.68f), new(0, 0, 0.3f), new(0.06f, 0.1f, 0));

    /// <summary>
    /// Gives the minigun's barrels as one mesh, apart from the body so that it can turn. It is
    /// built around the z axis at x = 0 and y = 0 and not at the gun's height: whoever hangs it on
    /// the gun lifts it. Built at y = 0.09 it would swing round the hand's axis instead of
    /// spinning. It reaches from z = 0 to z = 0.6.
    /// </summary>
    static Mesh Barrels()
    {
        // Two discs hold the barrels together. Their radius of 0.062 just covers the barrels,
        // whose outer edge lies at 0.045 + 0.016 = 0.061; thicker barrels would stick out.
        var parts = new List<Mesh>
        {
            Tube(Gunmetal, 0.062f, 0.03f, 0, 0.3f, sides: 12), Tube(Gunmetal, 0.062f, 0.03f, 0, 0.54f, sides: 12)
        };
        // The 6 here and the 6 in the angle belong together. If only one changes, the ring gets a
        // gap or barrels fall on each other.
        for (var barrel = 0; barrel < 6; barrel++)
        {
            // The angle counts from the top, as the sine goes to x and the cosine to y. Barrel 0
            // is at (0, 0.045), barrel 1 at 60 degrees at about (0.039, 0.023), and barrel 3 right
            // at the bottom.
            var (sin, cos) = MathF.SinCos(barrel * MathF.Tau / 6);
            // Neighbours in a ring of six are as far apart as the ring's radius, 0.045. At 0.032
            // thick that leaves 0.013 of air between them, so they can be told apart while they
            // turn.
            parts.Add(Tube(Silver.Darker(0.1f), 0.016f, 0.6f, cos * 0.045f, 0.3f, x: sin * 0.045f, sides: 6));
        }
        // All become one mesh, so a single renderer and a single transform turn the lot.
        return Shapes.Combine([.. parts]);
    }
}
