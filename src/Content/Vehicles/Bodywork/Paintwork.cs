namespace Content.Vehicles.Bodywork;

static class Paintwork
{
    /// <summary>Everything on a vehicle that isn't painted; colours come with the mesh.</summary>
    public static readonly Material Trim = new() { Name = "Trim", gloss = 0.25f };

    /// <summary>Lamps that are on.</summary>
    public static readonly Material Shine = new() { Name = "Shine", glow = 1 };

    /// <summary>What the police drive.</summary>
    public static readonly Material[] Police = Of(Palette.Ink.Lighter(0.05f));

    public static Material[] Of(params ReadOnlySpan<Color> colors)
    {
        var paints = new Material[colors.Length];
        for (var i = 0; i < colors.Length; i++)
            paints[i] = new() { Name = "Paint", color = colors[i], gloss = 0.75f };
        return paints;
    }
}
