namespace Content.Places.AirTracks.Heights;

/// <summary>A white sea far below that hides the ground and reaches to the horizon.</summary>
static class CloudSea
{
    /// <summary>Of its valleys.</summary>
    public const float Height = -80;

    const int Sectors = 80;

    /// <summary>Metres. Rings grow with the distance, so that faces look equally large everywhere.</summary>
    const float InnerRadius = 30, Growth = 1.09f, Reach = 1500;

    /// <summary>The edge of the squares of which each holds one heap, and the height of the heaps, in metres.</summary>
    static readonly (float Square, float Height)[] heaps = [(210, 34), (85, 16)];

    static readonly Color valley = Color.Hex(0x9DBDE2), peak = Palette.Chalk.Lighter(0.6f);

    /// <summary>Light and shade are in its colours: nothing up here is near enough to throw a shadow on it.</summary>
    public static readonly Material Cloud = new() { Name = "Cloud", glow = 1 };

    static readonly Vector3 toSun =
        Vector3.Transform(-Vector3.UnitZ, Maths.Euler(AirTracksScene.SunHeight, AirTracksScene.SunYaw));

    public static SceneObject Build()
    {
        var sea = new SceneObject("Sea of clouds");
        for (var radius = InnerRadius; radius < Reach; radius *= Growth)
            sea.Children.Add(new SceneObject("Ring")
            {
                Layer = Layers.Horizon,
                Components =
                {
                    new MeshRenderer
                    {
                        mesh = Ring(radius == InnerRadius ? 0 : radius, radius * Growth), material = Cloud, isStatic = true,
                        castsShadow = false,
                    },
                },
            });
        return sea;
    }

    static Mesh Ring(float inner, float outer)
    {
        var builder = new MeshBuilder();
        for (var sector = 0; sector <= Sectors; sector++)
        {
            Add(inner, sector);
            Add(outer, sector);
            if (sector == 0)
                continue;
            var last = builder.VertexCount - 1;
            builder.Face(last - 3, last - 2, last).Face(last - 3, last, last - 1);
        }
        return builder.Build("Clouds").Yielding();

        void Add(float radius, int sector)
        {
            var (sin, cos) = MathF.SinCos(sector % Sectors * MathF.Tau / Sectors);
            var (x, z, step) = (sin * radius, cos * radius, 2 + radius * 0.03f);
            var height = Rise(x, z);
            var up = Vector3.Normalize(
                new(Rise(x - step, z) - Rise(x + step, z), 2 * step, Rise(x, z - step) - Rise(x, z + step)));
            builder.Color = Color.Lerp(valley, peak, height / 110 + 1.1f * (Vector3.Dot(up, toSun) - 0.35f));
            builder.Vertex(new(x, Height + height, z), up);
        }
    }

    /// <summary>Round heaps that grow into each other.</summary>
    static float Rise(float x, float z)
    {
        var sum = 0f;
        foreach (var (square, height) in heaps)
        {
            var highest = 0f;
            var (column, row) = ((int)MathF.Floor(x / square), (int)MathF.Floor(z / square));
            for (var i = column - 1; i <= column + 1; i++)
                for (var j = row - 1; j <= row + 1; j++)
                {
                    var middle = new Vector2(i + 0.2f + 0.6f * Scatter(i, j), j + 0.2f + 0.6f * Scatter(j + 71, i)) * square;
                    var away = Vector2.Distance(middle, new(x, z)) / (square * (0.6f + 0.3f * Scatter(i, j + 37)));
                    highest = MathF.Max(highest, MathF.Sqrt(MathF.Max(0, 1 - away * away)));
                }
            sum += highest * height;
        }
        return sum;
    }

    /// <summary>The same disorder every time, 0 to 1: large odd numbers leave no pattern of the two.</summary>
    static float Scatter(int i, int j) => (uint)(i * 73856093 ^ j * 19349663 ^ i * j * 83492791) % 1009 / 1009f;
}
