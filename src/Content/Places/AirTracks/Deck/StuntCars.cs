using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Deck;

/// <summary>Cars to look at, with the nose towards z.</summary>
static class StuntCars
{
    public static SceneObject Buggy(string name, Color color) => Solid(name, BuggyMesh(color), new(2, 1.3f, 3.6f));

    public static SceneObject MonsterTruck(string name, Color color) => Solid(name, TruckMesh(color), new(3.6f, 3.2f, 5.2f));

    static Mesh BuggyMesh(Color color)
    {
        var (dark, tube) = (Palette.Ink, Palette.Chalk);
        return Shapes.Combine(
            Shapes.Block(1.25f, 0.34f, 3, 0.1f).Moved(0, 0.62f, -0.1f).Graded(color.Darker(0.25f), color),
            Shapes.Block(1.2f, 0.3f, 1.3f, 0.12f).Bent(Pointed).Moved(0, 0.84f, 1.05f).Tinted(color),
            Shapes.Block(0.3f, 0.02f, 1.1f, 0.01f).Turned(pitch: 9).Moved(0, 0.985f, 0.95f).Tinted(tube),
            Shapes.Block(1.3f, 0.36f, 1.2f, 0.1f).Moved(0, 0.86f, -0.95f).Tinted(color),
            // Seat, engine and pipes.
            Shapes.Block(0.6f, 0.75f, 0.16f, 0.06f).Turned(pitch: -12).Moved(0, 1.05f, -0.42f).Tinted(dark),
            Shapes.Block(0.7f, 0.34f, 0.6f, 0.06f).Moved(0, 1.15f, -1).Tinted(Palette.Steel),
            Pipe(-0.42f), Pipe(0.42f),
            // Cage and wing.
            Bow(0.25f, 1.02f), Bow(-0.55f, 1.1f),
            Beam(tube, new(-0.5f, 1.68f, 0.1f), new(-0.5f, 1.72f, -0.6f), 0.07f),
            Beam(tube, new(0.5f, 1.68f, 0.1f), new(0.5f, 1.72f, -0.6f), 0.07f),
            Beam(tube, new(-0.5f, 1.7f, -0.58f), new(-0.5f, 1, -1.5f), 0.07f),
            Beam(tube, new(0.5f, 1.7f, -0.58f), new(0.5f, 1, -1.5f), 0.07f),
            Shapes.Block(1.9f, 0.07f, 0.46f, 0.03f).Turned(pitch: 12).Moved(0, 1.72f, -1.55f).Tinted(Palette.Yellow),
            Beam(dark, new(-0.6f, 1, -1.45f), new(-0.6f, 1.7f, -1.55f), 0.08f),
            Beam(dark, new(0.6f, 1, -1.45f), new(0.6f, 1.7f, -1.55f), 0.08f),
            Shapes.Block(1.5f, 0.12f, 0.14f, 0.05f).Moved(0, 0.6f, 1.75f).Tinted(tube),
            Lamp(-0.33f, 0.86f, 1.62f, 0.13f), Lamp(0.33f, 0.86f, 1.62f, 0.13f),
            Wheels(0.5f, 0.92f, 1.15f));

        static Vector3 Pointed(Vector3 point)
        {
            var nose = Math.Clamp(point.Z + 0.4f, 0, 1);
            return point * new Vector3(1 - 0.3f * nose, 1 - 0.45f * nose, 1) - new Vector3(0, 0.1f * nose, 0);
        }
    }

    static Mesh TruckMesh(Color color) => Shapes.Combine(
        Shapes.Block(1.9f, 0.6f, 4.5f, 0.12f).Moved(0, 1.95f, 0).Graded(color.Darker(0.25f), color),
        Shapes.Block(1.9f, 0.36f, 1.5f, 0.12f).Moved(0, 2.38f, 1.45f).Tinted(color),
        Shapes.Block(1.7f, 0.75f, 1.4f, 0.18f).Moved(0, 2.6f, 0).Tinted(Palette.Ink),
        Shapes.Block(1.74f, 0.12f, 1.3f, 0.05f).Moved(0, 3.02f, 0).Tinted(color),
        Shapes.Block(0.16f, 0.4f, 1.5f, 0.04f).Moved(-0.87f, 2.35f, -1.45f).Tinted(color),
        Shapes.Block(0.16f, 0.4f, 1.5f, 0.04f).Moved(0.87f, 2.35f, -1.45f).Tinted(color),
        // Flames on the sides, and lamps on the roof.
        Flame(-0.97f), Flame(0.97f),
        Lamp(-0.6f, 3.16f, 0.5f, 0.15f), Lamp(-0.2f, 3.16f, 0.5f, 0.15f), Lamp(0.2f, 3.16f, 0.5f, 0.15f),
        Lamp(0.6f, 3.16f, 0.5f, 0.15f), Lamp(-0.65f, 2.1f, 2.24f, 0.2f), Lamp(0.65f, 2.1f, 2.24f, 0.2f),
        Shapes.Block(1.5f, 0.2f, 0.2f, 0.05f).Moved(0, 1.72f, 2.3f).Tinted(Palette.Steel),
        Spring(-1, 1), Spring(1, 1), Spring(-1, -1), Spring(1, -1),
        Wheels(1, 1.3f, 1.55f));

    static Mesh Wheels(float radius, float x, float z)
    {
        var width = radius * 0.45f;
        var wheel = Shapes.Combine(
            Shapes.Lathe(
                [new(radius * 0.6f, width), new(radius * 0.92f, width), new(radius, width * 0.6f), new(radius, -width * 0.6f),
                 new(radius * 0.92f, -width), new(radius * 0.6f, -width)], 12).Tinted(Palette.Rubber),
            Shapes.Cylinder(radius * 0.62f, width * 1.7f, 9).Tinted(Palette.Chalk),
            Shapes.Cylinder(radius * 0.3f, width * 2, 6).Tinted(Palette.Red)).Turned(roll: 90);
        return Shapes.Combine(wheel.Moved(-x, radius, z), wheel.Moved(x, radius, z), wheel.Moved(-x, radius, -z),
            wheel.Moved(x, radius, -z), Axle(z), Axle(-z));

        Mesh Axle(float at) => Beam(Palette.Iron, new(-x, radius, at), new(x, radius, at), 0.3f * radius);
    }

    static Mesh Spring(int right, int front) =>
        Beam(Palette.Yellow, new(right, 1, front * 1.5f), new(right * 0.5f, 1.8f, front * 0.8f), 0.12f);

    static Mesh Bow(float z, float height) => Shapes.Combine(
        Beam(Palette.Chalk, new(-0.6f, 0.75f, z), new(-0.5f, 0.66f + height, z - 0.1f), 0.08f),
        Beam(Palette.Chalk, new(0.6f, 0.75f, z), new(0.5f, 0.66f + height, z - 0.1f), 0.08f),
        Beam(Palette.Chalk, new(-0.53f, 0.66f + height, z - 0.1f), new(0.53f, 0.66f + height, z - 0.1f), 0.08f));

    static Mesh Pipe(float x) => Shapes.Cylinder(0.08f, 0.9f, 7).Turned(pitch: -65).Moved(x, 1.15f, -1.6f).Tinted(Palette.Steel);

    static Mesh Lamp(float x, float y, float z, float radius) =>
        Shapes.Cylinder(radius, 0.1f, 9).Turned(pitch: 90).Moved(x, y, z).Tinted(Palette.LampLight.color);

    static Mesh Flame(float x) => Shapes.Extrusion(
            [new(-1.2f, -0.1f), new(0.2f, 0.2f), new(-0.2f, 0.05f), new(1, 0.12f), new(0.4f, -0.05f), new(1.3f, -0.15f)], 0.02f)
        .Turned(yaw: 90).Moved(x, 1.95f, 0.6f).Tinted(Palette.Yellow);
}
