namespace App.Scenery;

/// <summary>Sways in the wind above the knot, which is the parent's place.</summary>
public sealed class BalloonOnString : Component
{
    /// <summary>Metres to either side.</summary>
    public float sway = 0.14f;

    const int Points = 6;

    readonly Vector3[] line = new Vector3[Points];
    Vector3 rest;

    protected override void OnCreated()
    {
        rest = Transform.LocalPosition;
        Find<LineRenderer>()!.points = line;
    }

    protected override void OnFrame()
    {
        var gust = Time.Now * 1.3f + rest.X * 4 + rest.Z * 3;
        var wind = new Vector3(MathF.Sin(gust), MathF.Sin(gust * 1.7f) * 0.2f, MathF.Cos(gust * 0.8f));
        Transform.LocalPosition = rest + wind * sway;
        var knot = Transform.Parent!.Position;
        for (var i = 0; i < Points; i++)
        {
            // Hangs through a little.
            var part = i / (Points - 1f);
            line[i] = Vector3.Lerp(knot, Transform.Position, part) - Vector3.UnitY * (part * (1 - part) * 0.2f);
        }
    }
}
