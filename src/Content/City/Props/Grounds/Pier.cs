using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>
/// Boards on piles, out over the sea, with a ferris wheel at the end. The origin lies where it leaves the promenade; it runs
/// towards -z.
/// </summary>
static class Pier
{
    /// <summary>Lengths are multiples of a railing's four metres: people fall through a gap.</summary>
    const float Deck = 0.35f, Width = 12, Length = 96, HeadWidth = 44, HeadLength = 36;

    /// <summary>Metres of the stone foot: up to where somebody can stand under the boards.</summary>
    const float FootLength = 21, FootHeight = 2.2f;

    /// <param name="shore">Metres to the end of the beach.</param>
    public static SceneObject Build(float shore)
    {
        var pier = new SceneObject("Pier")
        {
            Children =
            {
                Floor(Width, Length, -Length / 2), Floor(HeadWidth, HeadLength, -Length - HeadLength / 2),
                Foot().At(0, Deck - 0.5f - FootHeight, -shore - FootLength / 2),
                FerrisWheel.Build().At(0, Deck, -Length - 20),
                Stands.Kiosk().At(-15, Deck, -Length - 7, 180), Stands.IceCream().At(14, Deck, -Length - 6),
                Seaside.Surfboards().At(-9, Deck, -Length - 4, 180),
                Trees.YoungPalm().At(-19, Deck, -Length - 3), Trees.YoungPalm().At(19, Deck, -Length - 3, 90),
                Trees.YoungPalm().At(-19, Deck, -Length - 31, 40), Trees.YoungPalm().At(19, Deck, -Length - 31, 200),
                Bunting.Build(20).At(0, 5.2f, -Length - 2),
                Bunting.Build(12).At(0, 4.4f, -14), Bunting.Build(12).At(0, 4.4f, -46),
                Bunting.Build(12).At(0, 4.4f, -78),
            },
        };
        foreach (var side in new[] { -1, 1 })
        {
            for (var z = -2; z > -Length; z -= 4)
                pier.Children.Add(Fences.Railing().At(side * (Width / 2 - 0.2f), Deck, z, 90));
            for (var z = -14; z > -Length; z -= 16)
            {
                pier.Children.Add(Lamps.Lantern().At(side * (Width / 2 - 0.6f), Deck, z));
                pier.Children.Add(Seats.Bench().At(side * (Width / 2 - 1), Deck, z - 8, side * 90 + 180));
            }
            for (var z = -Length - 2; z > -Length - HeadLength; z -= 4)
                pier.Children.Add(Fences.Railing().At(side * (HeadWidth / 2 - 0.2f), Deck, z, 90));
            for (var x = Width / 2 + 2; x < HeadWidth / 2; x += 4)
                pier.Children.Add(Fences.Railing().At(side * x, Deck, 0.2f - Length));
        }
        for (var x = 2 - HeadWidth / 2; x < HeadWidth / 2; x += 4)
            pier.Children.Add(Fences.Railing().At(x, Deck, 0.2f - Length - HeadLength));
        foreach (var thing in pier.Children)
            thing.Trimmed();
        return pier;
    }

    /// <summary>Closes the gap between the boards and the rising sand, in which whoever got there would be stuck.</summary>
    static SceneObject Foot()
    {
        var foot = Solid("Foot", Box(Palette.Stone, Width - 0.4f, FootHeight, FootLength), new(Width - 0.4f, FootHeight, FootLength));
        foot.Layer = Layers.Ground;
        return foot;
    }

    static SceneObject Floor(float width, float length, float middle)
    {
        var boards = new MeshBuilder();
        boards.Add(Box(Palette.Wood.Lighter(0.08f), width, 0.5f, length, 0, Deck - 0.5f));
        for (var z = 4 - length / 2; z < length / 2; z += 8)
            boards.Add(Box(Palette.Wood.Darker(0.05f), width, 0.015f, 4, 0, Deck, z));
        // Rows of piles: two under the way out there, five under its wide end. A hair closer than they fit, or the last might be left out.
        for (var z = 6 - length / 2; z < length / 2; z += 12)
            for (var x = 1 - width / 2; x < width / 2; x += (width - 2) / (width > 20 ? 4 : 1) - 0.01f)
                boards.Add(Trunk(Palette.DarkWood, 0.35f, 9, 0.35f, 5), Matrix4x4.CreateTranslation(x, -9.2f, z));
        var floor = Scenery("Deck", boards.Build("Deck"))
            .With(new BoxCollider { center = new(0, Deck - 0.25f, 0), size = new(width, 0.5f, length) })
            .With(new NavigationArea { area = NavigationAreas.Walkable })
            .At(0, 0, middle);
        floor.Layer = Layers.Ground;
        return floor;
    }
}
