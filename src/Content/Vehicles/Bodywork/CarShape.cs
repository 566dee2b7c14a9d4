namespace Content.Vehicles.Bodywork;

/// <summary>
/// The lines of a car, in metres: z runs to the nose, x to the right, the ground is at height 0 and the middle of the wheelbase
/// at 0. Panels, windows and colliders all follow from them.
/// </summary>
sealed record CarShape
{
    /// <summary>How a side bends from the sill up to the belt line, in parts of its widest place.</summary>
    static readonly Curve sideBend = new() { { 0, 0.94f }, { 0.2f, 0.985f }, { 0.5f, 1 }, { 0.8f, 0.985f }, { 1, 0.94f } };

    /// <summary>From the side of the car to the outer face of a tyre.</summary>
    const float ArchInset = 0.02f;

    public float Nose { get; init; } = 2.25f;
    public float Tail { get; init; } = -2.25f;
    public float FrontAxle { get; init; } = 1.38f;
    public float RearAxle { get; init; } = -1.32f;
    public float WheelRadius { get; init; } = 0.33f;
    public float TyreWidth { get; init; } = 0.2f;
    public float Sill { get; init; } = 0.24f;

    /// <summary>Metres by which the tyres stand farther out than the body.</summary>
    public float WheelsAside { get; init; }

    /// <summary>Height of the edge below the windows, along the car.</summary>
    public Curve Belt { get; init; } = new()
        { { -2.25f, 0.9f }, { -1.7f, 0.97f }, { -0.6f, 0.93f }, { 0.9f, 0.92f }, { 1.7f, 0.82f }, { 2.25f, 0.68f } };

    /// <summary>Half the width, along the car.</summary>
    public Curve Side { get; init; } = new()
        { { -2.25f, 0.74f }, { -1.95f, 0.86f }, { -1, 0.9f }, { 1, 0.9f }, { 1.9f, 0.85f }, { 2.25f, 0.72f } };

    /// <summary>Where the windscreen begins, where it meets the roof, where the roof ends and where the rear window does.</summary>
    public float Cowl { get; init; } = 0.98f;
    public float RoofFront { get; init; } = 0.2f;
    public float RoofRear { get; init; } = -0.95f;
    public float RearBase { get; init; } = -1.62f;
    public float Roof { get; init; } = 1.42f;
    public float RoofSide { get; init; } = 0.6f;

    /// <summary>How thick the pillars at the front and the rear are.</summary>
    public float FrontPillar { get; init; } = 0.1f;
    public float RearPillar { get; init; } = 0.24f;

    /// <summary>Metres of metal between the windows and the roof.</summary>
    public float Header { get; init; } = 0.06f;

    /// <summary>The driver's door, which has its mirror image on the right.</summary>
    public float DoorFront { get; init; } = 0.86f;
    public float DoorRear { get; init; } = -0.2f;

    /// <summary>Of the front seats' backs.</summary>
    public float SeatAhead { get; init; } = -0.18f;
    public float SeatHeight { get; init; } = 0.42f;

    /// <summary>How far the driver sits from the middle.</summary>
    public float SeatAside { get; init; } = 0.36f;

    public float Length => Nose - Tail;

    /// <summary>Between the middles of the tyres, which stand just inside of their arches.</summary>
    public float Track => (SideAt(Side.At(FrontAxle) < Side.At(RearAxle) ? FrontAxle : RearAxle, WheelRadius) - ArchInset + WheelsAside) * 2
        - TyreWidth;

    /// <summary>Half the width at a height of the side.</summary>
    public float SideAt(float z, float y) => Side.At(z) * sideBend.At((y - Sill) / (Belt.At(z) - Sill));

    /// <summary>A point of the side above the belt line, where the windows lean inwards.</summary>
    public Vector3 Above(float z, float y)
    {
        var part = (y - Belt.At(z)) / (Roof - Belt.At(z));
        return new(Maths.LerpUnclamped(SideAt(z, Belt.At(z)) - 0.012f, RoofSide, part), y, z);
    }

    /// <summary>The line over the side windows, outside of the pillars, and inside of them.</summary>
    public Vector2[] RoofLine => [new(Cowl, Belt.At(Cowl)), new(RoofFront, Roof), new(RoofRear, Roof), new(RearBase, Belt.At(RearBase))];

    public Vector2[] WindowLine =>
    [
        new(Cowl - FrontPillar * 1.5f, Belt.At(Cowl)), new(RoofFront - FrontPillar * 0.6f, Roof - Header),
        new(RoofRear + RearPillar * 0.5f, Roof - Header), new(RearBase + RearPillar * 1.6f, Belt.At(RearBase)),
    ];

    /// <summary>The height of such a line at a place along the car.</summary>
    public static float HeightOf(Vector2[] line, float z)
    {
        for (var i = 1; i < line.Length; i++)
            if (z >= line[i].X)
                return Maths.Lerp(line[i - 1].Y, line[i].Y, (line[i - 1].X - z) / MathF.Max(1e-4f, line[i - 1].X - line[i].X));
        return line[^1].Y;
    }
}
