namespace Content.Vehicles.Assembly;

/// <summary>What a sliding tyre leaves on the road.</summary>
static class SkidMarks
{
    const string Path = "Vehicles/SkidMark";

    public static WheelEffects Of() => new() { SkidTrailPrefab = Resources.Load<SceneObject>(Path) };

    [Template(Path)]
    static SceneObject Mark() => new("Skid mark")
    {
        Components =
        {
            new TrailRenderer
            {
                life = 10, flat = true, step = 0.3f, startWidth = 0.2f, endWidth = 0.2f, castsShadow = false,
                startColor = Palette.Ink with { A = 0.5f }, endColor = Palette.Ink with { A = 0 },
            },
        },
    };
}
