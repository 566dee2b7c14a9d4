using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>Everything that makes one kind of car another one than the next.</summary>
sealed record CarDesign(string Id, CarShape Shape, Handling Handling, Mesh Wheel, Material[] Paints)
{
    public string Engine { get; init; } = "Small";
    public float Health { get; init; } = 900;
    public bool HasRearSeats { get; init; } = true;
    public Color? Seats { get; init; }

    /// <summary>Otherwise there is metal behind the doors.</summary>
    public bool HasRearWindows { get; init; } = true;
    public bool HasBoot { get; init; } = true;

    /// <summary>Where the doors' windows end and the next begin.</summary>
    public float MiddlePillar { get; init; } = -0.24f;

    /// <summary>Parts of the fixed body beyond the common ones: painted, and with colours of their own.</summary>
    public Mesh[] Painted { get; init; } = [];
    public Mesh[] Trim { get; init; } = [];

    /// <summary>What stands inside beyond the common seats.</summary>
    public Mesh[] Interior { get; init; } = [];

    /// <summary>Whole objects, such as a light bar.</summary>
    public Func<SceneObject>[] Equipment { get; init; } = [];

    /// <summary>Boxes beyond the chassis and the cabin.</summary>
    public (Vector3 Center, Vector3 Size)[] Solids { get; init; } = [];
    public float BumperLow { get; init; } = 0.2f;
    public float BumperHigh { get; init; } = 0.43f;
    public Color Bumpers { get; init; } = Palette.Slate;
    public float RearLampHeight { get; init; } = 0.13f;
    public Func<CarShape, Mesh> Grille { get; init; } = Grilles.Slot;
}
