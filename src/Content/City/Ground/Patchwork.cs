namespace Content.City.Ground;

/// <summary>Sorts what covers wide land into one mesh a square, so that only the squares in sight are drawn.</summary>
sealed class Patchwork(string name, float square = 160)
{
    readonly Dictionary<(float, float), MeshBuilder> builders = [];

    public IEnumerable<Mesh> Meshes => builders.Values.Select(builder => builder.Build(name));

    public MeshBuilder At(float x, float z)
    {
        var key = (MathF.Floor(x / square), MathF.Floor(z / square));
        if (!builders.TryGetValue(key, out var builder))
            builders[key] = builder = new();
        return builder;
    }
}
