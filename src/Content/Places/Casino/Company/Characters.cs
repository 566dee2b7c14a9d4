/*
 * Dresses the guests, the staff and the singer, and hands out their bodies by a look number. The
 * public methods pick a Figure and pass it to Body, which builds it on first use, keeps it in a
 * shared dictionary and returns a copy on each call. Callers then pose and place their copy
 * without touching the stored body.
 */
using System.Collections.Concurrent;
using Content.People;
using static Content.Places.Casino.Company.EveningWear;

namespace Content.Places.Casino.Company;

/// <summary>Everybody who can be met in the casino. Their bodies are shared, so many may look alike from afar.</summary>
static class Characters
{
    /// <summary>
    /// Static fields are set in the order of the text, so skins and colours must stay above the
    /// figures that use them; below, skins would still be null when guests is filled.
    /// </summary>
    static readonly Color[] skins = Palette.Skins;
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel, blond = Hair.Blond,
    red = Hair.Red;

    /// <summary>
    /// The position in this list is the look number that callers pass and that the sitting list
    /// refers to. Add new guests at the end, or other people will turn up in known places.
    /// </summary>
    static readonly Figure[] guests =
    [
        new(Physique.Man, skins[0], 1.01f, [Faces.Man(skins[0], brown), Hair.Short(brown), .. Tuxedo(black, black, black)]),
        new(Physique.Woman, skins[1], 0.98f, Faces.Woman(skins[1], black), Hair.Bob(black),
            Headband(Palette.Gold, Palette.Chalk), Gown(Palette.Red, Palette.Gold), Pearls, Shoes.Flats(Palette.Gold)),
        new(Physique.Man, skins[4], 1.04f, [Faces.Man(skins[4], black), Hair.Cropped(black),
            .. Tuxedo(Decor.Ivory, black, black)]),
        new(Physique.Woman, skins[0], 0.96f, Faces.Woman(skins[0], blond, Palette.Blue), Hair.Bun(blond),
            Gown(Palette.Teal.Darker(0.15f), Palette.Steel), Gloves(Palette.Chalk), Shoes.Flats(Palette.Steel)),
        new(Physique.Heavy, skins[1], 0.98f, [Faces.Man(skins[1], grey), Hair.Cropped(grey), Hair.Beard(grey),
            .. Tuxedo(Decor.Wine, black, Palette.Gold)]),
        new(Physique.Woman, skins[4], 0.99f, Faces.Woman(skins[4], black), Hair.Curls(black),
            Gown(Palette.Gold.Darker(0.05f), Palette.Chalk), Shoes.Flats(Palette.Gold)),
        new(Physique.Man, skins[2], 0.99f, [Faces.Man(skins[2], black), Hair.Quiff(black),
            .. Tuxedo(Palette.Blue.Darker(0.5f), Palette.Blue.Darker(0.6f), Palette.Red)]),
        new(Physique.Woman, skins[2], 0.95f, Faces.Woman(skins[2], brown), Hair.Long(brown), Pearls,
            Bottoms.Dress(Palette.Violet), Shoes.Flats(black)),
        new(Physique.Man with { Waist = 1.1f }, skins[3], 1,
            [Faces.Man(skins[3], black), Hair.Beard(black), Hair.Cropped(black), Extras.Glasses(Palette.Gold),
            .. Tuxedo(Palette.Slate, Palette.Slate, Palette.Haze)]),
        new(Physique.Woman, skins[0], 0.94f, Faces.Woman(skins[0], red, Palette.Leaf), Hair.Bob(red),
            Headband(black, Palette.Teal), Bottoms.Dress(Palette.Green.Darker(0.3f)), Gloves(black), Shoes.Flats(black)),
        new(Physique.Woman with { Waist = 1.05f, Hips = 1.1f }, skins[3], 0.95f, Faces.Woman(skins[3], grey), Hair.Bun(grey),
            Pearls, Bottoms.Dress(Palette.Rose), Shoes.Flats(Palette.Chalk)),
        new(Physique.Man, skins[0], 1.02f, [Faces.Man(skins[0], blond, Palette.Blue), Hair.Short(blond),
            .. Tuxedo(Decor.Plum.Lighter(0.1f), black, Palette.Rose)]),
    ];

    /// <summary>
    /// Numbered apart from the guests: Staff(2) has nothing to do with Guest(2).
    /// </summary>
    static readonly Figure[] staff =
    [
        new(Physique.Man, skins[2], 1, [Faces.Man(skins[2], black), Hair.Cropped(black), .. Croupier(Decor.Wine)]),
        new(Physique.Woman, skins[0], 0.97f, [Faces.Woman(skins[0], brown), Hair.Bun(brown), .. Croupier(Decor.Wine)]),
        new(Physique.Man, skins[4], 1.02f, [Faces.Man(skins[4], black), Hair.Beard(black), Hair.Cropped(black),
            .. Croupier(Palette.Teal.Darker(0.4f))]),
        new(Physique.Woman, skins[3], 0.96f, [Faces.Woman(skins[3], black), Hair.Ponytail(black),
            .. Croupier(Palette.Teal.Darker(0.4f))]),
    ];

    /// <summary>
    /// Kept out of the guests, so no look number can bring a second singer into the hall.
    /// </summary>
    static readonly Figure singer = new(Physique.Woman, skins[3], 0.99f, Faces.Woman(skins[3], black), Hair.Curls(black),
        Headband(Palette.Gold, Palette.Rose), Gown(Palette.Rose.Lighter(0.1f), Palette.Gold), Gloves(Palette.Chalk),
        Shoes.Flats(Palette.Gold));

    /// <summary>Short dresses and trousers are made for sitting.</summary>
    static readonly int[] sitting = [0, 7, 2, 9, 4, 10, 6, 8, 11];

    /// <summary>
    /// Compares figures by reference, so each entry above has a body of its own, even if two were
    /// to hold equal values.
    /// </summary>
    static readonly ConcurrentDictionary<Figure, SceneObject> bodies = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// Look numbers wrap around: with twelve guests, 14 gives guest 2. They must not be negative,
    /// as the remainder would be negative too and the index would throw.
    /// </summary>
    public static SceneObject Guest(int look) => Body(guests[look % guests.Length]);

    /// <summary>
    /// Wraps twice, first through the nine entries of sitting: look 3 gives guest 9, and look 9 is
    /// guest 0 again. Guests 1, 3 and 5, who wear gowns, are not in that list.
    /// </summary>
    public static SceneObject SittingGuest(int look) => Guest(sitting[look % sitting.Length]);

    public static SceneObject Staff(int look) => Body(staff[look % staff.Length]);

    public static SceneObject Singer() => Body(singer);

    /// <summary>Made once for all who look like that.</summary>
    static SceneObject Body(Figure figure) => bodies.GetOrAdd(figure, static figure =>
    {
        // Whatever is added in here belongs to everybody with this look. The capsule is centred at
        // half its height of 1.8, so it stands on the floor.
        var body = figure.Build("Guest").With(new Animator { rootMotion = false }).With(new Glance { distance = 3.2f })
            .With(new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.24f });
        body.Layer = Layers.Enemy;
        // A full house: the simple bodies begin nearer than in the streets and throw no shadows.
        var detail = body.Find<LodGroup>()!;
        detail.size = 0.7f;
        // Touches only the first renderer of the last, simplest level; the nearer levels keep
        // their shadows.
        detail.levels[^1].renderers[0].castsShadow = false;
        return body;
    }).Copy();
}
