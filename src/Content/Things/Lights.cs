namespace Content.Things;

/// <summary>Lamps, and things that shine by themselves.</summary>
static class Lights
{
    /// <summary>As bright in the dark as by day, in the colours of its mesh.</summary>
    public static readonly Material OwnLight = new() { Name = "Own light", glow = 1 };

    /// <summary>Lights what is around it. To be seen it needs a <see cref="Shining"/> bulb.</summary>
    /// <param name="range">In metres.</param>
    public static SceneObject Lamp(string name, Color color, float range, float intensity) => new(name)
    {
        Components = { new Light { color = color, range = range, intensity = intensity } },
    };

    /// <summary>Lights nothing but itself.</summary>
    public static SceneObject Shining(string name, Mesh mesh) => new(name) { Components = { Lit(mesh) } };

    /// <summary>The shining part of a thing that stands still.</summary>
    public static MeshRenderer Lit(Mesh mesh) => new() { mesh = mesh, material = OwnLight, isStatic = true, castsShadow = false };
}
