/*
 * Draws heads in the space of the head bone, all from the same skull. Man and Woman differ only in
 * a flag that Head passes on to Features, which adds eyes, mouth, nose and ears to the bare skull.
 * Marks are planned as flat x and y, and OnFace finds the depth of each point on the skull. Paired
 * parts are made for the positive x side and mirrored by BothSides. A change to the skull
 * therefore moves the features, the glasses and the hats with it.
 */
namespace Content.People;

/// <summary>Heads with simple, friendly faces. Everything flat on a face is painted onto its curved surface.</summary>
static class Faces
{
    /// <summary>From the chin up, in the space of the head bone. Hair and hats are cut from the same sections.</summary>
    public static readonly Ring[] Skull =
    [
        new(-0.034f, 0.05f, 0.05f, 0.05f),
        new(-0.02f, 0.098f, 0.094f, 0.046f),
        new(0.008f, 0.138f, 0.152f, 0.028f, Square: 2.5f),
        new(0.055f, 0.167f, 0.19f, 0.016f, Square: 2.5f),
        new(0.105f, 0.18f, 0.208f, 0.009f, Square: 2.4f),
        new(0.148f, 0.186f, 0.215f, 0.003f),
        new(0.192f, 0.171f, 0.2f, -0.002f),
        new(0.223f, 0.132f, 0.156f, -0.006f),
        new(0.24f, 0.06f, 0.074f, -0.008f),
    ];

    /// <summary>Of a thin mask around the eyes.</summary>
    public const float MaskLift = 0.003f;

    public static Piece Man(Color skin, Color hair, Color? eyes = null) =>
        Head(skin, hair, eyes, feminine: false);

    public static Piece Woman(Color skin, Color hair, Color? eyes = null) =>
        Head(skin, hair, eyes, feminine: true);

    static Piece Head(Color skin, Color hair, Color? eyes, bool feminine) => new("Head", Skin.None, (into, _) =>
    {
        // The skull is always drawn; only the features can be hidden by what is worn.
        into.Tube(Chain.Head, skin, Skull);
        if (into.Shows(Skin.Features))
            Features(into, skin, hair, eyes, feminine);
    });

    /// <summary>All that makes a face of a skull.</summary>
    public static void Features(SkinBuilder into, Color skin, Color hair, Color? eyes, bool feminine)
    {
        if (into.IsCoarse)
        {
            // From afar two dark patches stand for the eyes, and hair, eye colour and sex make no
            // difference.
            into.Shell(HumanBone.Head, BothSides(Spot(Palette.Ink, new(0.038f, 0.105f), 0.024f, 0.03f, 0.006f, corners: 4)));
            return;
        }
        var lips = feminine ? Color.Lerp(skin, Palette.Red, 0.55f).Darker(0.08f)
            : Color.Lerp(skin, Palette.Brick, 0.5f).Darker(0.25f);
        // The corners lie at 0.043 and the middle at 0.034, which makes a smile.
        var mouth = new Vector2(feminine ? 0.025f : 0.03f, 0.043f);
        // If something hides the lids, the eyes are raised by 0.004, just above a mask that lies
        // at 0.003. Nose and mouth cross the middle and are not mirrored.
        into.Piece(HumanBone.Head, Shapes.Combine(
            Nose(skin),
            Stroke(lips, feminine ? 0.013f : 0.007f, mouth with { X = -mouth.X }, new(0, 0.034f), mouth),
            Eyes(eyes ?? Palette.DarkWood, skin, hair.Darker(0.25f), feminine, into.Shows(Skin.Lids) ? 0 : MaskLift + 0.001f),
            BothSides(Shapes.Sphere(0.03f, 6).Scaled(0.4f, 1, 0.6f).Moved(0.09f, 0.1f, -0.002f).Tinted(skin.Darker(0.04f)))));
    }

    /// <summary>Dark ones in a frame, brighter below, so that nobody takes them for his eyes; with sides back to the ears.</summary>
    public static Mesh Glasses(Color frame) => BothSides(Shapes.Combine(
        Lens(frame, 1.17f, top: 1, lift: 0.0155f),
        Lens(Palette.Slate.Darker(0.35f), 1, top: 1, lift: 0.019f),
        Lens(Color.Lerp(Palette.Slate, Palette.Gold, 0.3f), 0.93f, top: -0.25f, lift: 0.021f),
        Stroke(frame, 0.012f, new(0, 0.113f), new(0.008f, 0.115f), new(0.016f, 0.111f), 0.019f),
        Shapes.Box(0.005f, 0.009f, 0.085f).Turned(yaw: -13).Moved(0.092f, 0.114f, 0.032f).Tinted(frame)));

    /// <summary>Straight above and round below. The face bends away under it, so that it stands well before the eyes.</summary>
    /// <param name="top">How far up it goes, of half its height.</param>
    static Mesh Lens(Color color, float size, float top, float lift)
    {
        // Offsets from the middle of the lens, before scaling. A top of 1 puts the upper corners
        // at 0.021 and 0.019; -0.25 brings them down to about -0.005, so that layer covers only
        // the lower part of the glass.
        Vector2[] outline = [new(0.031f, top * 0.021f), new(-0.027f, top * 0.019f), new(-0.03f, -0.006f), new(-0.019f, -0.021f),
            new(0.014f, -0.022f), new(0.031f, -0.007f)];
        return new MeshBuilder { Color = color }
            .Polygon(Array.ConvertAll(outline, point => OnFace(0.042f + point.X * size, 0.104f + point.Y * size, lift))).Build("Lens");
    }

    public static Mesh Eyes(Color iris, Color skin, Color brow, bool feminine, float lift)
    {
        var lid = feminine ? Palette.Ink : skin.Darker(0.45f);
        // Each layer lies 0.0012 above the one before, so that they do not flicker through each
        // other: white, iris, pupil, glint, then the lid. The brow ignores the given lift and
        // keeps the default of Stroke.
        return BothSides(Shapes.Combine(
            Spot(Palette.Chalk, new(0.038f, 0.105f), 0.038f, 0.036f, lift + 0.0012f),
            Spot(iris, new(0.0365f, 0.105f), 0.023f, 0.03f, lift + 0.0024f),
            Spot(Palette.Ink, new(0.0365f, 0.105f), 0.013f, 0.018f, lift + 0.0036f),
            Spot(Palette.Chalk, new(0.041f, 0.112f), 0.007f, 0.008f, lift + 0.0048f),
            Stroke(lid, feminine ? 0.008f : 0.005f, new(0.017f, 0.112f), new(0.037f, 0.124f),
                new(feminine ? 0.063f : 0.058f, 0.114f), lift + 0.006f),
            Stroke(brow, feminine ? 0.007f : 0.012f, new(0.016f, 0.14f), new(0.038f, 0.148f), new(0.061f, 0.139f))));
    }

    static Mesh Nose(Color skin)
    {
        var builder = new MeshBuilder { Color = skin.Darker(0.05f) };
        // Only the tip stands out, by 0.021. The other corners lie on the skull, which closes the
        // open back.
        var (bridge, tip) = (OnFace(0, 0.104f, 0), OnFace(0, 0.07f, 0.021f));
        var (left, right) = (OnFace(-0.015f, 0.062f, 0), OnFace(0.015f, 0.062f, 0));
        return builder.Triangle(bridge, left, tip).Triangle(bridge, tip, right).Triangle(tip, left, right).Build("Nose");
    }

    /// <summary>A round mark on the face.</summary>
    public static Mesh Spot(Color color, Vector2 at, float width, float height, float lift, int corners = 8)
    {
        var builder = new MeshBuilder { Color = color };
        var outline = new Vector3[corners];
        for (var i = 0; i < corners; i++)
        {
            // The half step puts flat sides, not corners, at the top and the sides. With four
            // corners the first angle is 45 degrees, so the patch is an upright rectangle about
            // 0.7 times as wide and high as asked.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / corners);
            outline[i] = OnFace(at.X + cos * width / 2, at.Y + sin * height / 2, lift);
        }
        return builder.Polygon(outline).Build("Spot");
    }

    /// <summary>A line on the face, thin at its ends.</summary>
    public static Mesh Stroke(Color color, float thickness, Vector2 from, Vector2 middle, Vector2 to, float lift = 0.0065f)
    {
        const int Parts = 4;
        var builder = new MeshBuilder { Color = color };
        // Each step joins the last pair of edge points to the next one with two triangles, so the
        // starting pair is needed before the loop.
        var (lower, upper) = (Point(0, -1), Point(0, 1));
        for (var i = 1; i <= Parts; i++)
        {
            var (nextLower, nextUpper) = (Point(i, -1), Point(i, 1));
            builder.Triangle(lower, nextLower, nextUpper).Triangle(lower, nextUpper, upper);
            (lower, upper) = (nextLower, nextUpper);
        }
        return builder.Build("Stroke");

        Vector3 Point(int part, int side)
        {
            var t = (float)part / Parts;
            // A quadratic curve that passes through middle, not just towards it. For the mouth the
            // control point is at 0.068 - 0.043 = 0.025, and halfway the height is 0.0215 + 0.0125
            // = 0.034, as given.
            var on = Vector2.Lerp(Vector2.Lerp(from, middle * 2 - (from + to) / 2, t),
                Vector2.Lerp(middle * 2 - (from + to) / 2, to, t), t);
            // Full thickness halfway, 0.3 of it at both ends.
            return OnFace(on.X, on.Y + side * thickness / 2 * (1 - 0.7f * MathF.Abs(t * 2 - 1)), lift);
        }
    }

    /// <summary>
    /// The lift goes straight ahead along z, not away from the slope of the skull, so towards the
    /// sides the real distance to the skin is smaller.
    /// </summary>
    public static Vector3 OnFace(float x, float y, float lift) => new(x, y, Skull.At(y).Front(x) + lift);

    /// <summary>
    /// Keeps the given half too, so anything that touches x = 0 joins its mirror image there.
    /// </summary>
    public static Mesh BothSides(Mesh right) => Shapes.Combine(right, right.Scaled(-1, 1, 1));
}
