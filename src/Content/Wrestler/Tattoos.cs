/*
 * Holds the paintings for the wrestler's tattoos, each as a method that hands back an action on a
 * brush, or null for bare skin. The attribute turns the result into a catalogue item and a
 * picture, and SkinSheet runs the action on the cell for that part of the body, for arms once on
 * each of two cells. The actions keep no state and measure in metres, upwards from the lower edge.
 * Chest and Face turn heights on the body into such places.
 */
using Content.Painting;
using static App.Clothing.CustomizationItemTypes;

namespace Content.Wrestler;

/// <summary>Ink in three colours. Places are told from the middle of the cell.</summary>
static class Tattoos
{
    static readonly Color ink = Palette.Ink with { A = 0.85f }, red = Palette.Red with { A = 0.85f }, gold = Palette.Gold with { A = 0.9f };

    /// <summary>
    /// Null, not an action that paints nothing, marks bare skin: the attribute tests for null
    /// alone.
    /// </summary>
    [Tattoo("noChestInk", TatooTorsoFront, 0)]
    static Action<Brush>? NoChest() => null;

    [Tattoo("kiteInk", TatooTorsoFront, 200)]
    static Action<Brush> Kite() => static brush =>
    {
        var at = Chest(brush, 1.3f);
        // Both halves in ink give the outline; red then fills one half and gold the other, a
        // little smaller, so that a rim of ink remains.
        Both(brush, at, ink, new(0, 0.085f), new(0.062f, 0.02f), new(0, -0.1f));
        brush.Shape(red, at + new Vector2(0, 0.062f), at + new Vector2(0.042f, 0.018f), at + new Vector2(0, -0.07f));
        brush.Shape(gold, at + new Vector2(0, 0.062f), at + new Vector2(-0.042f, 0.018f), at + new Vector2(0, -0.07f));
    };

    /// <summary>From collar bone to collar bone.</summary>
    [Tattoo("eagleInk", TatooTorsoFront, 450)]
    static Action<Brush> Eagle() => static brush =>
    {
        var at = Chest(brush, 1.33f);
        // Each feather sits lower and is shorter than the last: its tip goes from 0.175 out and
        // 0.055 up for the first to 0.095 out and 0.041 down for the fifth.
        for (var feather = 0; feather < 5; feather++)
            Both(brush, at, feather % 2 == 0 ? ink : red, new(0.016f, 0.022f - feather * 0.008f),
                new(0.175f - feather * 0.02f, 0.055f - feather * 0.024f),
                new(0.14f - feather * 0.02f, 0.022f - feather * 0.024f), new(0.014f, 0.004f - feather * 0.01f));
        Both(brush, at, ink, new(0, 0.05f), new(0.018f, 0.026f), new(0.012f, -0.04f), new(0.03f, -0.075f), new(0, -0.062f));
        brush.Shape(gold, at + new Vector2(-0.006f, 0.04f), at + new Vector2(0.006f, 0.04f), at + new Vector2(0, 0.022f));
    };

    [Tattoo("flameInk", TatooTorsoFront, 700)]
    static Action<Brush> Flames() => static brush =>
    {
        // The flames stand at a height of 1.0, just below the upper edge of the belt at 1.03, so
        // it hides their flat feet.
        var at = Chest(brush, 1f);
        (float X, float Height)[] tongues = [(0, 0.27f), (0.05f, 0.2f), (0.095f, 0.26f), (0.135f, 0.16f)];
        // From large to small, as each colour lies on the one before: the middle tongue reaches
        // 0.27 in ink, 0.23 in red and 0.16 in gold.
        foreach (var (color, size) in new[] { (ink, 1f), (red, 0.86f), (gold, 0.6f) })
            foreach (var (x, height) in tongues)
                Both(brush, at, color, new(x - 0.03f * size, 0), new(x - 0.02f * size, height * 0.5f * size), new(x + 0.01f, height * size),
                    new(x + 0.014f * size, height * 0.55f * size), new(x + 0.034f * size, 0));
    };

    [Tattoo("noBackInk", TattoTorsoBack, 0)]
    static Action<Brush>? NoBack() => null;

    [Tattoo("sunInk", TattoTorsoBack, 250)]
    static Action<Brush> Sun() => static brush =>
    {
        var at = Chest(brush, 1.27f);
        // Each ray is 0.84 of a twelfth wide at its foot, which leaves a narrow gap to the next.
        // Even rays are longer and in ink, odd ones shorter and red.
        for (var ray = 0; ray < 12; ray++)
            brush.Shape(ray % 2 == 0 ? ink : red, at + Turned(0.06f, ray - 0.42f), at + Turned(ray % 2 == 0 ? 0.125f : 0.105f, ray),
                at + Turned(0.06f, ray + 0.42f));
        brush.Disc(at.X, at.Y, 0.056f, ink).Disc(at.X, at.Y, 0.045f, gold);

        // Counts clockwise from straight up, in twelfths of a turn: 3 gives a place at the radius
        // to the right.
        static Vector2 Turned(float radius, float twelfth) =>
            new Vector2(MathF.Sin(twelfth * MathF.Tau / 12), MathF.Cos(twelfth * MathF.Tau / 12)) * radius;
    };

    [Tattoo("wingsInk", TattoTorsoBack, 600)]
    static Action<Brush> Wings() => static brush =>
    {
        var at = Chest(brush, 1.37f);
        // Fans out from 18 degrees above level to 80 below, in steps of 14, while the feathers
        // grow from 0.16 to 0.258.
        for (var feather = 0; feather < 8; feather++)
        {
            var (sin, cos) = MathF.SinCos((18 - feather * 14) * Maths.DegreesToRadians);
            var (tip, side) = (new Vector2(cos, sin) * (0.16f + feather * 0.014f), new Vector2(-sin, cos) * 0.014f);
            Both(brush, at, feather % 3 == 2 ? red : ink, new Vector2(0.016f, 0), tip * 0.8f + side, tip, tip * 0.8f - side);
        }
    };

    [Tattoo("tigerInk", TattoTorsoBack, 900)]
    static Action<Brush> Tiger() => static brush =>
    {
        for (var stripe = 0; stripe < 7; stripe++)
            Both(brush, Chest(brush, 1.4f - stripe * 0.062f), stripe % 3 == 2 ? red : ink, new(0.012f, 0.004f), new(0.09f, 0.03f),
                new(0.17f, 0.012f), new(0.09f, 0.008f),
                new(0.012f, -0.012f));
    };

    [Tattoo("noArmInk", TattoArm, 0)]
    static Action<Brush>? NoArms() => null;

    /// <summary>
    /// The boxes span the whole rolled out width, so that the rings close where its edges meet on
    /// the arm.
    /// </summary>
    [Tattoo("ringsInk", TattoArm, 120)]
    static Action<Brush> Rings() => static brush =>
        brush.Box(0, 0.375f, SkinSheet.Arm.X, 0.022f, ink).Box(0, 0.355f, SkinSheet.Arm.X, 0.009f, ink)
            .Box(0, 0.407f, SkinSheet.Arm.X, 0.009f, red);

    [Tattoo("starsInk", TattoArm, 300)]
    static Action<Brush> Stars() => static brush =>
    {
        Star(brush, new(SkinSheet.Arm.X / 2, 0.44f), 0.05f, ink);
        Star(brush, new(SkinSheet.Arm.X / 2 + 0.03f, 0.355f), 0.034f, red);
        Star(brush, new(SkinSheet.Arm.X / 2 - 0.03f, 0.33f), 0.026f, ink);
        Star(brush, new(SkinSheet.Arm.X / 2, 0.26f), 0.03f, gold);
    };

    [Tattoo("thornsInk", TattoArm, 550)]
    static Action<Brush> Thorns() => static brush =>
    {
        for (var i = 0; i < 16; i++)
        {
            var at = new Vector2(SkinSheet.Arm.X / 2 + MathF.Sin(i * 0.8f) * 0.055f, 0.5f - i * 0.02f);
            // The same place as the next round begins with, so the pieces join into one stem: i =
            // 0 ends at the sine of 0.8 and a height of 0.48, where i = 1 starts.
            var next = new Vector2(SkinSheet.Arm.X / 2 + MathF.Sin(i * 0.8f + 0.8f) * 0.055f, 0.48f - i * 0.02f);
            var side = i % 2 == 0 ? 0.034f : -0.034f;
            brush.Shape(ink, at - new Vector2(0.009f, 0), at + new Vector2(0.009f, 0), next + new Vector2(0.009f, 0),
                next - new Vector2(0.009f, 0))
                .Shape(ink, at, next, (at + next) / 2 + new Vector2(side, 0.012f));
        }
    };

    [Tattoo("noFaceInk", TattoFace, 0)]
    static Action<Brush>? NoFace() => null;

    [Tattoo("cheekInk", TattoFace, 80)]
    static Action<Brush> Cheeks() => static brush =>
    {
        for (var line = 0; line < 2; line++)
            Both(brush, Face(brush, 0.072f - line * 0.014f), red, new(0.036f, 0), new(0.078f, 0.012f), new(0.078f, 0.019f),
                new(0.036f, 0.008f));
    };

    /// <summary>
    /// Doesn't go through Both, so it marks one side of the face only.
    /// </summary>
    [Tattoo("starInk", TattoFace, 220)]
    static Action<Brush> StarEye() => static brush => Star(brush, Face(brush, 0.105f) + new Vector2(0.04f, 0), 0.048f, ink);

    [Tattoo("warriorInk", TattoFace, 500)]
    static Action<Brush> Warrior() => static brush =>
    {
        Both(brush, Face(brush, 0.105f), ink, new(0.008f, 0.012f), new(0.08f, 0.03f), new(0.085f, -0.012f), new(0.045f, -0.026f),
            new(0.01f, -0.014f));
        Both(brush, Face(brush, 0), ink, new(0, 0.03f), new(0.012f, 0.024f), new(0.006f, -0.03f), new(0, -0.034f));
        Both(brush, Face(brush, 0.155f), red, new(0, 0.04f), new(0.014f, 0.012f), new(0, -0.006f));
    };

    /// <summary>So high above the ground, in the middle.</summary>
    static Vector2 Chest(Brush brush, float height) => new(brush.Size.X / 2, height - SkinSheet.Body.Bottom);

    /// <summary>So high above the joint of the head, in the middle.</summary>
    static Vector2 Face(Brush brush, float height) =>
        new(brush.Size.X / 2, height + HumanSkeleton.Joint(HumanBone.Head).Y - SkinSheet.Head.Bottom);

    /// <summary>The same on both sides of a place.</summary>
    static void Both(Brush brush, Vector2 at, Color color, params Vector2[] corners) =>
        brush.Shape(color, Array.ConvertAll(corners, corner => at + corner))
            .Shape(color, Array.ConvertAll(corners, corner => at + corner with { X = -corner.X }));

    /// <summary>
    /// Ten corners, 36 degrees apart from straight up, take turns between the full radius and 0.45
    /// of it, which gives five points.
    /// </summary>
    static void Star(Brush brush, Vector2 at, float radius, Color color) => brush.Shape(color, [.. Enumerable.Range(0, 10).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
        return at + new Vector2(sin, cos) * (i % 2 == 0 ? radius : radius * 0.45f);
    })]);
}
