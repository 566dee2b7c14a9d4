/*
 * Builds benches and tables for the street, and the resting places that tell bystanders where to
 * stay, what to do there and for how long. A prop is a mesh built once and shared, wrapped in a
 * new object at each call; benches and the bistro table then get Seat children in their own frame.
 * Seat, Spot and Vendor are public because stands along the street use them for waiting
 * passengers, customers and sellers. Where a mesh is moved, its seats must be moved by hand, as
 * nothing ties the two together.
 */
using Content.Bystanders;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>Places to sit. They look towards -z.</summary>
static class Seats
{
    [Template("City/Props/Bench")]
    public static SceneObject Bench()
    {
        // The seats lie at z = -0.42 because they mark the feet: the solid is 0.6 deep and ends at
        // -0.3, so the sitter's feet stay 12 centimetres clear of it.
        var seat = Solid("Bench", bench, new(1.9f, 0.5f, 0.6f)).Bursting();
        seat.Children.Add([Seat(-0.5f, -0.42f), Seat(0.5f, -0.42f)]);
        return seat;
    }

    /// <summary>A block of stone and wood without a back.</summary>
    [Template("City/Props/StoneBench")]
    public static SceneObject StoneBench()
    {
        var seat = Solid("Stone bench", stone, new(2.4f, 0.5f, 0.6f)).Bursting(220, 9000);
        seat.Children.Add([Seat(-0.6f, -0.42f), Seat(0.6f, -0.42f)]);
        return seat;
    }

    /// <summary>A small table with two chairs, for the edge of a pavement.</summary>
    [Template("City/Props/BistroTable")]
    public static SceneObject Bistro()
    {
        var table = Solid("Bistro table", bistro, new(0.7f, 0.75f, 0.7f)).Bursting(20, 1000);
        // Both look at the table, and their feet at 0.36 are just outside its solid, which ends at
        // 0.35. The second is shifted by 0.05 along z, as its chair is.
        table.Children.Add([Seat(-0.36f, 0, 90, beside), Seat(0.36f, 0.05f, -90, beside)]);
        return table;
    }

    [Template("City/Props/Parasol")]
    public static SceneObject Parasol() => Seating.Cafe(Palette.Red).Bursting(30, 1500);

    [Template("City/Props/PicnicTable")]
    public static SceneObject Picnic() => Solid("Picnic table", picnic, new(1.8f, 0.75f, 1.5f)).Bursting(60);

    /// <summary>No way leads between a table and its chair.</summary>
    static readonly Vector3 beside = new(0.7f, 0, -0.4f);

    /// <summary>
    /// Must stay above the bench: static fields are set in the order of the text, and the bench is
    /// made of slats.
    /// </summary>
    static readonly Mesh slat = Box(Palette.Wood, 1.9f, 0.05f, 0.15f);

    /// <summary>
    /// Three flat slats at z = -0.22, -0.04 and 0.14 make the seat; two steep ones behind them make
    /// the back.
    /// </summary>
    static readonly Mesh bench = Shapes.Combine(
        slat.Row(3, 0, 0, 0.18f).Moved(0, 0.45f, -0.22f), slat.Turned(pitch: -78).Moved(0, 0.68f, 0.3f),
        slat.Turned(pitch: -78).Moved(0, 0.88f, 0.34f),
        Leg(-0.75f), Leg(0.75f)).Vanishing();

    static readonly Mesh stone = Shapes.Combine(
        Box(Palette.Concrete, 0.5f, 0.38f, 0.5f, -0.85f), Box(Palette.Concrete, 0.5f, 0.38f, 0.5f, 0.85f),
        Box(Palette.DarkWood.Lighter(0.1f), 2.4f, 0.09f, 0.6f, 0, 0.38f)).Vanishing();

    /// <summary>
    /// Each part stands on the one below: the top starts at 0.72, where the post ends, is 0.04
    /// thick, and so carries the cups at 0.76.
    /// </summary>
    static readonly Mesh bistro = Shapes.Combine(
        Post(Palette.Ink, 0.03f, 0.72f, sides: 5), Post(Palette.Ink, 0.22f, 0.03f, sides: 6),
        Post(Palette.Chalk, 0.36f, 0.04f, 0, 0.72f, sides: 8),
        Post(Palette.Orange, 0.05f, 0.12f, 0.12f, 0.76f, 0.05f, 5), Post(Palette.Teal, 0.05f, 0.1f, -0.12f, 0.76f, -0.08f, 5),
        Chair(Palette.Teal).Turned(yaw: 90).Moved(-0.7f, 0, 0), Chair(Palette.Teal).Turned(yaw: -90).Moved(0.7f, 0, 0.05f)).Vanishing();

    static readonly Mesh picnic = Shapes.Combine(
        Box(Palette.Wood, 1.8f, 0.07f, 0.8f, 0, 0.7f), Box(Palette.Wood, 1.8f, 0.06f, 0.28f, 0, 0.42f, -0.65f),
        Box(Palette.Wood, 1.8f, 0.06f, 0.28f, 0, 0.42f, 0.65f),
        Trestle(-0.65f), Trestle(0.65f)).Vanishing();

    /// <summary>For somebody who has time. It lies where the feet are.</summary>
    public static SceneObject Seat(float x, float z, float yaw = 180, Vector3? approach = null) => new SceneObject("Seat")
    {
        Components = { new RestingPlace { isSeat = true, occupations = Occupations.Sitting, approach = approach ?? new(0, 0, 0.4f),
            shortestStay = 15, longestStay = 45 } },
    }.At(x, 0, z, yaw);

    /// <summary>For somebody who waits or buys something.</summary>
    public static SceneObject Spot(float x, float z, float yaw) =>
        new SceneObject("Spot") { Components =
            { new RestingPlace { occupations = [Occupations.Wait, Occupations.Type], shortestStay = 6, longestStay = 20 } } }
                .At(x, 0, z, yaw);

    /// <summary>Behind a counter, which is at z.</summary>
    public static SceneObject Vendor(float x, float z) =>
        new SceneObject("Vendor") { Components = { new RestingPlace { occupations = [Occupations.Serve], isForRegulars = true } } }
            .At(x, 0, z);

    /// <summary>
    /// A side under the seat, and from its top at 0.45 a post behind the slats of the back.
    /// </summary>
    static Mesh Leg(float x) =>
        Shapes.Combine(Box(Palette.Iron, 0.06f, 0.45f, 0.5f, x), Box(Palette.Iron, 0.06f, 0.5f, 0.05f, x, 0.45f, 0.36f));

    /// <summary>Looks towards z.</summary>
    static Mesh Chair(Color color) => Shapes.Combine(
        Box(color, 0.4f, 0.05f, 0.4f, 0, 0.43f), Box(color, 0.4f, 0.42f, 0.04f, 0, 0.48f, -0.2f),
        Box(Palette.Ink, 0.04f, 0.43f, 0.36f, -0.17f), Box(Palette.Ink, 0.04f, 0.43f, 0.36f, 0.17f));

    /// <summary>
    /// The legs lean inwards up to 0.7, the underside of the table top, and the crossbar ends at
    /// 0.42, where the two benches rest on it.
    /// </summary>
    static Mesh Trestle(float x) => Shapes.Combine(
        Beam(Palette.DarkWood, new(x, 0, -0.75f), new(x, 0.7f, -0.25f), 0.08f),
        Beam(Palette.DarkWood, new(x, 0, 0.75f), new(x, 0.7f, 0.25f), 0.08f),
        Box(Palette.DarkWood, 0.08f, 0.08f, 1.5f, x, 0.34f));
}
