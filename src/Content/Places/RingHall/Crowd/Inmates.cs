/*
 * Holds the looks from which the crowd is drawn. Each entry is a Figure, made of a body, a skin
 * and a list of pieces, and is wrapped in an Extra that builds its meshes only when they are first
 * asked for, so filling the table models nothing yet. Stand picks from the table at random, so
 * several onlookers can share one Extra and with it the same meshes and joints.
 */
using Content.People;

namespace Content.Places.RingHall.Crowd;

/// <summary>Who lives here. The cloth is the same for all, and everybody wears it in his own way.</summary>
static class Inmates
{
    static readonly Color[] skins = Palette.Skins;
    static readonly Color orange = Palette.Orange, white = Palette.Chalk, black = Palette.Ink, denim = Color.Hex(0x4A78A8);
    static readonly Color brown = Palette.DarkWood, grey = Palette.Steel, red = Hair.Red, blond = Hair.Blond;

    /// <summary>
    /// Static fields are filled from top to bottom, so the colours have to stay above this table:
    /// further down, skins would still be null here and the type would fail to initialise. Indices
    /// go up to 4, so Palette.Skins needs at least five entries. Plimsolls may stand below because
    /// it is a property, run at each use.
    /// </summary>
    public static readonly Extra[] All = Array.ConvertAll<Figure, Extra>(
    [
        new(Physique.Man, skins[0], 1, Faces.Man(skins[0], brown), Hair.Short(brown), Tops.Shirt(orange),
            Bottoms.Trousers(orange), Plimsolls),
        new(Physique.Heavy, skins[2], 1.02f, Faces.Man(skins[2], black), Hair.Beard(black), Tops.TankTop(white),
            Bottoms.Trousers(orange), Plimsolls),
        new(Physique.Hero, skins[4], 1.05f, Faces.Man(skins[4], black), Tops.TShirt(white), Bottoms.Trousers(orange), Plimsolls),
        new(Physique.Man, skins[1], 0.97f, Faces.Man(skins[1], black), Hair.Cropped(black), Extras.Beanie(denim.Darker(0.3f)),
            Striped(white, Palette.Slate), Bottoms.Trousers(denim), Plimsolls),
        new(Physique.Man with { Waist = 0.9f }, skins[3], 0.99f, Faces.Man(skins[3], black), Hair.Curls(black), Tops.Shirt(denim),
            Bottoms.Trousers(denim), Plimsolls),
        new(Physique.Heavy, skins[0], 0.96f, Faces.Man(skins[0], red), Hair.Beard(red), Hair.Cropped(red), Tops.Shirt(orange),
            Bottoms.Trousers(orange), Plimsolls),
        new(Physique.Hero, skins[1], 1.03f, Faces.Man(skins[1], blond), Hair.Quiff(blond), Tops.TankTop(grey.Lighter(0.2f)),
            Bottoms.Trousers(denim), Plimsolls),
        new(Physique.Man, skins[2], 0.94f, Faces.Man(skins[2], grey), Hair.Beard(grey), Hair.Short(grey),
            Striped(white, Palette.Slate), Bottoms.Trousers(Palette.Slate), Plimsolls),
        new(Physique.Man, skins[4], 1, Faces.Man(skins[4], black), Hair.Short(black), Extras.Cap(orange), Tops.TShirt(orange),
            Bottoms.Trousers(orange.Darker(0.1f)), Plimsolls),
    ], figure => new(figure));

    static Piece Plimsolls => Shoes.Sneakers(white, black);

    /// <summary>From a time when cloth was cheaper than paint.</summary>
    static Piece Striped(Color ground, Color stripes) =>
        new("Striped shirt", Skin.Torso | Skin.Shoulders | Skin.UpperArms, (into, body) =>
    {
        Tops.Shirt(into, body, ground, 0.36f, 0.013f);
        // The bands are 0.05 long and start 0.1 apart: 0.94 to 0.99, then 1.04 to 1.09, up to 1.34
        // to 1.39. The 0.05 left between two of them shows the ground colour.
        for (var stripe = 0; stripe < 5; stripe++)
            into.Tube(Chain.Hem, stripes, body.Trunk.Cut(0.94f + stripe * 0.1f, 0.99f + stripe * 0.1f, 0.018f));
        into.Tubes(Chain.LeftArm, stripes, body.Arm.Cut(-0.12f, -0.18f, 0.018f))
            .Tubes(Chain.LeftArm, stripes, body.Arm.Cut(-0.24f, -0.3f, 0.018f));
    });
}
