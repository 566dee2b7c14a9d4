/*
 * Holds the wardrobes from which people of the city are dressed, as arrays of Cloth sorted by
 * kind. Top, Bottom and Some turn one shape and a list of colours into one Cloth per colour, and
 * the wardrobes are spread together from their results. All of it is made once, when the class is
 * first used, and then shared. ForMen and ForWomen list the wardrobes for ordinary people; Sport
 * and Gang stand apart from them. HasSkirts tells by identity whether a wardrobe is one of the two
 * with skirts or dresses.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>What the people of the city own. Whatever one of them takes out of it goes together.</summary>
static class StreetWear
{
    /// <summary>
    /// Static fields are set from top to bottom, so the colours must stand before the clothes, and
    /// the shared clothes before the wardrobes that spread them. A wardrobe moved above jeans or
    /// caps would spread null and fail when the class is first used.
    /// </summary>
    static readonly Color black = Palette.Ink, denim = Color.Hex(0x2F4E78), khaki = Color.Hex(0xB79F74), olive = Color.Hex(0x4A5B3A);

    /// <summary>
    /// The colour of the trousers returns as the second colour of the sneakers, so the two match
    /// whichever of the three is taken.
    /// </summary>
    static readonly Cloth[] jeans =
        Bottom(color => [Bottoms.Jeans(color), Shoes.Sneakers(Palette.Chalk, color)], denim, Palette.Slate, black);
    static readonly Cloth[] caps = Some(ClothesKind.Hat, Extras.Cap, Palette.Red, Palette.Teal, denim);
    static readonly Cloth[] sunglasses = Some(ClothesKind.Glasses, Extras.Glasses, Palette.Iron, Palette.Red);
    static readonly Cloth[] rucksacks = Some(ClothesKind.Backpack, Packs.Daypack, Palette.Orange, Palette.Pine);

    /// <summary>
    /// Any top must suit any bottom and any cap, since they are chosen apart: seven tops and five
    /// bottoms already make 35 pairs. This wardrobe serves men and women alike, so a skirt in it
    /// would reach both, and HasSkirts would still say no.
    /// </summary>
    static readonly Cloth[] everyday =
    [
        .. Top(Tops.TShirt, Palette.Red, Palette.Mint, Palette.Chalk, Palette.Teal),
        .. Top(Tops.Shirt, Palette.Haze, Palette.Brick, Palette.Pine),
        .. jeans, .. Bottom(color => [Bottoms.Shorts(color), Shoes.Sneakers(Palette.Orange, Palette.Chalk)], khaki, olive), .. caps,
    ];

    static readonly Cloth[] office =
    [
        .. Top(color => Tops.Jacket(color, Palette.Chalk), Palette.Slate, black, Palette.Sand, Palette.Brick.Darker(0.3f)),
        .. Top(Tops.Shirt, Palette.Chalk, Palette.Haze),
        .. Bottom(color => [Bottoms.Trousers(color), Shoes.Flats(black)], Palette.Slate.Darker(0.15f), black, khaki),
        .. Some(ClothesKind.Glasses, Extras.Glasses, Palette.Iron),
    ];

    /// <summary>
    /// The only wardrobe with something for the back. Joggers and sneakers get the same colour
    /// within one Cloth, as they could not be matched if they were separate entries.
    /// </summary>
    static readonly Cloth[] young =
    [
        .. Top(Tops.Hoodie, Palette.Yellow, Palette.Lilac, Palette.Slate, Palette.Red),
        .. Top(color => Tops.Jersey(Palette.Chalk, color), Palette.Blue, Palette.Red),
        .. jeans, .. Bottom(color => [Bottoms.Joggers(black, color), Shoes.Sneakers(color, Palette.Chalk)], Palette.Yellow, Palette.Chalk,
            Palette.Sea),
        .. Some(ClothesKind.Hat, Extras.Beanie, Palette.Red, Palette.Slate, Palette.Yellow), .. rucksacks,
    ];

    static readonly Cloth[] skirts =
    [
        .. Top(Tops.Shirt, Palette.Teal, Palette.Chalk, Palette.Rose, Palette.Butter), .. Top(Tops.TankTop, Palette.Violet, Palette.Red),
        .. Bottom(color => [Bottoms.Skirt(color), Shoes.Flats(Palette.Brick)], Palette.Butter, denim, Palette.Slate, Palette.Terracotta),
        .. sunglasses,
    ];

    /// <summary>
    /// A dress counts as a shirt, and the entries of the kind Pants hold nothing but shoes. So
    /// whoever takes one of both is fully dressed and wears no trousers under the dress.
    /// </summary>
    static readonly Cloth[] dresses =
    [
        .. Top(Bottoms.Dress, Palette.Violet, Palette.Haze, Palette.Red, Palette.Yellow, Palette.Pine, Palette.Rose),
        .. Bottom(color => [Shoes.Flats(color)], Palette.Gold, Palette.Chalk, black),
        .. Some(ClothesKind.Hat, color => Extras.SunHat(Palette.Sand, color), Palette.Red, Palette.Sea),
    ];

    /// <summary>For a run and nothing else.</summary>
    public static readonly Cloth[] Sport =
    [
        .. Top(Tops.TankTop, Palette.Orange, Palette.Mint, Palette.Yellow, Palette.Rose),
        .. Bottom(color => [Bottoms.Shorts(color), Shoes.Sneakers(Palette.Chalk, Palette.Red)], black, Palette.Slate, Palette.Blue),
        .. caps,
    ];

    /// <summary>Those who wear it want to be known by it.</summary>
    public static readonly Cloth[] Gang =
    [
        .. Top(Tops.Hoodie, black, Palette.Violet.Darker(0.45f)), .. Top(color => Tops.Jacket(color, Palette.Violet), black),
        .. Top(Tops.TankTop, black),
        .. Bottom(color => [Bottoms.Jeans(color), Shoes.Boots(black)], black, Palette.Slate),
        .. Some(ClothesKind.Hat, Extras.Beanie, Palette.Violet, black), .. sunglasses,
    ];

    /// <summary>
    /// These hold the very arrays from above, not copies, and HasSkirts depends on that.
    /// </summary>
    public static readonly Cloth[][] ForMen = [everyday, young, office], ForWomen = [skirts, everyday, dresses, office, young];

    /// <summary>
    /// Compares references, not contents: a copy or a filtered version of skirts gives false. Pass
    /// the array as it came from ForWomen.
    /// </summary>
    public static bool HasSkirts(Cloth[] wardrobe) => wardrobe == skirts || wardrobe == dresses;

    static Cloth[] Top(Func<Color, Piece> shape, params Color[] colors) => Some(ClothesKind.Shirt, shape, colors);

    /// <summary>With the shoes that belong to them.</summary>
    static Cloth[] Bottom(Func<Color, Piece[]> shape, params Color[] colors) =>
        Array.ConvertAll(colors, color => new Cloth("trousers", ClothesKind.Pants, 0, shape(color)));

    /// <summary>
    /// The shape is called once per colour, here and not when somebody dresses, so wearers of an
    /// entry share its piece. Without colours the result is an empty array.
    /// </summary>
    static Cloth[] Some(ClothesKind kind, Func<Color, Piece> shape, params Color[] colors) =>
        Array.ConvertAll(colors, color => new Cloth(kind.ToString(), kind, 0, shape(color)));
}
