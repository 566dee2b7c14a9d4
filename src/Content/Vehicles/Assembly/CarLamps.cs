using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Lamps, grille and plates of a car. Dull glass hangs on the bumpers; what shines is laid over it.</summary>
sealed class CarLamps
{
    public const string PlateName = "Plate";

    const float Height = 0.12f;

    static readonly Color glass = Palette.Steel.Lighter(0.25f), red = Palette.Red.Darker(0.4f), amber = Palette.Orange.Darker(0.15f);

    readonly CarShape shape;
    readonly CarDesign design;

    public CarLamps(CarShape shape, CarDesign design)
    {
        (this.shape, this.design) = (shape, design);
        Front = Cluster("Headlamps", isFront: true, (glass, 0.36f, 0.1f), (amber, 0.09f, -0.02f));
        Rear = Cluster("Rear lamps", isFront: false, (glass, 0.34f, 0.28f), (red, 0.27f, 0.09f), (amber, 0.08f, -0.02f));
        var (left, right) = (Indicators(-1), Indicators(1));
        Lights = new()
        {
            headlamps = Lit(Front, Palette.LampLight.color, Pair(isFront: true, 0.35f, 0.11f)),
            brake = Lit(Rear, Palette.Red.Lighter(0.2f), Pair(isFront: false, 0.27f, 0.09f)),
            reverse = Lit(Rear, Palette.Chalk, Pair(isFront: false, 0.34f, 0.28f)),
            leftIndicators = left, rightIndicators = right,
        };
    }

    public SceneObject Front { get; }

    public SceneObject Rear { get; }

    public VehicleLights Lights { get; }

    public static Mesh Grille(CarShape shape) => Shapes.Combine(
        Shapes.Block(shape.Side.At(shape.Nose) * 1.05f, 0.1f, 0.03f, 0.01f).Moved(0, shape.Belt.At(shape.Nose) - 0.09f, shape.Nose + 0.065f)
            .Tinted(Palette.Ink),
        Shapes.Block(0.1f, 0.05f, 0.02f, 0.01f).Moved(0, shape.Belt.At(shape.Nose) - 0.09f, shape.Nose + 0.083f).Tinted(Palette.Chrome.color));

    /// <summary>Glasses from the middle outwards, in metres from the corner of the car, and the number plate.</summary>
    SceneObject Cluster(string name, bool isFront, params ReadOnlySpan<(Color Color, float From, float To)> glasses)
    {
        var builder = new MeshBuilder();
        foreach (var (color, from, to) in glasses)
            builder.Add(Pair(isFront, from, to, lift: 0).Tinted(color));
        var plate = new SceneObject(PlateName)
        {
            Components = { new MeshRenderer { mesh = Lettering.AllPlates[0], material = Lettering.Material, castsShadow = false } },
        };
        var height = (design.BumperLow + design.BumperHigh) / 2;
        return new(name)
        {
            Components = { new MeshRenderer { mesh = builder.Build(), material = Paintwork.Trim, castsShadow = false } },
            Children = { isFront ? plate.At(0, height, shape.Nose + 0.115f, yaw: 180) : plate.At(0, height, shape.Tail - 0.115f) },
        };
    }

    Renderer[] Indicators(int side) =>
    [
        Lit(Front, Palette.Orange.Lighter(0.15f), Glass(isFront: true, 0.09f, -0.02f, side)),
        Lit(Rear, Palette.Orange.Lighter(0.15f), Glass(isFront: false, 0.08f, -0.02f, side)),
    ];

    static Renderer Lit(SceneObject cluster, Color color, Mesh mesh)
    {
        var shine = new MeshRenderer { mesh = mesh.Tinted(color), material = Paintwork.Shine, castsShadow = false, Enabled = false };
        cluster.Children.Add(new SceneObject("Lamp") { Components = { shine } });
        return shine;
    }

    Mesh Pair(bool isFront, float from, float to, float lift = 0.008f) => Glass(isFront, from, to, 1, lift).OnBothSides();

    /// <summary>A piece of the band that runs around the corner of the nose or the tail.</summary>
    Mesh Glass(bool isFront, float from, float to, int side, float lift = 0.008f)
    {
        const float Band = 0.32f;
        var (end, bow, way) = isFront ? (shape.Nose, 0.06f, 1) : (shape.Tail, 0.045f, -1);
        var middle = shape.Belt.At(end) - (isFront ? 0.08f : 0.12f);
        var edge = shape.SideAt(end, middle);
        var glass = SheetMetal.Sheet(4, 2, Vector3.UnitZ * way, (across, up) =>
        {
            var inwards = Maths.Lerp(from, to, across);
            var (share, round) = ((edge - inwards) / edge, Math.Clamp(1 - inwards / Band, 0, 1.1f));
            return new(edge - inwards, middle + (up - 0.5f) * (Height + lift),
                end + way * (bow * (1 - share * share) * 0.8f + 0.02f - 0.06f * round * round + lift));
        });
        return side > 0 ? glass : glass.Mirrored();
    }
}
