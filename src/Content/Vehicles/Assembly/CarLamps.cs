using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Lamps, grille and plates of a car.</summary>
static class CarLamps
{
    public const string PlateName = "Plate";

    public static Mesh Grille(CarShape shape) => Shapes.Combine(
        Shapes.Block(shape.Side.At(shape.Nose) * 1.05f, 0.1f, 0.03f, 0.01f).Moved(0, shape.Belt.At(shape.Nose) - 0.09f, shape.Nose + 0.065f)
            .Tinted(Palette.Ink),
        Shapes.Block(0.1f, 0.05f, 0.02f, 0.01f).Moved(0, shape.Belt.At(shape.Nose) - 0.09f, shape.Nose + 0.083f).Tinted(Palette.Chrome.color));

    public static SceneObject Front(CarShape shape) => new("Headlamps")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Lamp(shape, shape.Nose, 0.06f, shape.Belt.At(shape.Nose) - 0.08f, 0.3f, 0.12f).Tinted(Palette.LampLight.color),
                material = Paintwork.Shine,
            },
        },
        Children = { Plate().At(0, 0.37f, shape.Nose + 0.115f, yaw: 180) },
    };

    public static SceneObject Rear(CarShape shape, CarController car)
    {
        var height = shape.Belt.At(shape.Tail) - 0.12f;
        return new("Rear lamps")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Lamp(shape, shape.Tail, -0.045f, height, 0.26f, 0.12f).Tinted(Palette.Red.Darker(0.35f)), material = Paintwork.Shine,
                },
            },
            Children =
            {
                new SceneObject("Brake light")
                {
                    Components =
                    {
                        new MeshRenderer
                        {
                            mesh = Lamp(shape, shape.Tail, -0.055f, height, 0.24f, 0.1f).Tinted(Palette.Red.Lighter(0.15f)),
                            material = Paintwork.Shine, castsShadow = false,
                        },
                        new BrakeLight { car = car },
                    },
                },
                Plate().At(0, 0.37f, shape.Tail - 0.115f),
            },
        };
    }

    static SceneObject Plate() => new(PlateName)
    {
        Components = { new MeshRenderer { mesh = Lettering.AllPlates[0], material = Lettering.Material, castsShadow = false } },
    };

    /// <summary>A pair, around the corners of the nose or the tail.</summary>
    static Mesh Lamp(CarShape shape, float z, float bow, float y, float width, float height)
    {
        var edge = shape.SideAt(z, y);
        return SheetMetal.Sheet(4, 2, Vector3.UnitZ * MathF.Sign(bow), (across, up) =>
        {
            var x = edge - width * (1 - across) + 0.02f * across;
            var side = x / edge;
            return new(x, y + (up - 0.5f) * height, z + bow * (1 - side * side) * 0.8f + MathF.Sign(bow) * (0.02f - 0.06f * across * across));
        }).OnBothSides();
    }
}
