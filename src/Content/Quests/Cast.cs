/*
 * Makes the people of the story and fixes where they stand. Friends dresses the same six for two
 * occasions: Build sets them at their places in the city, listening, and Gathered lines them up
 * with the givers, clapping and switched off. The places are reckoned once, but the gunsmith,
 * Crane and the two passengers are built anew at each reading, so whoever needs the same person
 * twice has to keep him.
 */
using Content.Bystanders;
using Content.City.Ground;
using Content.City.Plan;
using Content.Clips.Streets;
using Content.People;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>Those of whom the story tells, each known by his clothes. Whoever looks for one of them finds him at his place.</summary>
static class Cast
{
    /// <summary>
    /// Indexed up to 4 below, so the palette has to hold five at least. Body and face are given the
    /// same index, or they would differ in colour.
    /// </summary>
    static readonly Color[] skins = Palette.Skins;
    static readonly Color grey = Palette.Steel, brown = Palette.DarkWood, black = Palette.Ink;

    /// <summary>
    /// Fixed in the city's coordinates, with only the height taken from the slab; he doesn't move
    /// along when the plan changes, as those placed with Errand.By do.
    /// </summary>
    public static Vector3 Reader { get; } = new(604, BlockSlab.Height, 690);

    public static Vector3 Printer { get; } = new(744, BlockSlab.Height, 598);

    /// <summary>At the water, where he can see his cranes.</summary>
    public static Vector3 Foreman { get; } = new(962, BlockSlab.Height, 214);

    /// <summary>Before his shop, but not in its door.</summary>
    public static Vector3 Tailor { get; } = Errand.By(PlaceKind.ClothesShop, 0, -7, 5.5f);

    public static Vector3 Doorman { get; } = Errand.By(PlaceKind.Casino, 0, 6, 1);

    /// <summary>
    /// 12 metres to the right of the hospital and 8 ahead, turned with it: at a yaw of 90 that is 8
    /// along x and -12 along z.
    /// </summary>
    public static Vector3 Professor { get; } = Errand.By(PlaceKind.Hospital, 0, 12, 8);

    /// <summary>
    /// In the order of Friends, since Build pairs them by position alone. It has to stay below the
    /// six properties: static values are set from top to bottom, and a place read too early would
    /// be zero.
    /// </summary>
    static readonly (Vector3 Place, float Yaw)[] places =
        [(Reader, 90), (Printer, 180), (Foreman, 330), (Tailor, 60), (Doorman, 90), (Professor, 180)];

    /// <summary>
    /// Zip would silently leave out a friend for whom there is no place.
    /// </summary>
    public static SceneObject[] Build() => [.. Friends(Meeting.Listen).Zip(places, static (friend, at) => friend.At(at.Place, at.Yaw))];

    /// <summary>They clap, in two rows that he walks through.</summary>
    /// <param name="around">Where he will stand, with the railing to his right.</param>
    public static SceneObject[] Gathered(Vector3 around)
    {
        // Lane is counted from the middle to the first on either side, so 6.8 metres stay open
        // between the two.
        const float FromRailing = 1.2f, Lane = 3.4f, Apart = 1.5f;
        // Nora has something to say, and nobody stands between.
        SceneObject[] all = [.. Givers.Friends(Leisure.Applaud), .. Friends(Leisure.Applaud)];
        for (var i = 0; i < all.Length; i++)
        {
            // Even numbers go to the side of -1, odd ones to that of 1, and each pair stands
            // farther out. Number 5 has side 1 and row 2: 1.9 along x and 6.4 along z from the
            // middle.
            var (side, row) = (i % 2 * 2 - 1, i / 2);
            // Each side looks across at the other, turned ten degrees towards smaller x, where he
            // stands.
            all[i].At(around + new Vector3(FromRailing + row * 0.35f, 0, side * (Lane + row * Apart)), side > 0 ? 190 : 350)
                .Lingering();
            // Nobody is seen until the caller switches them on.
            all[i].Active = false;
        }
        return all;
    }

    /// <summary>Behind his counter at any hour.</summary>
    public static SceneObject Gunsmith => Person("Gunsmith", Physique.Heavy, skins[1], Meeting.Listen, Faces.Man(skins[1], grey),
        Hair.Beard(grey), Extras.Cap(Palette.Leaf.Darker(0.3f)), Tops.Shirt(Palette.Terracotta), Bottoms.Trousers(Palette.Ink),
        Shoes.Boots(black)).Speaking(Speakers.Gunsmith);

    /// <summary>She has no need to shout.</summary>
    public static SceneObject Crane => Person("Selma Crane", Physique.Woman, skins[0], Meeting.Listen, Faces.Woman(skins[0], grey),
        Hair.Bun(grey), Extras.Glasses(black), Tops.Jacket(black, Palette.Violet), Bottoms.Skirt(black), Shoes.Flats(Palette.Violet))
        .Speaking(Speakers.Crane);

    /// <summary>
    /// Whoever is added or moved here needs the same change in places. The pastime is the clip that
    /// keeps them all busy.
    /// </summary>
    static SceneObject[] Friends(AnimationClip pastime) =>
    [
        // Retired, with time for every crossword.
        Bystander.Person("Man05").With(new ComesRound()).Busy(Solo.Of(pastime)).Speaking(Speakers.Reader),

        Person("Printer", Physique.Heavy, skins[2], pastime, Faces.Man(skins[2], black), Hair.Cropped(black), Extras.Cap(Palette.Chalk),
            Tops.TShirt(Palette.Slate), Bottoms.Trousers(Palette.Ink), Shoes.Boots(black)).Speaking(Speakers.Printer),

        Person("Foreman", Physique.Heavy, skins[1], pastime, Faces.Man(skins[1], Hair.Red), Hair.Beard(Hair.Red), Hair.Cropped(Hair.Red),
            Extras.Cap(Palette.Yellow), Tops.Jacket(Palette.Orange, Palette.Chalk), Bottoms.Jeans(Palette.Slate),
            Shoes.Boots(brown)).Speaking(Speakers.Foreman),

        Person("Tailor", Physique.Man with { Waist = 0.94f, Arms = 0.94f }, skins[3], pastime, Faces.Man(skins[3], black),
            Hair.Quiff(black), Extras.Glasses(Palette.Gold), Tops.Shirt(Palette.Rose), Bottoms.Trousers(Palette.Violet.Darker(0.3f)),
            Shoes.Flats(brown)).Speaking(Speakers.Tailor),

        Person("Doorman", Physique.Hero, skins[4], pastime, Faces.Man(skins[4], black), Hair.Cropped(black),
            Extras.PeakedCap(Palette.Violet, Palette.Gold), Tops.Jacket(Palette.Violet, Palette.Gold), Bottoms.Trousers(Palette.Ink),
            Shoes.Flats(black)).Speaking(Speakers.Doorman),

        Person("Professor", Physique.Man, skins[0], pastime, Faces.Man(skins[0], grey), Hair.Curls(grey), Extras.Glasses(black),
            Tops.Jacket(Palette.Chalk, Palette.Teal), Bottoms.Trousers(Palette.Sand), Shoes.Flats(brown))
            .Speaking(Speakers.Professor),
    ];

    /// <summary>These two come along.</summary>
    public static SceneObject Bookkeeper => Passenger("Ada", Speakers.Bookkeeper, new(Physique.Woman, skins[3], 1,
        Faces.Woman(skins[3], black), Hair.Bun(black), Extras.Glasses(Palette.Red), Tops.Jacket(Palette.Slate, Palette.Chalk),
        Bottoms.Skirt(Palette.Slate), Shoes.Flats(black)));

    /// <summary>Dressed for a wedding since the morning.</summary>
    public static SceneObject Robin => Passenger("Robin", Speakers.Robin, new(Physique.Man with { Waist = 0.95f }, skins[1], 1,
        Faces.Man(skins[1], Hair.Red), Hair.Curls(Hair.Red), Tops.Jacket(Palette.Teal, Palette.Chalk), Bottoms.Trousers(Palette.Sand),
        Shoes.Flats(brown)));

    /// <summary>
    /// Unlike Person, it adds no pastime, no Staying and no ComesRound, for these two don't keep to
    /// one spot.
    /// </summary>
    static SceneObject Passenger(string name, int speaker, Figure figure) =>
        Citizens.Neighbour(figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human")).Speaking(speaker);

    /// <summary>
    /// Friends too carry the tag and layer of enemies. The voice isn't set here, so each caller
    /// adds Speaking.
    /// </summary>
    static SceneObject Person(string name, Physique body, Color skin, AnimationClip pastime, params Piece[] looks) =>
        new Figure(body, skin, 1, looks).Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human")
        .Staying().With(new ComesRound()).Busy(Solo.Of(pastime));
}
