/*
 * Holds the models of the four long guns, each built once and shared. Every body starts with Grip,
 * which puts the handle at the origin, where the right hand is; the other parts lie before and
 * behind it along z. The muzzle is set 0.005 to 0.01 past the front of the barrel and at its
 * height: the carbine's ends at 0.9 + 0.05 = 0.95 and its muzzle is at 0.96. A longer barrel needs
 * a new muzzle. The last argument is the part that moves at a reload, so it is kept out of the
 * body; for the shotgun that is the pump, at the left hand's z of 0.4.
 */
using static Content.Weapons.Models.Parts;

namespace Content.Weapons.Models;

/// <summary>Against the shoulder, with both hands.</summary>
static class LongGuns
{
    /// <summary>Short and black with a yellow sight: the quick one.</summary>
    public static GunModel Cq16 { get; } = new(
        Shapes.Combine(
            Grip(Black), Part(Black, 0.05f, 0.075f, 0.3f, 0.085f, 0.1f), Part(Gunmetal, 0.046f, 0.055f, 0.18f, 0.09f, 0.32f),
            Tube(Black, 0.013f, 0.2f, 0.095f, 0.48f), Tube(Black, 0.02f, 0.05f, 0.095f, 0.57f),
            Part(Black, 0.03f, 0.03f, 0.16f, 0.09f, -0.12f),
            Part(Black, 0.045f, 0.11f, 0.05f, 0.065f, -0.21f), Part(Palette.Yellow, 0.04f, 0.05f, 0.08f, 0.155f, 0.08f),
            Part(Palette.Sea, 0.03f, 0.034f, 0.012f, 0.157f, 0.125f), Part(Gunmetal, 0.03f, 0.08f, 0.035f, 0.03f, 0.33f)),
        new(0, 0.095f, 0.6f), new(0, 0.03f, 0.33f), new(0.035f, 0.1f, 0.1f), Part(Gunmetal, 0.034f, 0.17f, 0.06f, -0.02f, 0.13f, pitch: 8));

    /// <summary>Wooden furniture and a long bent magazine.</summary>
    public static GunModel Qk47 { get; } = new(
        Shapes.Combine(
            Grip(Stock), Part(Gunmetal, 0.048f, 0.07f, 0.28f, 0.085f, 0.09f), Part(Stock, 0.055f, 0.06f, 0.2f, 0.085f, 0.33f),
            Tube(Gunmetal, 0.013f, 0.3f, 0.09f, 0.55f), Tube(Gunmetal, 0.01f, 0.18f, 0.122f, 0.34f),
            Part(Gunmetal, 0.014f, 0.06f, 0.016f, 0.12f, 0.64f),
            Plate(Stock, 0.042f, new(-0.36f, 0.0f), new(-0.36f, 0.12f), new(-0.05f, 0.11f), new(-0.05f, 0.05f))),
        new(0, 0.09f, 0.71f), new(0, 0.06f, 0.33f), new(0.035f, 0.1f, 0.1f),
        Shapes.Combine(Part(Palette.Terracotta.Darker(0.12f), 0.034f, 0.1f, 0.07f, 0.01f, 0.15f, pitch: -8),
            Part(Palette.Terracotta.Darker(0.12f), 0.034f, 0.11f, 0.07f, -0.07f, 0.18f, pitch: -26)));

    /// <summary>Long and olive, with a telescope.</summary>
    public static GunModel Carbine { get; } = new(
        Shapes.Combine(
            Grip(Olive), Part(Olive, 0.05f, 0.07f, 0.34f, 0.08f, 0.1f), Part(Olive.Darker(0.08f), 0.05f, 0.05f, 0.26f, 0.08f, 0.39f),
            Tube(Black, 0.014f, 0.42f, 0.09f, 0.7f), Tube(Black, 0.024f, 0.1f, 0.09f, 0.9f),
            Plate(Olive, 0.045f, new(-0.36f, -0.02f), new(-0.36f, 0.12f), new(-0.05f, 0.11f), new(-0.05f, 0.04f)),
            Tube(Black, 0.022f, 0.24f, 0.17f, 0.1f), Tube(Black, 0.034f, 0.06f, 0.17f, 0.24f), Tube(Black, 0.028f, 0.04f, 0.17f, -0.03f),
            Tube(Palette.Sea, 0.028f, 0.01f, 0.17f, 0.272f), Part(Black, 0.02f, 0.05f, 0.03f, 0.135f, 0.04f),
            Part(Black, 0.02f, 0.05f, 0.03f, 0.135f, 0.17f)),
        new(0, 0.09f, 0.96f), new(0, 0.05f, 0.4f), new(0.035f, 0.1f, 0.1f), Part(Black, 0.034f, 0.1f, 0.07f, 0.015f, 0.15f));

    /// <summary>Two thick tubes over each other and a red pump.</summary>
    public static GunModel Shotgun { get; } = new(
        Shapes.Combine(
            Grip(Stock), Part(Gunmetal, 0.05f, 0.085f, 0.24f, 0.08f, 0.08f), Tube(Gunmetal, 0.02f, 0.52f, 0.105f, 0.45f),
            Tube(Black, 0.018f, 0.42f, 0.062f, 0.4f),
            Plate(Stock, 0.045f, new(-0.36f, -0.02f), new(-0.36f, 0.1f), new(-0.03f, 0.115f), new(-0.03f, 0.045f)),
            Part(Palette.Yellow, 0.01f, 0.016f, 0.016f, 0.13f, 0.7f)),
        new(0, 0.105f, 0.72f), new(0, 0.03f, 0.4f), new(0.035f, 0.09f, 0.08f),
        Part(Palette.Red.Darker(0.14f), 0.06f, 0.055f, 0.17f, 0.055f, 0.4f));

    /// <summary>
    /// The handle is turned before it is moved, so it tilts about its own middle and not about the
    /// hand. The 16 degrees push its lower end back by about 0.017 and its upper end as far
    /// forward. The thin part before it stays black whatever the colour. As all four guns use this,
    /// a change here moves the handle of each, while their left grips and muzzles stay where they
    /// are.
    /// </summary>
    static Mesh Grip(Color color) => Shapes.Combine(Part(color, 0.04f, 0.12f, 0.05f, -0.01f, -0.02f, pitch: 16),
        Part(Black, 0.01f, 0.045f, 0.012f, 0.03f, 0.07f));
}
