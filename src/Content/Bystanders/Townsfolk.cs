using Content.People;

namespace Content.Bystanders;

/// <summary>More people, put together from the same wardrobe, so that one meets nobody twice around a corner.</summary>
static class Townsfolk
{
    public const int Count = 8, Runners = 4;

    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel;
    static readonly Color[] hairs = [black, brown, Hair.Blond, Hair.Red, grey, brown, black, brown];
    static readonly Color[] tops =
        [Palette.Teal, Palette.Brick, Palette.Chalk, Palette.Yellow, Palette.Pine, Palette.Rose, Palette.Slate, Palette.Lilac];
    static readonly Color[] bottoms = [Color.Hex(0x2F4E78), Palette.Slate, Color.Hex(0xB79F74), black, Color.Hex(0x4A5B3A)];
    static readonly Color[] shoes = [Palette.Chalk, black, brown, Palette.Red, Palette.Teal];

    [Template("People/Townsman01")] static SceneObject Man01() => Man(1);
    [Template("People/Townsman02")] static SceneObject Man02() => Man(2);
    [Template("People/Townsman03")] static SceneObject Man03() => Man(3);
    [Template("People/Townsman04")] static SceneObject Man04() => Man(4);
    [Template("People/Townsman05")] static SceneObject Man05() => Man(5);
    [Template("People/Townsman06")] static SceneObject Man06() => Man(6);
    [Template("People/Townsman07")] static SceneObject Man07() => Man(7);
    [Template("People/Townsman08")] static SceneObject Man08() => Man(8);
    [Template("People/Townswoman01")] static SceneObject Woman01() => Woman(1);
    [Template("People/Townswoman02")] static SceneObject Woman02() => Woman(2);
    [Template("People/Townswoman03")] static SceneObject Woman03() => Woman(3);
    [Template("People/Townswoman04")] static SceneObject Woman04() => Woman(4);
    [Template("People/Townswoman05")] static SceneObject Woman05() => Woman(5);
    [Template("People/Townswoman06")] static SceneObject Woman06() => Woman(6);
    [Template("People/Townswoman07")] static SceneObject Woman07() => Woman(7);
    [Template("People/Townswoman08")] static SceneObject Woman08() => Woman(8);

    [Template("People/Runner01")] static SceneObject Runner01() => Runner(1, Physique.Man, Faces.Man(Palette.Skins[1], brown), Hair.Short(brown));
    [Template("People/Runner02")] static SceneObject Runner02() => Runner(2, Physique.Woman, Faces.Woman(Palette.Skins[2], black), Hair.Ponytail(black));
    [Template("People/Runner03")] static SceneObject Runner03() => Runner(3, Physique.Man, Faces.Man(Palette.Skins[3], black), Hair.Cropped(black));
    [Template("People/Runner04")] static SceneObject Runner04() => Runner(4, Physique.Woman, Faces.Woman(Palette.Skins[0], Hair.Blond), Hair.Bun(Hair.Blond));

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
        var (skin, hair, top) = (Any(random, Palette.Skins), hairs[number - 1], tops[number - 1]);
        var body = number % 4 == 0 ? Physique.Heavy : Physique.Man with { Waist = 0.94f + random.NextSingle() * 0.2f };
        return Person($"Townsman{number:00}", new(body, skin, 0.95f + random.NextSingle() * 0.1f,
        [
            Faces.Man(skin, hair), Any(random, Hair.Short(hair), Hair.Cropped(hair), Hair.Curls(hair), Hair.Quiff(hair)),
            Any(random, Tops.Shirt(top), Tops.Hoodie(top), Tops.TShirt(top), Tops.Jacket(top, Palette.Chalk)),
            Any(random, Bottoms.Jeans(Any(random, bottoms)), Bottoms.Trousers(Any(random, bottoms)), Bottoms.Shorts(Any(random, bottoms))),
            Any(random, Shoes.Sneakers(Any(random, shoes), Palette.Chalk), Shoes.Boots(brown), Shoes.Flats(black)),
            .. number % 3 == 0 ? [Hair.Beard(hair)] : (Piece[])[], .. number % 4 == 1 ? [Extras.Glasses(Palette.Iron)] : (Piece[])[],
        ]));
    }

    static SceneObject Woman(int number)
    {
        var random = new Random(number * 57);
        var (skin, hair, top) = (Any(random, Palette.Skins), hairs[^number], tops[^number]);
        var body = Physique.Woman with { Waist = 0.8f + random.NextSingle() * 0.2f, Hips = 0.94f + random.NextSingle() * 0.14f };
        Piece[] clothes = number % 4 == 2
            ? [Bottoms.Dress(top)]
            : [Any(random, Tops.Shirt(top), Tops.Hoodie(top), Tops.TankTop(top), Tops.Jacket(top, Palette.Chalk)),
                Any(random, Bottoms.Jeans(Any(random, bottoms)), Bottoms.Skirt(Any(random, bottoms)), Bottoms.Trousers(Any(random, bottoms)))];
        return Person($"Townswoman{number:00}", new(body, skin, 0.92f + random.NextSingle() * 0.08f,
        [
            Faces.Woman(skin, hair), Any(random, Hair.Long(hair), Hair.Bob(hair), Hair.Ponytail(hair), Hair.Bun(hair), Hair.Curls(hair)),
            .. clothes, Any(random, Shoes.Sneakers(Any(random, shoes), Palette.Chalk), Shoes.Flats(Any(random, shoes)), Shoes.Boots(black)),
            .. number % 4 == 3 ? [Extras.Backpack(Palette.Teal)] : (Piece[])[],
        ]));
    }

    /// <summary>Dressed for sport and nothing else.</summary>
    static SceneObject Runner(int number, Physique body, Piece face, Piece hair)
    {
        var color = ((Color[])[Palette.Orange, Palette.Mint, Palette.Yellow, Palette.Rose])[number - 1];
        return Person($"Runner{number:00}", new(body, Palette.Skins[number % 4], 0.94f + number * 0.015f,
            [face, hair, Tops.TankTop(color), Bottoms.Shorts(number % 2 == 0 ? black : Palette.Slate), Shoes.Sneakers(Palette.Chalk, color)]));
    }

    static T Any<T>(Random random, params T[] choices) => choices[random.Next(choices.Length)];

    static SceneObject Person(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");
}
