/*
 * Furnishes the places beside the dance floor with sofa corners, high tables, guests and hanging
 * lamps. Build sets fixed positions, and the other methods make one piece each from combined
 * shapes. Furniture looks towards -z, while guests look towards +z until turned, which is why they
 * get an extra half turn. The spots given to Talking must be those of a high table, since nothing
 * else ties the two together.
 */
using App.Dancing;
using static Content.Places.Club.Bar;
using static Content.Places.Club.ClubPlan;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Two corners with deep sofas along the eastern wall, and high tables near the door.</summary>
static class Lounge
{
    const float SofaWidth = 3.2f, SofaDepth = 0.85f;

    static readonly Color cloth = ClubColors.Velvet.Lighter(0.08f), seam = ClubColors.Velvet.Darker(0.25f);

    public static SceneObject Build() => new("Lounge")
    {
        Children =
        {
            Corner(("People/Woman05", -0.8f), ("People/Man05", 0.75f)).At(HalfWidth - 0.3f, 0, 3.6f, yaw: 90),
            Corner(("Club/Guests/Jade", -0.9f), ("Club/Guests/Onyx", 0.2f)).At(HalfWidth - 0.3f, 0, -2.4f, yaw: 90),
            HighTable().At(-6.5f, 0, -8.5f), HighTable().At(6.5f, 0, -8.5f), HighTable().At(9.6f, 0, -9.6f),
            Talking("People/Man03", 6.5f, -8.5f, -70), Talking("Club/Guests/Coral", 6.5f, -8.5f, 100),
            FallingStars(),
        },
    };

    /// <summary>A sofa with two wings around a low table. It looks towards -z.</summary>
    static SceneObject Corner(params ReadOnlySpan<(string Name, float X)> guests)
    {
        // The back of the long sofa lies at z = 0, so the corner can be set against a wall by its
        // origin. The wings stand at x = -1.95 and 1.95 and are turned to face the table.
        var corner = new SceneObject("Sofa corner")
        {
            Children =
            {
                Sofa(SofaWidth).At(0, 0, -SofaDepth / 2), Sofa(1.5f).At(-SofaWidth / 2 - 0.35f, 0, -1.75f, yaw: -90),
                Sofa(1.5f).At(SofaWidth / 2 + 0.35f, 0, -1.75f, yaw: 90), Table().At(0, 0, -1.9f),
                Flat("Rug", Shapes.Plane(SofaWidth + 1.4f, 2.8f, 3).Tinted(ClubColors.Purple.Darker(0.55f))).At(0, 0.012f, -1.5f),
            },
        };
        // X runs along the long sofa, so it should stay within 1.6 of the middle. Guests sit near
        // the front edge, at z = -0.765 where the seat ends at -0.85.
        foreach (var (name, x) in guests)
            corner.Children.Add(Crowd.Sitting(name).At(x, 0, -SofaDepth / 2 - 0.34f, yaw: 180));
        return corner;
    }

    static SceneObject Sofa(float width)
    {
        // As many seats of at least 0.75 as fit: 3.2 gives 4, each 0.8 wide with a pillow of 0.77.
        // The width must not be below 0.75, for then there are no seats to divide by.
        var seats = (int)(width / 0.75f);
        var pillow = Shapes.Block(width / seats - 0.03f, 0.2f, SofaDepth - 0.25f, 0.06f);
        return Solid("Sofa", Shapes.Combine(
            Box(seam, width, 0.27f, SofaDepth, y: 0.05f),
            pillow.Moved(width / seats / 2 - width / 2, 0.37f, -0.1f).Tinted(cloth).Row(seats, width / seats),
            Shapes.Block(width, 0.62f, 0.22f, 0.07f).Moved(0, 0.6f, SofaDepth / 2 - 0.11f).Tinted(cloth)),
            new(width, 0.55f, SofaDepth));
    }

    /// <summary>
    /// The top is 0.05 thick around 0.42, so the drinks stand on it at 0.445. HighTable reckons
    /// alike, with 1.1 and 1.125; move top and drinks together.
    /// </summary>
    static SceneObject Table() => Solid("Table", Shapes.Combine(
            Shapes.Cylinder(0.5f, 0.05f, 16).Moved(0, 0.42f, 0).Tinted(Palette.Ink), Post(Palette.Gold, 0.06f, 0.4f, sides: 8),
            Shapes.Cylinder(0.28f, 0.03f, 12).Standing().Tinted(Palette.Gold), Drinks(4, 0.6f).Moved(0, 0.445f, 0)),
            new(0.8f, 0.45f, 0.8f))
        .With(Shining("Candle", Shapes.Sphere(0.07f, 8).Moved(0.05f, 0.5f, 0.25f).Tinted(ClubColors.Amber.Lighter(0.3f))));

    static SceneObject HighTable() => Upright("High table", Shapes.Combine(
            Shapes.Cylinder(0.36f, 0.05f, 14).Moved(0, 1.1f, 0).Tinted(Palette.Ink), Post(Palette.Steel, 0.035f, 1.1f),
            Shapes.Cylinder(0.26f, 0.03f, 12).Standing().Tinted(Palette.Steel), Drinks(3, 0.4f).Moved(0, 1.125f, 0)), 0.3f, 1.1f)
        .With(Shining("Rim", Shapes.Pipe(0.375f, 0.355f, 0.03f, 14).Moved(0, 1.1f, 0).Tinted(ClubColors.Pink)));

    /// <summary>Sways at a high table, with a drink within reach.</summary>
    static SceneObject Talking(string name, float x, float z, float angle)
    {
        // The angle says on which side of the table the guest stands, 0.8 from its middle. For -70
        // at (6.5, -8.5) that is about (5.75, -8.23), and the yaw of 110 looks back at the table.
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return Crowd.Guest(name).With(new BackgroundDancer()).With(new InTime()).At(x + sin * 0.8f, 0, z + cos * 0.8f, angle + 180);
    }

    /// <summary>Lamps like drops of light hang from the ceiling wherever nobody dances.</summary>
    static SceneObject FallingStars()
    {
        // The fixed seed hangs the lamps alike on each run. A skipped lamp draws no height or
        // length, so a change to the area left free also moves the lamps after it.
        var random = new Random(9);
        var (stars, threads) = (new MeshBuilder(), new MeshBuilder());
        for (var i = 0; i < 70; i++)
        {
            // Y stands for z in the room. After the shift by 3 it runs from -11.5 to 5.5.
            var place = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * new Vector2(HalfWidth * 2 - 2, 17);
            place.Y -= 3;
            if (MathF.Abs(place.X) < 7 && place.Y > -5.5f)
                continue;
            // A lamp's top can come up to 6 m, and Height has to stay above that for its thread to
            // have a length.
            var (low, length) = (3.6f + random.NextSingle() * 1.7f, 0.3f + random.NextSingle() * 0.4f);
            var color = i % 3 == 0 ? ClubColors.Amber : i % 3 == 1 ? ClubColors.Pink : ClubColors.Purple.Lighter(0.3f);
            stars.Add(Shapes.Lathe([new(0, length), new(0.045f, 0.05f), new(0, 0)], 5).Graded(color.Lighter(0.7f), color)
                .Moved(place.X, low, place.Y));
            threads.Add(Box(Palette.Iron, 0.008f, Height - low - length, 0.008f, place.X, low + length, place.Y));
        }
        return new("Falling stars")
        {
            Children = { Shining("Stars", stars.Build("Stars")), Flat("Threads", threads.Build("Threads")) },
        };
    }
}
