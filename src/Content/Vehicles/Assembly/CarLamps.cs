using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Lamps, grille and plates of a car. Dull glass hangs on the bumpers; what shines is laid over it.</summary>
sealed class CarLamps
{
    public const string PlateName = "Plate";

    /// <summary>Metres before the face: the socket of a lamp, its rim, its glass, and what shines.</summary>
    const float Socket = 0.002f, Rim = 0.006f, Glass = 0.012f, Shine = 0.018f;

    /// <summary>Metres from the middle to the end of what carries a bumper.</summary>
    const float Carrier = 0.6f;

    /// <summary>The same for the number plates, which hang on the bumpers.</summary>
    const float Plate = 0.104f;

    static readonly Color glass = Palette.Steel.Lighter(0.3f), red = Palette.Red.Darker(0.35f), amber = Palette.Orange.Darker(0.38f);

    readonly CarDesign design;

    public CarLamps(CarDesign design)
    {
        this.design = design;
        Front = Cluster("Headlamps", isFront: true, (glass, 0.34f, 0.1f), (amber, 0.09f, 0.025f));
        Rear = Cluster("Rear lamps", isFront: false, (glass, 0.34f, 0.28f), (red, 0.27f, 0.11f), (amber, 0.1f, 0.025f));
        Lights = new()
        {
            headlamps = Lit(Front, Palette.LampLight.color, Pair(isFront: true, 0.33f, 0.11f, Shine)),
            brake = Lit(Rear, Palette.Red, Pair(isFront: false, 0.27f, 0.11f, Shine)),
            reverse = Lit(Rear, Palette.Chalk, Pair(isFront: false, 0.34f, 0.28f, Shine)),
            leftIndicators = Indicators(-1), rightIndicators = Indicators(1),
        };
    }

    public SceneObject Front { get; }

    public SceneObject Rear { get; }

    public VehicleLights Lights { get; }

    /// <summary>What is left on the body when lamps and bumpers are lost.</summary>
    public static Mesh Sockets(CarDesign design)
    {
        var ends = new[] { true, false }.Select(isFront => Shapes.Combine(
            Piece(design, isFront, 0.355f, 0.01f, 1, Socket).OnBothSides().Tinted(Palette.Ink),
            design.Shape.OnFace(isFront, -Carrier, Carrier, design.BumperLow + 0.04f, design.BumperHigh - 0.04f, Socket)
                .Tinted(Palette.Slate.Darker(0.3f))));
        return Shapes.Combine([.. ends]);
    }

    /// <summary>Glasses from the middle outwards, in metres from the corner of the car, and the number plate.</summary>
    SceneObject Cluster(string name, bool isFront, params ReadOnlySpan<(Color Color, float From, float To)> glasses)
    {
        var builder = new MeshBuilder();
        builder.Add(Pair(isFront, 0.355f, 0.01f, Rim, rim: 0.015f).Tinted(Palette.Ink));
        foreach (var (color, from, to) in glasses)
            builder.Add(Pair(isFront, from, to, Glass).Tinted(color));
        var plate = new SceneObject(PlateName)
        {
            Components = { new MeshRenderer { mesh = Lettering.AllPlates[0], material = Lettering.Material, castsShadow = false } },
        };
        var (shape, height) = (design.Shape, (design.BumperLow + design.BumperHigh - Lettering.PlateSize) / 2);
        return new(name)
        {
            Components = { new MeshRenderer { mesh = builder.Build(), material = Paintwork.Trim, castsShadow = false } },
            Children = { isFront ? plate.At(0, height, shape.Nose + Plate, yaw: 180) : plate.At(0, height, shape.Tail - Plate) },
        };
    }

    Renderer[] Indicators(int side) =>
    [
        Lit(Front, Palette.Orange.Lighter(0.15f), Piece(design, isFront: true, 0.09f, 0.025f, side, Shine)),
        Lit(Rear, Palette.Orange.Lighter(0.15f), Piece(design, isFront: false, 0.1f, 0.025f, side, Shine)),
    ];

    static Renderer Lit(SceneObject cluster, Color color, Mesh mesh)
    {
        var shine = new MeshRenderer { mesh = mesh.Tinted(color), material = Paintwork.Shine, castsShadow = false, Enabled = false };
        cluster.Children.Add(new SceneObject("Lamp") { Components = { shine } });
        return shine;
    }

    Mesh Pair(bool isFront, float from, float to, float lift, float rim = 0) =>
        Piece(design, isFront, from, to, 1, lift, rim).OnBothSides();

    /// <param name="from">Metres from the side of the car, as is <paramref name="to"/>.</param>
    static Mesh Piece(CarDesign design, bool isFront, float from, float to, int side, float lift, float rim = 0)
    {
        var shape = design.Shape;
        var (end, height) = isFront ? (shape.Nose, 0.13f) : (shape.Tail, design.RearLampHeight);
        var top = shape.Belt.At(end) - (isFront ? 0.03f : 0.05f);
        var edge = shape.SideAt(end, top - height / 2);
        var piece = shape.OnFace(isFront, edge - from, edge - to, top - height - rim, top + rim, lift);
        return side > 0 ? piece : piece.Mirrored();
    }
}
