/*
 * Builds city people from a number, and two fixed paramedics. Neighbour seeds a generator with the
 * number for skin, hair colour and the figure's size factor; sex, running, body, beard, wardrobe
 * and haircuts follow from the number itself. It builds the figure, hangs under it a Wardrobe cut
 * for that body, and adds a RandomizedClothesManager. WearsSkirts uses the same helpers, IsRunner
 * and WardrobeOf, so it answers without building anybody. The paramedics wear their clothes as
 * parts of the figure and have no wardrobe.
 */
using Content.People;
using Content.Wardrobe;

namespace Content.Bystanders;

/// <summary>The people of the city. Each has a face, a body and a wardrobe of his own, and goes out in something else every time.</summary>
static class Townsfolk
{
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel;
    /// <summary>
    /// Repeated entries make a colour likelier: brown has three places of eight, black two. Static
    /// fields are set in the order in which they are written, so this stays above the cuts, which
    /// share its indices.
    /// </summary>
    static readonly Color[] hairs = [black, brown, Hair.Blond, Hair.Red, grey, brown, black, brown];

    /// <summary>For each of these colours; people share them.</summary>
    static readonly Piece[][] menCuts =
        Array.ConvertAll(hairs, static hair => (Piece[])[Hair.Short(hair), Hair.Cropped(hair), Hair.Quiff(hair), Hair.Curls(hair)]),
        womenCuts = Array.ConvertAll(hairs,
            static hair => (Piece[])[Hair.Long(hair), Hair.Bob(hair), Hair.Ponytail(hair), Hair.Bun(hair), Hair.Curls(hair)]);

    /// <summary>Few, so that the same shirt is cut for many.</summary>
    static readonly Physique[] men =
        [Physique.Man, Physique.Man with { Waist = 1.12f }, Physique.Heavy, Physique.Man with { Waist = 0.94f, Arms = 0.94f },
            Physique.Hero with { Shoulders = 1.06f }];
    static readonly Physique[] women =
        [Physique.Woman, Physique.Woman with { Waist = 0.98f, Hips = 1.08f },
            Physique.Woman with { Waist = 1.05f, Hips = 1.12f, Arms = 0.95f }];

    /// <summary>The same number is the same person.</summary>
    public static SceneObject Neighbour(int number, bool gangster)
    {
        // The draws have a fixed order: skin, hair colour, then the figure's factor. Another draw
        // in between would turn the same numbers into other people.
        var random = new Random(number * 31);
        var (skin, color, isWoman) =
            (Palette.Skins[random.Next(Palette.Skins.Length)], random.Next(hairs.Length), number % 2 == 0 && !gangster);
        var hair = hairs[color];
        // Everybody who runs is fit.
        var isRunner = IsRunner(number) && !gangster;
        // Women have even numbers, so halving first lets them reach each body: 2 gives women[1], 4
        // gives women[2].
        var body = isRunner ? isWoman ? Physique.Woman : Physique.Man : isWoman
            ? women[number / 2 % women.Length] : men[number / 2 % men.Length];
        var wardrobe = gangster ? StreetWear.Gang : isRunner ? StreetWear.Sport : WardrobeOf(number);
        Piece[] face = isWoman ? [Faces.Woman(skin, hair)] : number % 3 == 0
            ? [Faces.Man(skin, hair), Hair.Beard(hair)] : [Faces.Man(skin, hair)];
        // The factor runs from 0.92 to just under 1.01 for women, and from 0.95 to just under 1.04
        // for men.
        var figure = new Figure(body, skin, (isWoman ? 0.92f : 0.95f) + random.NextSingle() * 0.09f, face)
            .BuildDressed($"{(isRunner ? "Runner" : isWoman ? "Woman" : "Man")}{number / 2}");
        // Long hair is no good for a run.
        var cuts = isRunner && isWoman ? womenCuts[color][2..4] : (isWoman ? womenCuts : menCuts)[color];
        // Man 5 has four cuts to choose from and gets number 5 % 4 = 1, cropped, and number 2, the
        // quiff. A running woman has two left, ponytail and bun, and gets both.
        figure.Children.Add(new SceneObject("Wardrobe")
        {
            Children =
            {
                wardrobe.Select(cloth => cloth.For(body)),
                // One goes to the hairdresser less often than to the wardrobe: two cuts each.
                new[] { 0, 1 }.Select(i => new Cloth("hair", ClothesKind.Hair, 0, cuts[(number + i) % cuts.Length]).For(body)),
            },
        });
        return figure.Alive(Tags.Enemy, Layers.Enemy, "Animators/Human").With(new RandomizedClothesManager
        {
            skinRenderer = figure.Find<Tailor>()!.near, necessaryKinds = [ClothesKind.Hair, ClothesKind.Shirt, ClothesKind.Pants],
        });
    }

    /// <summary>
    /// Holds for whoever is built with gangster false, as gangs dress from a wardrobe of their own.
    /// </summary>
    public static bool WearsSkirts(int number) => !IsRunner(number) && StreetWear.HasSkirts(WardrobeOf(number));

    /// <summary>
    /// Of eight numbers in a row two run, one woman and one man: 6 and 7, then 14 and 15.
    /// </summary>
    static bool IsRunner(int number) => number % 8 is 6 or 7;

    static Cloth[] WardrobeOf(int number)
    {
        var wardrobes = number % 2 == 0 ? StreetWear.ForWomen : StreetWear.ForMen;
        return wardrobes[number / 2 % wardrobes.Length];
    }

    [Template("People/Paramedic01")]
    static SceneObject Paramedic01() => Paramedic("Paramedic01", new(Physique.Man, Palette.Skins[0], 1.01f,
        [Faces.Man(Palette.Skins[0], brown), Hair.Cropped(brown), .. Rescue]));

    [Template("People/Paramedic02")]
    static SceneObject Paramedic02() => Paramedic("Paramedic02", new(Physique.Woman, Palette.Skins[3], 0.96f,
        [Faces.Woman(Palette.Skins[3], black), Hair.Bun(black), .. Rescue]));

    static Piece[] Rescue =>
        [Extras.Cap(Palette.Red), Tops.Jacket(Palette.Orange, Palette.Chalk), Bottoms.Trousers(Palette.Chalk), Shoes.Boots(Palette.Ink),
            Extras.Backpack(Palette.Red)];

    static SceneObject Paramedic(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");
}
