/*
 * Puts together the bar: counter, bottle shelves, hanging lamps, neon sign, barkeeper, stools and
 * seated guests. Everything is placed with x along the counter and -z into the room, and only the
 * last step of Build turns it and sets it against the western wall, so new pieces belong in that
 * local space. Depth grows from the shelves at the wall over the barkeeper and the counter to the
 * stools. Random numbers have fixed seeds, so bottles and glasses stand the same in each run.
 */
using Content.Clips;
using static Content.Places.Club.ClubPlan;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>A long counter along the western wall, with bottles that glow behind it. Built looking towards -z.</summary>
static class Bar
{
    const float Length = 9, CounterHeight = 1.08f, CounterDepth = 0.65f;

    /// <summary>From the wall to the middle of the counter, and on to the stools.</summary>
    const float CounterPlace = -2.5f, StoolPlace = -3.35f;

    const float StoolHeight = 0.78f;

    /// <summary>
    /// Shared by the counter's body only; the stools and shelves have colours of their own.
    /// </summary>
    static readonly Color wood = Palette.DarkWood.Darker(0.35f);

    public static SceneObject Build()
    {
        var bar = new SceneObject("Bar")
        {
            Children =
            {
                Counter().At(0, 0, CounterPlace), Shelves(), Lamps(),
                Neon.Build("THE LAST ORBIT", ClubColors.Azure, 5).At(0, 3.5f, -0.3f),
                Barkeeper.Build().At(-1.4f, 0, -1.35f, yaw: 180),
            },
        };
        // Seven stools, centred on x 0 from -3.45 to 3.45. All share one mesh.
        for (var stool = 0; stool < 7; stool++)
            bar.Children.Add(Upright("Stool", stoolMesh, 0.2f, StoolHeight).At((stool - 3) * 1.15f, 0, StoolPlace));
        // The second value is a stool counted from the middle, -3 to 3, and uses the same 1.15
        // spacing as the loop above; change both together. Resting.Seat is taken off the stool's
        // height so that the seat of the pose, not the feet, meets the cushion.
        foreach (var (name, stool, turn) in (ReadOnlySpan<(string, int, float)>)
            [("People/Woman01", -2, -30), ("People/Man01", -1, 25), ("Club/Guests/Velvet", 2, 0)])
            bar.Children.Add(Crowd.Sitting(name).At(stool * 1.15f, StoolHeight - Resting.Seat, StoolPlace + 0.3f, turn));
        return bar.At(-HalfWidth, 0, 0, yaw: -90);
    }

    /// <summary>
    /// The top is 0.07 thick and centred on CounterHeight, so the drinks go 0.035 higher, onto its
    /// surface. The 18 glowing strips need 17 gaps: their centres run from -4.05 to 4.05.
    /// </summary>
    static SceneObject Counter() => Solid("Counter", Shapes.Combine(
            Shapes.Block(Length, 0.07f, CounterDepth + 0.15f, 0.02f).Moved(0, CounterHeight, 0).Tinted(Palette.Ink),
            Box(wood, Length - 0.1f, CounterHeight, CounterDepth - 0.1f),
            Box(Palette.Gold, Length, 0.05f, 0.05f, y: 0.2f, z: -0.45f),
            Drinks(14, Length - 0.8f).Moved(0, CounterHeight + 0.035f, -0.15f)),
            new(Length, CounterHeight + 0.04f, CounterDepth + 0.1f))
        .With(Shining("Front", Box(Color.White, 0.36f, 0.66f, 0.03f, x: -Length / 2 + 0.45f, y: 0.28f, z: -0.29f)
            .Row(18, (Length - 0.9f) / 17).Graded(ClubColors.Amber, ClubColors.Pink)));

    /// <summary>Bottles before a warm light, in three rows.</summary>
    static SceneObject Shelves()
    {
        // The seed fixes the look, but so does the order of the draws: colour, height, then the
        // gap to the next bottle. Another draw in between rearranges everything after it.
        var random = new Random(4);
        var (boards, bottles) = (new MeshBuilder(), new MeshBuilder());
        for (var row = 0; row < 3; row++)
        {
            var y = 1.2f + row * 0.68f;
            boards.Add(Box(Palette.Gold.Darker(0.4f), Length - 1, 0.04f, 0.34f, y: y, z: -0.28f));
            // Steps of 0.17 to 0.29 exceed a bottle's width of 0.09, so none touch, and at most
            // 0.42 of height fits below the next board, 0.68 further up.
            for (var x = -Length / 2 + 0.75f; x < Length / 2 - 0.7f; x += 0.17f + random.NextSingle() * 0.12f)
                bottles.Add(Bottle(ClubColors.Light(random.Next(5)), 0.28f + random.NextSingle() * 0.14f)
                    .Moved(x, y + 0.04f, -0.28f));
        }
        return new("Shelves")
        {
            Components = { new BoxCollider { center = new(0, 1.5f, -0.25f), size = new(Length, 3, 0.5f) } },
            Children =
            {
                Flat("Boards", boards.Build("Boards")), Shining("Bottles", bottles.Build("Bottles")),
                Shining("Glow", Box(Color.White, Length - 1, 2.1f, 0.03f, y: 1.15f, z: -0.11f)
                    .Graded(ClubColors.Amber.Darker(0.35f), ClubColors.Velvet.Darker(0.1f))),
            },
        };
    }

    /// <summary>
    /// Only the heights scale; the radii are fixed, so tall bottles look slimmer.
    /// </summary>
    static Mesh Bottle(Color color, float height) => Shapes.Lathe(
        [new(0.016f, height), new(0.018f, height * 0.72f), new(0.045f, height * 0.6f), new(0.045f, 0)], 6)
        .Graded(color, color.Lighter(0.45f));

    public static Mesh Drinks(int count, float width)
    {
        // Seeded with the count: equal counts give the same arrangement, stretched to the width.
        // Glasses are spread around the origin, up to 0.12 to the front and back.
        var random = new Random(count);
        var drinks = new Mesh[count];
        for (var i = 0; i < count; i++)
            drinks[i] = Shapes.Cylinder(0.03f, 0.13f, 7, 0.04f).Standing().Tinted(ClubColors.Light(random.Next(5)).Lighter(0.25f))
                .Moved((random.NextSingle() - 0.5f) * width, 0, (random.NextSingle() - 0.5f) * 0.24f);
        return Shapes.Combine(drinks);
    }

    /// <summary>
    /// Shades and bulbs are separate objects because only the bulbs shine. Both repeat the same
    /// row, five at 1.9 apart moved by -3.8, which keeps each bulb under its shade.
    /// </summary>
    static SceneObject Lamps() => new SceneObject("Hanging lamps")
    {
        Children =
        {
            Flat("Shades", Shapes.Combine(
                Post(Palette.Ink, 0.01f, Height - 2.5f, y: 2.5f),
                Shapes.Cylinder(0.19f, 0.2f, 12, 0.05f).Moved(0, 2.45f, 0).Tinted(Palette.Gold.Darker(0.15f)))
                .Row(5, 1.9f).Moved(-3.8f, 0, 0)),
            Shining("Bulbs", Shapes.Sphere(0.085f, 8).Moved(0, 2.36f, 0).Tinted(Palette.LampLight.color)
                .Row(5, 1.9f).Moved(-3.8f, 0, 0)),
        },
    }.At(0, 0, CounterPlace);

    static readonly Mesh stoolMesh = Shapes.Combine(
        Shapes.Cylinder(0.2f, 0.08f, 12).Moved(0, StoolHeight - 0.04f, 0).Tinted(ClubColors.Velvet),
        Post(Palette.Steel, 0.03f, StoolHeight - 0.08f), Shapes.Cylinder(0.2f, 0.03f, 12).Standing().Tinted(Palette.Steel),
        Shapes.Pipe(0.17f, 0.15f, 0.02f, 12).Moved(0, 0.3f, 0).Tinted(Palette.Steel));
}
