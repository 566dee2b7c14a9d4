namespace Content.Places.Club;

/// <summary>
/// A field of lamps behind glass, each a metre wide before it is scaled. It lies flat, the first one at the lower left.
/// </summary>
abstract class LightTiles : BeatFollower
{
    public int columns, rows;

    /// <summary>How fast a lamp follows, a second. Slow ones leave a trail.</summary>
    public float quickness = 9;

    /// <summary>Of a lamp at its edge, against its middle.</summary>
    const float EdgeLight = 0.62f;

    const float Gap = 0.03f;

    const int Corners = 5;

    static readonly Material glass = new() { Name = "Light tiles", glow = 0.92f };

    Mesh mesh = null!;
    Color[] lights = [];

    public static SceneObject Build(string name, LightTiles tiles)
    {
        var builder = new MeshBuilder();
        for (var row = 0; row < tiles.rows; row++)
            for (var column = 0; column < tiles.columns; column++)
                AddTile(builder, new(column - tiles.columns / 2f + 0.5f, 0, row - tiles.rows / 2f + 0.5f));
        return new(name)
        {
            Components = { new MeshRenderer { mesh = builder.Build(name), material = glass, castsShadow = false }, tiles },
        };
    }

    static void AddTile(MeshBuilder builder, Vector3 middle)
    {
        var center = builder.Vertex(middle, Vector3.UnitY);
        const float Half = 0.5f - Gap;
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-Half, -Half), (-Half, Half), (Half, Half), (Half, -Half)])
            builder.Vertex(middle + new Vector3(x, 0, z), Vector3.UnitY);
        for (var side = 0; side < 4; side++)
            builder.Face(center, center + 1 + side, center + 1 + (side + 1) % 4);
    }

    /// <summary>What a lamp should show now.</summary>
    protected abstract Color LightOf(int column, int row);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        mesh = Find<MeshRenderer>()!.mesh!;
        lights = new Color[columns * rows];
    }

    protected override void OnFrame()
    {
        var part = MathF.Min(1, quickness * Time.RealDelta);
        for (var i = 0; i < lights.Length; i++)
        {
            var light = lights[i] = Color.Lerp(lights[i], LightOf(i % columns, i / columns), part);
            mesh.Colors[i * Corners] = light;
            mesh.Colors.AsSpan(i * Corners + 1, Corners - 1).Fill(light * EdgeLight);
        }
        mesh.Changed();
    }
}
