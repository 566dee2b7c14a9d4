/*
 * Makes the glasses that people wear, as pieces bound to the head bone. The methods marked
 * Wearable name a kind and its colours; the attribute turns what they return into a scene object
 * under "Clothes/" plus the id. Two of them take their shape from Extras, the others from Round,
 * Stars or Strapped here. Round and Stars model only the right glass and hand it to OnEars, which
 * adds half a bridge and one temple and mirrors the whole. Strapped works without a mirror, with
 * rings cut from the skull.
 */
using Content.People;
using static Content.People.Faces;

namespace Content.Wardrobe;

static class Spectacles
{
    [Wearable("sunglasses", ClothesKind.Glasses)]
    static Piece Sunglasses() => Extras.Glasses(Palette.Iron);

    [Wearable("redSunglasses", ClothesKind.Glasses)]
    static Piece RedSunglasses() => Extras.Glasses(Palette.Red);

    [Wearable("roundGlasses", ClothesKind.Glasses)]
    static Piece RoundGlasses() => Round(Palette.Gold, Palette.Haze);

    [Wearable("pinkGlasses", ClothesKind.Glasses)]
    static Piece PinkGlasses() => Round(Palette.Slate, Palette.Rose);

    [Wearable("goggles", ClothesKind.Glasses)]
    static Piece Goggles() => Strapped(Palette.Ink, Palette.Orange);

    [Wearable("seaGoggles", ClothesKind.Glasses)]
    static Piece SeaGoggles() => Strapped(Palette.Chalk, Palette.Sea);

    [Wearable("starGlasses", ClothesKind.Glasses)]
    static Piece StarGlasses() => Stars(Palette.Yellow, Palette.Ink);

    [Wearable("violetStarGlasses", ClothesKind.Glasses)]
    static Piece VioletStarGlasses() => Stars(Palette.Violet, Palette.Lilac);

    public static Piece Round(Color frame, Color glass) => OnEars("Round glasses", frame, Shapes.Combine(
        Spot(frame, new(0.04f, 0.102f), 0.064f, 0.062f, 0.01f, 12), Spot(glass, new(0.04f, 0.102f), 0.05f, 0.048f, 0.0125f, 12)));

    /// <summary>
    /// The glass lies over the frame: its corners have a lift of 0.014, while the frame's raised
    /// middle reaches only 0.011 + 0.002 = 0.013. Bringing the two lifts closer lets the frame show
    /// through.
    /// </summary>
    public static Piece Stars(Color frame, Color glass) => OnEars("Star glasses", frame,
        Shapes.Combine(Star(frame, 0.046f, 0.011f), Star(glass, 0.03f, 0.014f)));

    /// <param name="right">The right glass; the left one is its mirror image.</param>
    static Piece OnEars(string name, Color frame, Mesh right) =>
        new(name, Skin.None, (into, _) => into.Piece(HumanBone.Head, BothSides(Shapes.Combine(
        right, Stroke(frame, 0.008f, new(0, 0.108f), new(0.008f, 0.111f), new(0.016f, 0.108f), 0.014f),
        Shapes.Box(0.005f, 0.008f, 0.08f).Turned(yaw: -13).Moved(0.094f, 0.112f, 0.03f).Tinted(frame)))));

    static Mesh Star(Color color, float radius, float lift)
    {
        const int Points = 5;
        var builder = new MeshBuilder { Color = color };
        var middle = OnFace(0.042f, 0.102f, lift + 0.002f);
        // A fan of ten triangles around the middle. The last one asks for Corner(10), which is a
        // full turn after Corner(0) and just as even, so the outline closes without a special
        // case.
        for (var i = 0; i < Points * 2; i++)
            builder.Triangle(middle, Corner(i), Corner(i + 1));
        return builder.Build("Star");

        Vector3 Corner(int i)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / Points);
            // Odd corners are tips and even ones notches at half the radius: corner 0 stands at 18
            // degrees with 0.023 for a radius of 0.046, corner 1 at 54 degrees with the full
            // 0.046.
            var reach = i % 2 == 0 ? radius * 0.5f : radius;
            return OnFace(0.042f + cos * reach, 0.102f + sin * reach, lift);
        }
    }

    /// <summary>Bulges before the eyes; its back lies inside the head.</summary>
    public static Piece Strapped(Color strap, Color glass) => new("Goggles", Skin.None, (into, _) => into
        .Tube(Chain.Head, strap, Skull.Cut(0.098f, 0.118f, 0.013f))
        .Tube(Chain.Head, strap, Before(0.072f, 0.138f, 0.004f, 0.014f))
        .Tube(Chain.Head, glass, Before(0.08f, 0.13f, 0.002f, 0.0195f)));

    /// <summary>
    /// Moves the rings forward without making them larger, so the front comes out of the face by as
    /// much as the back sinks into it. The glass ends at 0.0195 + 0.002 = 0.0215, ahead of its
    /// frame at 0.014 + 0.004 = 0.018.
    /// </summary>
    static Ring[] Before(float from, float to, float thickness, float ahead) =>
        Array.ConvertAll(Skull.Cut(from, to, thickness), ring => ring with { Z = ring.Z + ahead });
}
