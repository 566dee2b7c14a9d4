/*
 * Makes lists of hair and beards as priced clothes, with hair in the person's own colour unless
 * the cut is dyed. The lists for men and women begin with a free cut of their own and go on with
 * the shared ones. Their order matters, since HeroWardrobe.Fill puts on whichever comes first.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>What a hairdresser can make of somebody.</summary>
static class Haircuts
{
    public static Cloth[] ForMen(Color own) => [Cut("windswept", 0, Hair.Windswept(own)), .. ForAll(own)];

    public static Cloth[] ForWomen(Color own) => [Cut("ponytail", 0, Hair.Ponytail(own)), Cut("bob", 60, Hair.Bob(own)), .. ForAll(own)];

    public static Cloth Knot(Color own) => Cut("knot", 0, Hair.Bun(own));

    static Cloth[] ForAll(Color own) =>
    [
        Cut("short", 30, Hair.Short(own)), Cut("cropped", 30, Hair.Cropped(own)),
        Cut("quiff", 60, Hair.Quiff(own)), Cut("curls", 90, Hair.Curls(own)), Cut("blondCurls", 140, Hair.Curls(Hair.Blond)),
        Cut("long", 90, Hair.Long(own)), Cut("pinkMohawk", 400, Mohawk(own, Palette.Rose.Darker(0.1f))),
        Cut("greenMohawk", 400, Mohawk(own, Palette.Green)),
    ];

    public static Cloth[] Beards(Color own) =>
    [
        new("shaved", ClothesKind.Beard, 0), new("beard", ClothesKind.Beard, 40, Hair.Beard(own)),
        new("moustache", ClothesKind.Beard, 40, Moustache(own.Darker(0.15f))),
    ];

    static Cloth Cut(string id, int price, Piece hair) => new(id, ClothesKind.Hair, price, hair);

    /// <summary>
    /// The stroke begins at -0.008, past the middle of the face, so that it and its mirror image
    /// overlap and leave no gap under the nose.
    /// </summary>
    public static Piece Moustache(Color color) => new("Moustache", Skin.None, (into, _) => into.Piece(HumanBone.Head,
        Faces.BothSides(Faces.Stroke(color, 0.022f, new(-0.008f, 0.055f), new(0.018f, 0.055f), new(0.044f, 0.042f), 0.009f))));

    /// <summary>Lies down under a hat.</summary>
    public static Piece Mohawk(Color own, Color dyed) => new("Mohawk", Skin.None, (into, body) =>
    {
        // The cropped hair is cut in any case; the comb is added only where the crown shows.
        // Without headroom it shrinks to 0.86 of its height, so its highest point sinks from 0.345
        // to about 0.297.
        Hair.Cropped(own).Cut(into, body);
        if (into.Shows(Skin.Crown))
            into.Piece(HumanBone.Head, Comb().Scaled(1, into.Shows(Skin.Headroom) ? 1 : 0.86f, 1).Tinted(dyed));
    });

    /// <summary>
    /// The outline is drawn from the side and is 0.03 thick; the quarter turn sets it along the
    /// head, not across it.
    /// </summary>
    static Mesh Comb() => Shapes.Extrusion([new(-0.125f, 0.07f), new(-0.175f, 0.13f), new(-0.15f, 0.17f), new(-0.165f, 0.235f),
        new(-0.11f, 0.25f), new(-0.1f, 0.315f), new(-0.045f, 0.29f), new(-0.01f, 0.345f), new(0.035f, 0.3f), new(0.085f, 0.325f),
        new(0.095f, 0.265f), new(0.14f, 0.25f), new(0.105f, 0.185f), new(0.04f, 0.2f), new(-0.06f, 0.19f)], 0.03f).Turned(yaw: -90);
}
