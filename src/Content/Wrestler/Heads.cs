/*
 * Makes the wrestler's choices for the head: faces, hair, beards, glasses and masks. Each method
 * with a WrestlerItem attribute gives one choice under an id, and returns a Piece that draws
 * itself when it is cut, or null. Face and RingMask are the shared builders; both add small
 * coloured shapes to the head bone, over the features or the mask shell that they cut first.
 */
using Content.People;
using Content.Wardrobe;
using static App.Clothing.CustomizationItemTypes;
using static Content.People.Faces;

namespace Content.Wrestler;

/// <summary>Two faces, and what grows on them or is put before them.</summary>
static class Heads
{
    /// <summary>
    /// Shared so that brows, beards and hair match: dark goes with one face, copper with the other.
    /// </summary>
    static readonly Color dark = Palette.Ink.Lighter(0.08f), blond = Hair.Blond, copper = Hair.Red;

    [WrestlerItem("rockyFace", Head, 0)]
    static Piece Rocky() => Face(dark, Palette.Sea,
        Stroke(Palette.Chalk.Darker(0.1f), 0.006f, new(0.03f, 0.165f), new(0.043f, 0.15f), new(0.05f, 0.13f), 0.008f));

    /// <summary>Somebody hit him, and was sorry.</summary>
    [WrestlerItem("scarredFace", Head, 0)]
    static Piece Scarred() => Face(copper, Palette.Leaf, Shapes.Combine(
        Stroke(WrestlerBody.Tan.Darker(0.35f), 0.008f, new(-0.03f, 0.16f), new(-0.04f, 0.11f), new(-0.058f, 0.06f), 0.009f),
        Stroke(WrestlerBody.Tan.Darker(0.35f), 0.006f, new(0.03f, 0.028f), new(0.045f, 0.022f), new(0.06f, 0.03f), 0.007f)));

    /// <summary>
    /// Null is a choice of its own here: it has an id like the others, but nothing is cut for it.
    /// </summary>
    [WrestlerItem("bald", Haircut, 0)]
    static Piece? Bald() => null;

    [WrestlerItem("blondMohawk", Haircut, 0)]
    static Piece BlondMohawk() => Haircuts.Mohawk(dark, blond);

    [WrestlerItem("mane", Haircut, 120)]
    static Piece Mane() => Hair.Long(dark);

    [WrestlerItem("copperHair", Haircut, 180)]
    static Piece CopperHair() => Hair.Windswept(copper);

    [WrestlerItem("cleanChin", CustomizationItemTypes.Beard, 0)]
    static Piece? CleanChin() => null;

    [WrestlerItem("horseshoe", CustomizationItemTypes.Beard, 0)]
    static Piece Horseshoe() => new("Horseshoe", Skin.None, (into, body) =>
    {
        // Cuts a whole other piece into the same target, so the moustache and the strokes down
        // beside the mouth become one piece.
        Haircuts.Moustache(dark).Cut(into, body);
        into.Piece(HumanBone.Head, BothSides(Stroke(dark, 0.024f, new(0.042f, 0.046f), new(0.046f, 0.02f), new(0.043f, -0.012f), 0.009f)));
    });

    [WrestlerItem("darkBeard", CustomizationItemTypes.Beard, 60)]
    static Piece DarkBeard() => Hair.Beard(dark);

    [WrestlerItem("copperBeard", CustomizationItemTypes.Beard, 60, Length = 1)]
    static Piece CopperBeard() => Hair.Beard(copper);

    [WrestlerItem("noShades", Glass, 0)]
    static Piece? NoGlasses() => null;

    [WrestlerItem("ringShades", Glass, 80)]
    static Piece Shades() => Extras.Glasses(Palette.Iron);

    [WrestlerItem("ringGoggles", Glass, 260)]
    static Piece Goggles() => Spectacles.Strapped(Palette.Ink, Palette.Yellow);

    [WrestlerItem("ringStars", Glass, 650)]
    static Piece Stars() => Spectacles.Stars(Palette.Red, Palette.Ink);

    [WrestlerItem("noRingMask", CustomizationItemTypes.Mask, 0)]
    static Piece? NoMask() => null;

    /// <summary>
    /// Two strokes make a zigzag: the first runs from x 0.022 to -0.012, the second from -0.014
    /// back to 0.018, both falling. It isn't mirrored as the signs of the other masks are, since
    /// that would turn the bolt into a cross.
    /// </summary>
    [WrestlerItem("boltMask", CustomizationItemTypes.Mask, 200)]
    static Piece Bolt() => RingMask("Bolt mask", Palette.Blue, Palette.Yellow, Shapes.Combine(
        Stroke(Palette.Yellow, 0.026f, new(0.022f, 0.165f), new(0.01f, 0.15f), new(-0.012f, 0.138f), 0.018f),
        Stroke(Palette.Yellow, 0.026f, new(-0.014f, 0.148f), new(0, 0.132f), new(0.018f, 0.122f), 0.019f)));

    /// <summary>
    /// Only one horn is described, at positive x; BothSides gives the other.
    /// </summary>
    [WrestlerItem("bullMask", CustomizationItemTypes.Mask, 480)]
    static Piece Bull() => RingMask("Bull mask", Palette.Brick, Palette.Ink, BothSides(
        Shapes.Cone(0.026f, 0.12f, 8).Turned(roll: -52).Moved(0.118f, 0.185f, 0.05f).Tinted(Palette.Chalk)));

    [WrestlerItem("goldenMask", CustomizationItemTypes.Mask, 1600)]
    static Piece Golden() => RingMask("Golden mask", Palette.Gold, Palette.Red, BothSides(Shapes.Combine(
        Stroke(Palette.Red, 0.016f, new(0.034f, 0.07f), new(0.06f, 0.055f), new(0.082f, 0.07f), 0.017f),
        Stroke(Palette.Red, 0.016f, new(0.03f, 0.05f), new(0.05f, 0.03f), new(0.074f, 0.042f), 0.017f))));

    static Piece Face(Color hair, Color eyes, Mesh marks) => new("ch_face", Skin.None, (into, _) =>
    {
        Features(into, WrestlerBody.Tan, hair, eyes, feminine: false);
        // The stroke added here is the eyebrow. It has the face's own hair colour, so it stays as
        // it is whatever haircut is chosen.
        into.Piece(HumanBone.Head,
            Shapes.Combine(marks, BothSides(Stroke(hair, 0.018f, new(0.012f, 0.13f), new(0.037f, 0.144f), new(0.066f, 0.146f), 0.0085f))));
    });

    /// <summary>As it is worn in the ring: eyes and mouth look out, and the hair stays free.</summary>
    static Piece RingMask(string name, Color cloth, Color trim, Mesh sign) => new(name, Skin.None, (into, _) =>
    {
        Masks.Shell(into, cloth);
        // What lies on top has the greater distance: the trim has 0.0165, the skin around the
        // mouth 0.018, the eyes 0.0185 and the lips 0.0195. With equal numbers they would flicker
        // through each other.
        into.Piece(HumanBone.Head, Shapes.Combine(
            BothSides(Spot(trim, new(0.039f, 0.106f), 0.062f, 0.056f, 0.0165f, 10)),
            Eyes(Palette.DarkWood, WrestlerBody.Tan, trim, feminine: false, 0.0185f),
            Spot(trim, new(0, 0.037f), 0.082f, 0.04f, 0.0165f, 10), Spot(WrestlerBody.Tan, new(0, 0.037f), 0.064f, 0.024f, 0.018f, 10),
            Stroke(Palette.Brick.Darker(0.2f), 0.007f, new(-0.026f, 0.039f), new(0, 0.035f), new(0.026f, 0.039f), 0.0195f), sign));
    });
}
