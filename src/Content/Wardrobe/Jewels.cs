/*
 * Fits wristwear to the left arm by cutting rings out of the body's own arm, so it suits any
 * physique.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>What is worn around the wrists.</summary>
static class Jewels
{
    public static Piece Sweatbands(Color color) => new("Sweatbands", Skin.None, (into, body) =>
        into.Tubes(Chain.LeftArm, color, body.Arm.Cut(-0.465f, -0.53f, 0.009f)));

    public static Piece Watch(Color metal) => new("Watch", Skin.None, (into, body) =>
    {
        // The strap runs from -0.488 to -0.512, centred on this ring. Half the ring's width and
        // 0.01 more put the dial outside it.
        var wrist = body.Arm.At(-0.5f);
        into.Tube(Chain.LeftArm, metal, body.Arm.Cut(-0.488f, -0.512f, 0.006f));
        into.Piece(HumanBone.LeftLowerArm, Shapes.Combine(
            Shapes.Cylinder(0.027f, 0.014f, 12).Tinted(metal), Shapes.Cylinder(0.021f, 0.017f, 12).Tinted(Palette.Ink)).Turned(roll: 90)
            .Moved(wrist.X - wrist.Width / 2 - 0.01f, -0.5f + 0.285f, wrist.Z));
    });
}
