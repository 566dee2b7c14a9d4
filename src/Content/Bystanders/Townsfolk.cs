using Content.People;

namespace Content.Bystanders;

/// <summary>More people, put together from the same wardrobe, no two alike, so that one meets nobody twice around a corner.</summary>
static class Townsfolk
{
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel;
    static readonly Color[] hairs = [black, brown, Hair.Blond, Hair.Red, grey, brown, black, brown];
    static readonly Color[] tops =
        [Palette.Teal, Palette.Brick, Palette.Chalk, Palette.Yellow, Palette.Pine, Palette.Rose, Palette.Slate, Palette.Lilac, Palette.Terracotta,
            Palette.Haze, Palette.Blue, Palette.Mint, Palette.Sand];
    static readonly Color[] bottoms = [Color.Hex(0x2F4E78), Palette.Slate, Color.Hex(0xB79F74), black, Color.Hex(0x4A5B3A)];
    static readonly Color[] shoes = [Palette.Chalk, black, brown, Palette.Red, Palette.Teal];

    /// <summary>The same number is the same person.</summary>
    public static SceneObject Neighbour(int number) =>
        number % 8 == 7 ? Runner(number) : number % 2 == 0 ? Woman(number) : Man(number);

    [Template("People/Paramedic01")]
    static SceneObject Paramedic01() => Person("Paramedic01", new(Physique.Man, Palette.Skins[0], 1.01f,
        [Faces.Man(Palette.Skins[0], brown), Hair.Cropped(brown), .. Rescue]));

    [Template("People/Paramedic02")]
    static SceneObject Paramedic02() => Person("Paramedic02", new(Physique.Woman, Palette.Skins[3], 0.96f,
        [Faces.Woman(Palette.Skins[3], black), Hair.Bun(black), .. Rescue]));

    static Piece[] Rescue =>
        [Extras.Cap(Palette.Red), Tops.Jacket(Palette.Orange, Palette.Chalk), Bottoms.Trousers(Palette.Chalk), Shoes.Boots(Palette.Ink),
            Extras.Backpack(Palette.Red)];

    static SceneObject Man(int number)
    {
        var random = new Random(number * 31);
        var (skin, hair, top) = (Any(random, Palette.Skins), Any(random, hairs), tops[number / 2 % tops.Length]);
        var body = number % 8 == 3 ? Physique.Heavy : Physique.Man with { Waist = 0.94f + random.NextSingle() * 0.2f };
        return Person($"Man{number / 2}", new(body, skin, 0.95f + random.NextSingle() * 0.1f,
        [
            Faces.Man(skin, hair), Any(random, Hair.Short(hair), Hair.Cropped(hair), Hair.Curls(hair), Hair.Quiff(hair)),
            Any(random, Tops.Shirt(top), Tops.Hoodie(top), Tops.TShirt(top), Tops.Jacket(top, Palette.Chalk)),
            Any(random, Bottoms.Jeans(Any(random, bottoms)), Bottoms.Trousers(Any(random, bottoms)), Bottoms.Shorts(Any(random, bottoms))),
            Any(random, Shoes.Sneakers(Any(random, shoes), Palette.Chalk), Shoes.Boots(brown), Shoes.Flats(black)),
            .. number % 3 == 0 ? [Hair.Beard(hair)] : (Piece[])[], .. number % 8 == 5 ? [Extras.Glasses(Palette.Iron)] : (Piece[])[],
        ]));
    }

    static SceneObject Woman(int number)
    {
        var random = new Random(number * 57);
        var (skin, hair, top) = (Any(random, Palette.Skins), Any(random, hairs), tops[^(number / 2 % tops.Length + 1)]);
        var body = Physique.Woman with { Waist = 0.8f + random.NextSingle() * 0.2f, Hips = 0.94f + random.NextSingle() * 0.14f };
        Piece[] clothes = number % 8 == 2
            ? [Bottoms.Dress(top)]
            : [Any(random, Tops.Shirt(top), Tops.Hoodie(top), Tops.TankTop(top), Tops.Jacket(top, Palette.Chalk)),
                Any(random, Bottoms.Jeans(Any(random, bottoms)), Bottoms.Skirt(Any(random, bottoms)), Bottoms.Trousers(Any(random, bottoms)))];
        return Person($"Woman{number / 2}", new(body, skin, 0.92f + random.NextSingle() * 0.08f,
        [
            Faces.Woman(skin, hair), Any(random, Hair.Long(hair), Hair.Bob(hair), Hair.Ponytail(hair), Hair.Bun(hair), Hair.Curls(hair)),
            .. clothes, Any(random, Shoes.Sneakers(Any(random, shoes), Palette.Chalk), Shoes.Flats(Any(random, shoes)), Shoes.Boots(black)),
            .. number % 8 == 6 ? [Extras.Backpack(Palette.Teal)] : (Piece[])[],
        ]));
    }

    /// <summary>Dressed for sport and nothing else.</summary>
    static SceneObject Runner(int number)
    {
        var random = new Random(number * 71);
        var (skin, hair, color) = (Any(random, Palette.Skins), Any(random, hairs), Any(random, Palette.Orange, Palette.Mint, Palette.Yellow, Palette.Rose));
        var (body, face, cut) = number % 16 == 7
            ? (Physique.Woman, Faces.Woman(skin, hair), Any(random, Hair.Ponytail(hair), Hair.Bun(hair)))
            : (Physique.Man, Faces.Man(skin, hair), Any(random, Hair.Short(hair), Hair.Cropped(hair)));
        return Person($"Runner{number / 2}", new(body, skin, 0.94f + random.NextSingle() * 0.08f,
            [face, cut, Tops.TankTop(color), Bottoms.Shorts(Any(random, black, Palette.Slate)), Shoes.Sneakers(Palette.Chalk, color)]));
    }

    static T Any<T>(Random random, params T[] choices) => choices[random.Next(choices.Length)];

    static SceneObject Person(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");
}
