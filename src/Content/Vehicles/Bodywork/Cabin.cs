/*
 * Builds the inside of a car as tinted meshes, in metres. Furniture places two copies of Seat, and
 * the dashboard and console, by the lines of a CarShape, so a change of shape moves them along.
 * SteeringWheel takes no shape and leaves its place to the caller.
 */
namespace Content.Vehicles.Bodywork;

/// <summary>What is inside of a car.</summary>
static class Cabin
{
    static readonly Color cloth = Palette.Iron, dash = Palette.Slate.Darker(0.2f);

    /// <summary>
    /// The origin lies on top of the cushion, at the foot of the back: a block 0.16 high moved down
    /// by 0.08 ends at 0. SeatHeight and SeatAhead can therefore be used as they are.
    /// </summary>
    public static Mesh Seat(Color color) => Shapes.Combine(
        Shapes.Block(0.5f, 0.16f, 0.5f, 0.05f).Moved(0, -0.08f, 0.27f),
        Shapes.Block(0.5f, 0.62f, 0.14f, 0.05f).Turned(pitch: -14).Moved(0, 0.28f, -0.02f),
        Shapes.Block(0.26f, 0.16f, 0.1f, 0.04f).Turned(pitch: -10).Moved(0, 0.68f, -0.12f)).Tinted(color);

    /// <summary>Seats, floor and dashboard.</summary>
    public static Mesh Furniture(CarShape shape, bool hasRearSeats, Color? seats = null)
    {
        var color = seats ?? cloth;
        // Full width at belt height, less 0.05 on each side. Where Side is 0.9, the bend's 0.94 at
        // the belt gives 0.846 * 2 - 0.1 = 1.592.
        var width = shape.SideAt(0, shape.Belt.At(0)) * 2 - 0.1f;
        // Half the dashboard's depth of 0.4 behind the cowl, so that its front edge ends there.
        var board = shape.Cowl - 0.2f;
        var parts = new List<Mesh>
        {
            Seat(color).Moved(-shape.SeatAside, shape.SeatHeight, shape.SeatAhead),
            Seat(color).Moved(shape.SeatAside, shape.SeatHeight, shape.SeatAhead),
            Shapes.Block(width, 0.2f, 0.4f, 0.06f).Moved(0, shape.Belt.At(board) - 0.09f, board).Tinted(dash),
            Shapes.Block(0.42f, 0.16f, 0.14f, 0.03f).Moved(-shape.SeatAside, shape.Belt.At(board) + 0.03f, board - 0.1f).Tinted(dash),
            Shapes.Block(0.2f, 0.14f, 0.7f, 0.04f).Moved(0, shape.SeatHeight - 0.05f, shape.SeatAhead + 0.4f).Tinted(dash),
            Shapes.Cylinder(0.014f, 0.14f, 6).Moved(0, shape.SeatHeight + 0.08f, shape.SeatAhead + 0.5f).Tinted(Palette.Ink),
        };
        if (hasRearSeats)
            parts.Add(Shapes.Combine(Shapes.Block(width - 0.16f, 0.16f, 0.5f, 0.05f)
                .Moved(0, shape.SeatHeight - 0.08f, shape.SeatAhead - 0.62f),
                Shapes.Block(width - 0.16f, 0.56f, 0.14f, 0.05f).Turned(pitch: -16)
                    .Moved(0, shape.SeatHeight + 0.24f, shape.SeatAhead - 0.92f))
                .Tinted(color));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>Its axis is z; it stands in the hands of somebody who looks along z.</summary>
    public static Mesh SteeringWheel(float radius = 0.185f)
    {
        const int Sides = 6;
        var rim = new Vector2[Sides + 1];
        for (var i = 0; i <= Sides; i++)
        {
            // The minus lets the profile run downwards on its outermost side, as the one of a tyre
            // does. The seventh point repeats the first and closes the ring.
            var (sin, cos) = MathF.SinCos(-i * MathF.Tau / Sides);
            rim[i] = new(radius + cos * 0.017f, sin * 0.017f);
        }
        return Shapes.Combine(Shapes.Lathe(rim, 18, 80).Turned(pitch: 90), Shapes.Block(radius * 2, 0.035f, 0.02f, 0.008f),
            Shapes.Block(0.035f, radius, 0.02f, 0.008f).Moved(0, -radius / 2, 0), Shapes.Cylinder(0.055f, 0.03f, 10).Turned(pitch: 90))
            .Tinted(Palette.Ink);
    }
}
