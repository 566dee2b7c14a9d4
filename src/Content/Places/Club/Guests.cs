/*
 * Defines the guests of the club as templates, each registered under its path; DiscJockey fetches
 * Nova by hers. A guest's method lists a physique, a skin and the pieces worn, and Guest turns
 * that figure into a living object with the dancer's animator. The headphones are the one piece
 * modelled here, from a pipe and two cups.
 */
using Content.People;

namespace Content.Places.Club;

/// <summary>People who dressed up for the night.</summary>
static class Guests
{
    /// <summary>
    /// Shared by clothes, hair and faces alike, so a new shade here changes many guests at once.
    /// </summary>
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, blond = Hair.Blond;

    /// <summary>The one at the desk.</summary>
    [Template("Club/Guests/Nova")]
    static SceneObject DiscJockey() => Guest("Nova", new(Physique.Woman, Palette.Skins[3], 0.98f,
        Faces.Woman(Palette.Skins[3], black), Hair.Bob(ClubColors.Azure.Darker(0.2f)), Headphones(), Tops.TankTop(Palette.Chalk),
        Bottoms.Jeans(black), Shoes.Sneakers(ClubColors.Pink, Palette.Chalk)));

    /// <summary>
    /// The dress takes the place of both top and bottoms, so no top is listed. The skin is given
    /// twice, to the figure and to the face, and both have to be the same or the face would stand
    /// out.
    /// </summary>
    [Template("Club/Guests/Silver")]
    static SceneObject Silver() => Guest("Silver", new(Physique.Woman, Palette.Skins[1], 0.95f,
        Faces.Woman(Palette.Skins[1], black), Hair.Long(black), Bottoms.Dress(Color.Hex(0xD8DEF2)), Shoes.Boots(Palette.Chalk)));

    [Template("Club/Guests/Ruby")]
    static SceneObject Ruby() => Guest("Ruby", new(Physique.Woman, Palette.Skins[4], 0.97f,
        Faces.Woman(Palette.Skins[4], black), Hair.Bun(black), Bottoms.Dress(Color.Hex(0xE0275A)), Shoes.Flats(Palette.Gold)));

    [Template("Club/Guests/Comet")]
    static SceneObject Comet() => Guest("Comet", new(Physique.Woman, Palette.Skins[0], 0.93f,
        Faces.Woman(Palette.Skins[0], brown, Palette.Leaf), Hair.Ponytail(Color.Hex(0xFF6FB5)), Tops.TankTop(black),
        Bottoms.Skirt(Color.Hex(0x2FD0C8)), Shoes.Boots(black)));

    [Template("Club/Guests/Gilt")]
    static SceneObject Gilt() => Guest("Gilt", new(Physique.Man, Palette.Skins[4], 1.02f,
        Faces.Man(Palette.Skins[4], black), Hair.Cropped(black), Extras.Glasses(Palette.Gold), Tops.Jacket(Palette.Gold, black),
        Bottoms.Trousers(black), Shoes.Flats(Palette.Chalk)));

    [Template("Club/Guests/Indigo")]
    static SceneObject Indigo() => Guest("Indigo", new(Physique.Man, Palette.Skins[2], 1,
        Faces.Man(Palette.Skins[2], black), Hair.Quiff(black), Tops.Shirt(Color.Hex(0x5B4BE0)),
        Bottoms.Trousers(Palette.Chalk.Darker(0.1f)), Shoes.Sneakers(Palette.Chalk, ClubColors.Pink)));

    /// <summary>
    /// The with expression copies the physique, so the change to the arms stays with this guest and
    /// leaves Physique.Hero as it is.
    /// </summary>
    [Template("Club/Guests/Spark")]
    static SceneObject Spark() => Guest("Spark", new(Physique.Hero with { Arms = 1.05f }, Palette.Skins[0], 1.01f,
        Faces.Man(Palette.Skins[0], blond, Palette.Blue), Hair.Quiff(blond), Tops.TankTop(Color.Hex(0xFFB52E)),
        Bottoms.Jeans(black), Shoes.Sneakers(Palette.Red, Palette.Chalk)));

    /// <summary>
    /// Wears two hair pieces at once, the beard and the cropped hair; a figure isn't held to one
    /// piece of a kind.
    /// </summary>
    [Template("Club/Guests/Velvet")]
    static SceneObject Velvet() => Guest("Velvet", new(Physique.Heavy with { Waist = 1.3f }, Palette.Skins[3], 0.99f,
        Faces.Man(Palette.Skins[3], black), Hair.Beard(black), Hair.Cropped(black),
        Tops.Jacket(ClubColors.Velvet.Lighter(0.1f), Palette.Chalk), Bottoms.Trousers(black), Shoes.Flats(black)));

    [Template("Club/Guests/Jade")]
    static SceneObject Jade() => Guest("Jade", new(Physique.Woman, Palette.Skins[2], 0.96f,
        Faces.Woman(Palette.Skins[2], brown), Hair.Bob(brown), Tops.Shirt(Color.Hex(0x18A878)), Bottoms.Trousers(Palette.Chalk),
        Shoes.Flats(Palette.Gold)));

    [Template("Club/Guests/Onyx")]
    static SceneObject Onyx() => Guest("Onyx", new(Physique.Man, Palette.Skins[1], 1.01f,
        Faces.Man(Palette.Skins[1], brown), Hair.Short(brown), Tops.Jacket(black, Color.Hex(0xE0275A)), Bottoms.Jeans(black),
        Shoes.Boots(black)));

    [Template("Club/Guests/Coral")]
    static SceneObject Coral() => Guest("Coral", new(Physique.Woman, Palette.Skins[0], 0.95f,
        Faces.Woman(Palette.Skins[0], blond, Palette.Blue), Hair.Long(blond), Bottoms.Dress(Color.Hex(0xFF8A5C)),
        Shoes.Flats(Palette.Chalk)));

    /// <summary>
    /// One mesh on the head bone, so band and cups follow the head together. The pipe is turned
    /// upright before it is scaled, so the 1.08 stretches its height: 0.145 becomes about 0.157.
    /// The rubber tint belongs to the pipe's chain alone, and the cups keep their pink.
    /// </summary>
    static Piece Headphones() => new("Headphones", Skin.None, (into, _) => into.Piece(HumanBone.Head, Shapes.Combine(
        Cup(-1), Cup(1), Shapes.Pipe(0.145f, 0.128f, 0.045f, 16).Turned(pitch: 90).Scaled(1, 1.08f, 1).Moved(0, 0.13f, 0.01f)
            .Tinted(Palette.Rubber))));

    /// <summary>
    /// Side is -1 or 1 and mirrors the cup. At 0.135 it sits between the band's radii of 0.128 and
    /// 0.145, and the roll of 90 lays its axis across the head.
    /// </summary>
    static Mesh Cup(int side) => Shapes.Cylinder(0.055f, 0.06f, 10).Turned(roll: 90)
        .Moved(side * 0.135f, 0.1f, 0.01f).Tinted(ClubColors.Pink);

    /// <summary>
    /// Gives each guest the same tag, layer and animator, so a new guest only needs a figure and a
    /// template path.
    /// </summary>
    static SceneObject Guest(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Dancer");
}
