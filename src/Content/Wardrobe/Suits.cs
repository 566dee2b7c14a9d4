/*
 * Builds the racing suit and the space suit, each as an array of pieces to be worn together:
 * overall, boots and gloves. Overall lays tubes over trunk, arms and legs at a given thickness,
 * adds the collar and then calls the trimming that the suit passes in. Stripes, belts and panels
 * are told apart from the cloth only by their greater thickness, so a thicker suit needs thicker
 * trimmings too.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>Clothes in one piece from the neck to the soles.</summary>
static class Suits
{
    /// <summary>For those who drive faster than others.</summary>
    public static Piece[] Racing(Color color, Color stripe) =>
    [
        Overall("Racing suit", color, 0.013f, (into, body) =>
        {
            // Once for the chest and once for the back. The stripe ends at 1.285 and the pale band
            // begins at 1.295, so a thin line of the suit's colour shows between them.
            foreach (var back in (ReadOnlySpan<bool>)[false, true])
                into.Panel(body, stripe, 0.017f, (1.24f, -0.15f, 0.15f), (1.285f, -0.16f, 0.16f), back)
                    .Panel(body, Palette.Chalk, 0.017f, (1.295f, -0.16f, 0.16f), (1.315f, -0.165f, 0.165f), back);
            into.Tube(Chain.Trunk, stripe, body.Trunk.Cut(1.02f, 1.06f, 0.019f))
                .Tubes(Chain.LeftArm, stripe, body.Arm.Cut(-0.16f, -0.2f, 0.016f));
        }),
        Shoes.Boots(stripe.Darker(0.15f)), Glove(stripe),
    ];

    /// <summary>With everything that one needs where there is no air.</summary>
    public static Piece[] Space(Color color, Color trim) =>
    [
        Overall("Space suit", color, 0.026f, (into, body) => into
            .Tube(Chain.Trunk, Palette.Steel, body.Trunk.At(1.44f).Grown(0.03f) with { Y = 1.455f },
                body.Trunk.At(1.46f).Grown(0.045f) with { Y = 1.5f })
            .Panel(body, Palette.Slate, 0.032f, (1.2f, -0.085f, 0.085f), (1.32f, -0.085f, 0.085f))
            .Panel(body, trim, 0.036f, (1.27f, -0.065f, -0.01f), (1.305f, -0.065f, -0.01f))
            .Panel(body, Palette.Green, 0.036f, (1.27f, 0.01f, 0.03f), (1.305f, 0.01f, 0.03f))
            .Panel(body, Palette.Yellow, 0.036f, (1.27f, 0.042f, 0.062f), (1.305f, 0.042f, 0.062f))
            .Tubes(Chain.LeftArm, trim, body.Arm.Cut(-0.2f, -0.235f, 0.031f))
            .Tubes(Chain.LeftLeg, trim, body.Leg.Cut(-0.27f, -0.31f, 0.031f))
            .Tube(Chain.Trunk, Palette.Slate, body.Trunk.Cut(1.03f, 1.07f, 0.032f))),
        Shoes.Boots(trim.Darker(0.2f)), Glove(trim),
    ];

    /// <summary>
    /// Trimmings must be thicker than the cloth beneath: over 0.013 for the racing suit, whose
    /// thinnest has 0.016, and over 0.026 for the space suit, whose belt and rings have at least
    /// 0.031. Hands are left to Glove and feet to the boots.
    /// </summary>
    static Piece Overall(string name, Color color, float thickness, Action<SkinBuilder, Physique> trimming) =>
        new(name, Skin.Torso | Skin.Arms | Skin.Legs, (into, body) =>
    {
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(body.Trunk[0].Y, 1.478f, thickness))
            .Tubes(Chain.LeftArm, color, body.Arm.Cut(body.Arm[0].Y, -0.53f, thickness))
            .Tubes(Chain.LeftLeg, color, body.Leg.Cut(body.Leg[0].Y, -0.8f, thickness * 0.8f));
        Tops.Stand(into, color.Darker(0.15f), 1.45f, 0.036f, 0.014f);
        trimming(into, body);
    });

    static Piece Glove(Color color) => new("Gloves", Skin.Hands, (into, body) =>
    {
        Bodies.Hands(into, color, 0.005f);
        // The cuff overlaps the sleeve, which ends at -0.53, so no gap opens at the wrist. With
        // 0.024 it lies over the racing suit's sleeve but inside that of the space suit.
        into.Tubes(Chain.LeftArm, color.Darker(0.15f), body.Arm.Cut(-0.49f, -0.55f, 0.024f));
    });
}
