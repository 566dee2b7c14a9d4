namespace Content.City.Buildings.Fronts;

/// <summary>What is sold behind a front, the colour of its woodwork and who may own it.</summary>
sealed record Shop(Color Panel, Bay Window, Bay Door, params string[] Names)
{
    /// <summary>Hangs over one bay and looks towards -z.</summary>
    public Mesh Awning { get; } = Awnings.Striped(Panel.Lighter(0.12f));
}
