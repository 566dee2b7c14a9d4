/*
 * Builds the visible meshes of a train car out of tinted primitives, with x across the car, y up
 * and z along it towards the front. Of collects shell, floor, handles, walls and boards, adds a
 * cab at each end that asks for one, and merges the lot into a single mesh. The ceiling lamps and
 * the bogie are not in that mesh: Lamps is a shared mesh of its own, and Bogie makes a separate
 * object that follows the track. Nearly every piece is placed from the car's dimensions, such as
 * Length, Floor and Roof, so the parts stay joined when those change.
 */
using static Content.City.Railway.TrainCar;
using static Content.Things.Crafting;

namespace Content.City.Railway;

/// <summary>What is seen of a car of the train, in the car's own frame.</summary>
static class TrainCarLook
{
    /// <summary>
    /// Static fields are set in the order they are written, so a static mesh that uses these
    /// colours has to stand below this line.
    /// </summary>
    static readonly Color body = Palette.Teal, band = Palette.Yellow, frame = Palette.Chalk, lining = Palette.Butter, seat = Palette.Orange;

    /// <summary>Metres above the floor: of the seats, of the rails that one holds on to, and of the boards over the doors.</summary>
    const float Seat = 0.46f, Handrail = 2.12f, Header = 2.3f;

    /// <summary>Two lines along the ceiling.</summary>
    public static readonly Mesh Lamps = Shapes.Combine(Tube(-0.7f), Tube(0.7f));

    /// <summary>
    /// Each call makes a new object, but they share the one mesh built below.
    /// </summary>
    public static SceneObject Bogie() => new("Bogie")
    {
        Components = { new SplineFollower(), new MeshRenderer { mesh = bogie } },
    };

    public static Mesh Of(bool isFront, bool isBack)
    {
        var parts = new List<Mesh> { Shell(), FloorCovering(), Handles(-0.95f), Handles(0.95f) };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // A wall wholly in the front half loses its bench to a front cab, one wholly in the
            // rear half to a rear cab. A wall that spans the middle has from below 0 and to above
            // 0, and keeps its bench in every car.
            foreach (var (from, to) in Walls())
                parts.Add(Side(from, to, side, hasBench: from > 0 ? !isFront : to > 0 || !isBack));
            parts.Add(Board(side));
        }
        if (isFront)
            parts.Add(Cab());
        // Cab is modelled for the front end. Half a turn about the car's middle brings it to the
        // rear, and keeps map and door on the same hand for whoever faces it.
        if (isBack)
            parts.Add(Cab().Turned(yaw: 180));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// Two conventions meet here: Shapes.Box is centred on its position, while Box stands on the y
    /// it is given. So the slab, 0.3 thick and moved to Floor - 0.15, ends at Floor, and the
    /// lining, 0.04 thick from Roof - 0.04, ends at Roof.
    /// </summary>
    static Mesh Shell() => Shapes.Combine(
        Shapes.Box(HalfWidth * 2, 0.3f, Length).Moved(0, Floor - 0.15f, 0).Tinted(Palette.Slate),
        Shapes.Box(HalfWidth * 2 - 0.5f, 0.35f, Length - 0.4f).Moved(0, Floor - 0.45f, 0).Tinted(Palette.Ink),
        Shapes.Block(RoofHalfWidth * 2, 0.2f, Length, 0.06f).Moved(0, Roof + 0.1f, 0).Tinted(Palette.Chalk),
        Shapes.Box(RoofHalfWidth * 2 - 0.8f, 0.14f, Length * 0.5f).Moved(0, Roof + 0.27f, 0).Tinted(Palette.Slate),
        Box(lining, RoofHalfWidth * 2 - 0.3f, 0.04f, Length - 0.1f, 0, Roof - 0.04f));

    /// <summary>Dark, with a lighter way through the middle and yellow sills in the doors.</summary>
    static Mesh FloorCovering()
    {
        // The planes lie 0.012 above the slab, or the two surfaces would flicker through each
        // other.
        var parts = new List<Mesh>
        {
            Shapes.Plane(1.5f, Length - 0.2f).Moved(0, Floor + 0.012f, 0).Tinted(Palette.Concrete.Darker(0.12f)),
        };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var door in (ReadOnlySpan<float>)[-DoorAt, DoorAt])
                parts.Add(Shapes.Plane(0.22f, DoorWidth - 0.1f).Moved(side * (HalfWidth - 0.13f), Floor + 0.012f, door).Tinted(band));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>A low wall with a band, posts that lean in to the roof, and a bench along the inside.</summary>
    static Mesh Side(float from, float to, int side, bool hasBench)
    {
        // As side is -1 or 1, "x - side * d" goes into the car and "x + side * d" out of it, on
        // both sides.
        var (x, middle, length) = (side * (HalfWidth - 0.06f), (from + to) / 2, to - from);
        var parts = new List<Mesh>
        {
            Box(body, 0.12f, 1, length, x, Floor, middle), Box(band, 0.14f, 0.16f, length, x + side * 0.005f, Floor + 0.7f, middle),
            Box(lining.Darker(0.08f), 0.02f, 0.9f, length - 0.04f, x - side * 0.07f, Floor + 0.02f, middle),
            Box(frame, 0.18f, 0.05f, length, x, Floor + 1, middle), Post(side, from + 0.08f), Post(side, to - 0.08f),
        };
        if (hasBench)
        {
            // The cast rounds down and the seats share what is left: a wall of 2.5 has room for 4
            // places, each (2.5 - 0.2) / 4 = 0.575 wide. Below 0.55 there are no places, and the
            // loop that uses the width does not run.
            var (places, inner) = ((int)(length / 0.55f), x - side * 0.3f);
            var width = (length - 0.2f) / places;
            parts.Add(Box(Palette.Slate, 0.3f, Seat - 0.06f, length - 0.4f, x - side * 0.22f, Floor, middle));
            for (var place = 0; place < places; place++)
            {
                // The middle of the place; 0.1 stays free at either end of the wall.
                var z = from + 0.1f + width * (place + 0.5f);
                parts.Add(Shapes.Block(0.46f, 0.1f, width - 0.05f, 0.03f).Moved(inner, Floor + Seat - 0.02f, z).Tinted(seat));
                // Turned before it is moved, so that it tilts about its own centre; side mirrors
                // the tilt for the opposite bench.
                parts.Add(Shapes.Block(0.08f, 0.42f, width - 0.05f, 0.03f).Turned(roll: side * -8)
                    .Moved(x - side * 0.13f, Floor + Seat + 0.27f, z).Tinted(seat.Darker(0.1f)));
            }
        }
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// Starts on top of the low wall, 1 above Floor. Its lean comes from the difference between
    /// HalfWidth and RoofHalfWidth.
    /// </summary>
    static Mesh Post(int side, float z) => Beam(frame.Darker(0.06f), new(side * (HalfWidth - 0.08f), Floor + 1, z),
        new(side * (RoofHalfWidth - 0.1f), Roof, z), 0.09f);

    /// <summary>Over windows and doors: the stops of the line, from one end of the car to the other.</summary>
    static Mesh Board(int side)
    {
        const int Stops = 9;
        var (x, y) = (side * (RoofHalfWidth - 0.06f), Floor + Header);
        var stop = Shapes.Box(0.02f, 0.1f, 0.1f).Turned(pitch: 45).Tinted(Palette.Red);
        // Panel, line and stops lie ever further into the car, so each shows in front of the last.
        // Nine stops have eight gaps: with a Length of 20 they are 2 apart, from -8 to 8, just as
        // long as the line.
        return Shapes.Combine(
            Box(body, 0.08f, Roof - y, Length - 0.1f, x, y), Box(frame, 0.02f, 0.22f, Length - 3.4f, x - side * 0.05f, y + 0.08f),
            Box(body, 0.02f, 0.03f, Length - 4, x - side * 0.055f, y + 0.175f),
            stop.Row(Stops, 0, 0, (Length - 4) / (Stops - 1)).Moved(x - side * 0.065f, y + 0.19f, 2 - Length / 2));
    }

    /// <summary>A rail under the ceiling with loops to hold on to, and a pole at either end.</summary>
    static Mesh Handles(float x)
    {
        const int Loops = 9;
        const float Reach = 3.2f;
        var height = Floor + Handrail;
        // Modelled downwards from y = 0, so that moving it to the rail's height hangs it there.
        var loop = Shapes.Combine(
            Box(Palette.Ink, 0.03f, 0.16f, 0.03f, 0, -0.16f), Box(seat, 0.03f, 0.03f, 0.16f, 0, -0.19f),
            Box(seat, 0.03f, 0.03f, 0.16f, 0, -0.32f), Box(seat, 0.03f, 0.13f, 0.03f, 0, -0.31f, -0.07f),
            Box(seat, 0.03f, 0.13f, 0.03f, 0, -0.31f, 0.07f));
        // The loops take up 1.7 of the rail's 2 Reach: 5.44 in eight gaps of 0.68, from -2.72 to
        // 2.72, clear of the poles at 3.2.
        return Shapes.Combine(
            Box(Palette.Steel, 0.04f, 0.04f, Reach * 2, x, height), loop.Row(Loops, 0, 0, Reach * 1.7f / (Loops - 1))
                .Moved(x, height, Reach * -0.85f),
            Upright(-Reach), Upright(Reach), Hanger(-1), Hanger(1));

        Mesh Upright(float z) => Box(Palette.Steel, 0.045f, Roof - Floor, 0.045f, x, Floor, z);
        Mesh Hanger(float z) => Box(Palette.Steel, 0.03f, Roof - height, 0.03f, x, height, z);
    }

    /// <summary>
    /// Fills the space from Roof - 0.07 to Roof - 0.04, where the ceiling lining begins.
    /// </summary>
    static Mesh Tube(float x) => Box(Palette.LampLight.color, 0.16f, 0.03f, Length - 3.2f, x, Roof - 0.07f);

    /// <summary>From outside the face of the train, from inside a wall with the driver's door and a map.</summary>
    static Mesh Cab()
    {
        // The inner wall stands 0.01 behind the cab's body, towards the passengers, or the body
        // would hide it.
        var (z, wall) = ((Length - CabLength) / 2, Length / 2 - CabLength - 0.01f);
        // What hangs on the inner wall shares one z and differs in thickness: wall 0.03, door
        // frame 0.05, door 0.07, window 0.08. The thicker piece shows, so a new one must be
        // thicker than what it covers. Map is layered in the same way.
        return Shapes.Combine(
            Shapes.Block(HalfWidth * 2 - 0.02f, Roof - Floor + 0.1f, CabLength, 0.12f).Moved(0, (Floor + Roof) / 2, z).Tinted(body),
            Shapes.Box(HalfWidth * 2, 0.2f, CabLength - 0.1f).Moved(0, Floor + 0.8f, z).Tinted(band),
            Shapes.Block(HalfWidth * 2 - 0.7f, 1.1f, 0.1f, 0.03f).Moved(0, Floor + 1.7f, Length / 2).Tinted(Palette.Ink),
            Shapes.Box(HalfWidth * 2 + 0.03f, 0.8f, CabLength - 0.6f).Moved(0, Floor + 1.8f, z).Tinted(Palette.Ink),
            Lamp(-1.6f), Lamp(1.6f),
            Shapes.Block(HalfWidth * 2 - 0.6f, 0.5f, 0.3f, 0.08f).Moved(0, Floor - 0.35f, Length / 2).Tinted(Palette.Red),
            Box(lining, RoofHalfWidth * 2, Roof - Floor - 0.1f, 0.03f, 0, Floor, wall),
            Box(frame, 1, 2.1f, 0.05f, 0, Floor, wall), Box(body.Darker(0.15f), 0.84f, 2, 0.07f, 0, Floor, wall),
            Box(Palette.Haze, 0.5f, 0.6f, 0.08f, 0, Floor + 1.2f, wall),
            Box(Palette.Steel, 0.05f, 0.16f, 0.14f, 0.33f, Floor + 0.95f, wall), Map().Moved(-1.15f, Floor + 1, wall),
            Box(Palette.Red, 0.5f, 0.6f, 0.06f, 1.15f, Floor + 1.1f, wall),
            Box(Palette.Chalk, 0.36f, 0.1f, 0.07f, 1.15f, Floor + 1.35f, wall));
    }

    /// <summary>The line goes round the middle of the city, the streets across it.</summary>
    static Mesh Map() => Shapes.Combine(
        Box(Palette.Slate, 0.86f, 0.96f, 0.05f), Box(Palette.Chalk, 0.76f, 0.86f, 0.07f, 0, 0.05f),
        Box(Palette.Haze, 0.7f, 0.04f, 0.075f, 0, 0.35f), Box(Palette.Haze, 0.04f, 0.8f, 0.075f, 0.1f, 0.08f),
        Box(Palette.Red, 0.5f, 0.05f, 0.08f, 0, 0.2f), Box(Palette.Red, 0.5f, 0.05f, 0.08f, 0, 0.65f),
        Box(Palette.Red, 0.05f, 0.5f, 0.08f, -0.25f, 0.2f), Box(Palette.Red, 0.05f, 0.5f, 0.08f, 0.25f, 0.2f));

    /// <summary>
    /// The pitch lays the upright cylinder along z, so that its round face looks ahead.
    /// </summary>
    static Mesh Lamp(float x) =>
        Shapes.Cylinder(0.16f, 0.08f, 12).Turned(pitch: 90).Moved(x, Floor + 0.4f, Length / 2 + 0.03f).Tinted(Palette.Chalk);

    static readonly Mesh bogie = Shapes.Combine(
        Shapes.Box(1.5f, 0.25f, 1.9f).Moved(0, 0.45f, 0).Tinted(Palette.Ink),
        Wheels(-0.65f), Wheels(0.65f));

    /// <summary>
    /// The roll lays the axles across the car. They are as high as the wheels' radius, 0.36, so the
    /// wheels touch y = 0.
    /// </summary>
    static Mesh Wheels(float z) => Shapes.Combine(
        Shapes.Cylinder(0.36f, 0.12f, 14).Turned(roll: 90).Moved(-0.75f, 0.36f, z).Tinted(Palette.Iron),
        Shapes.Cylinder(0.36f, 0.12f, 14).Turned(roll: 90).Moved(0.75f, 0.36f, z).Tinted(Palette.Iron));
}
