/*
 * Furnishes each platform with the same benches, bin, tubs, ticket machine, timetable and places
 * for people. RailwayPlatform.Build sets it on the outer edge, turned by 90 degrees, so a z below
 * 0 leads towards the rail and an x above 0 towards the stairs. The two meshes are combined once
 * and serve each platform.
 */
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>
/// What stands at the back of a platform, and where people wait. Seen from the rail: x runs along the platform, the train comes at -z.
/// </summary>
static class PlatformFurniture
{
    /// <summary>So that nobody stands in the train's way.</summary>
    const float Waiting = -2.6f;

    /// <summary>
    /// The spots with 0 lie 0.8 m before the ticket machine and 1 m before the timetable. The tub
    /// at -19 needs a platform that reaches more than 19 m from its middle.
    /// </summary>
    public static SceneObject Build() => new("Furniture")
    {
        Children =
        {
            Seats.Bench().At(-3, 0, -0.75f), Seats.Bench().At(3, 0, -0.75f), Kerbside.Bin().At(4.7f, 0, -0.5f),
            Tickets().At(9, 0, -0.5f), Timetable().At(-9, 0, -0.4f),
            Seats.Spot(9, -1.3f, 0), Seats.Spot(-8.7f, -1.4f, 0), Seats.Spot(-4.6f, Waiting, 170),
            Seats.Spot(-3.8f, Waiting + 0.2f, 200), Seats.Spot(5.6f, Waiting, 185),
            Greenery.FlowerTub().At(-13.6f, 0, -0.8f),
            Greenery.FlowerTub().At(-19, 0, -0.8f),
        },
    };

    /// <summary>
    /// The size repeats the outer measures of the mesh, whose top is at 1.68 + 0.22 = 1.9, so
    /// change both together.
    /// </summary>
    static SceneObject Tickets() => Solid("Ticket machine", tickets, new(0.9f, 1.9f, 0.5f)).Falling(120);

    /// <summary>
    /// The poster reaches from 0.42 to 1.04, below the departures that begin at 1.18, and stands 3
    /// cm before the panel's face at -0.04.
    /// </summary>
    static SceneObject Timetable() => Solid("Timetable", timetable, new(1.7f, 2.1f, 0.12f)).Falling(60)
        .Advertising(5, 0.62f, 0, 0.42f, -0.07f);

    /// <summary>
    /// The front is layered towards -z: the body ends at -0.23, the slate at -0.245 and what lies
    /// on it at -0.26 or beyond, so that no two faces share a plane and flicker.
    /// </summary>
    static readonly Mesh tickets = Shapes.Combine(
        Box(Palette.Ink, 0.8f, 0.1f, 0.4f), Box(Palette.Teal, 0.9f, 1.7f, 0.46f, 0, 0.1f),
        Box(Palette.Yellow, 0.92f, 0.22f, 0.5f, 0, 1.68f), Box(Palette.Slate, 0.7f, 0.9f, 0.02f, 0, 0.65f, -0.235f),
        Box(Palette.Haze.Lighter(0.2f), 0.4f, 0.3f, 0.02f, -0.1f, 1.15f, -0.25f),
        Box(Palette.Green, 0.12f, 0.12f, 0.03f, 0.24f, 1.24f, -0.25f),
        Box(Palette.Ink, 0.3f, 0.12f, 0.03f, 0, 0.75f, -0.25f), Box(Palette.Chalk, 0.3f, 0.05f, 0.05f, -0.1f, 1.02f, -0.25f)).Vanishing();

    /// <summary>Departures above, an advertisement below.</summary>
    static readonly Mesh timetable = Shapes.Combine(
        Box(Palette.Slate, 0.08f, 2.1f, 0.08f, -0.8f), Box(Palette.Slate, 0.08f, 2.1f, 0.08f, 0.8f),
        Box(Palette.Slate, 1.6f, 1.75f, 0.08f, 0, 0.35f), Box(Palette.Teal, 1.62f, 0.12f, 0.1f, 0, 1.98f),
        Box(Palette.Chalk, 1.44f, 0.72f, 0.02f, 0, 1.18f, -0.045f),
        Box(Palette.Ink, 0.3f, 0.03f, 0.01f, -0.5f, 1.3f, -0.06f).Row(4, 0, 0.15f),
        Box(Palette.Teal, 0.8f, 0.03f, 0.01f, 0.2f, 1.3f, -0.06f).Row(4, 0, 0.15f)).Vanishing();
}
