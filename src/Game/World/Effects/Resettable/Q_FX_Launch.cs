namespace App.Effects;

/// <summary>
/// Flies out of the sky onto an aim each time the effect is shown. Where a house is in its way, it comes from another side, more
/// steeply or from nearer.
/// </summary>
public sealed class Q_FX_Launch : Component
{
    const int Obstacles = 1 << Layers.Default | 1 << Layers.Ground | 1 << Layers.Climbable | 1 << Layers.Impact | 1 << Layers.Player;

    /// <summary>Metres: where it starts under a free sky, behind the aim for whoever looks at it, and above.</summary>
    public float behind, above;

    /// <summary>Metres a second.</summary>
    public float speed;

    /// <summary>Metres: its size, and how far from the aim it may burst.</summary>
    public float radius, miss;

    static readonly float[] nearness = [1, 0.7f, 0.5f, 0.35f, 0.2f], leans = [1, 0.5f, 0.2f, 0];

    /// <summary>Degrees.</summary>
    static readonly float[] sides = [0, 45, -45, 90, -90, 135, -135, 180];

    static readonly Collider[] inTheWay = new Collider[1];

    public Vector3 Aim { get; set; }

    protected override void OnEnabled()
    {
        var way = FreeWay();
        Transform.Position = Aim - way;
        if (TryFind(out Body? body))
            body.Velocity = Vector3.Normalize(way) * speed;
    }

    /// <summary>From its start to the aim: the first that is free, or else the one on which it comes closest.</summary>
    Vector3 FreeWay()
    {
        var (ahead, length) = (ViewDirections.Now.Ahead * behind, new Vector2(behind, above).Length());
        var (best, closest) = (-Vector3.UnitY * length, float.MaxValue);
        foreach (var near in nearness)
            foreach (var lean in leans)
                foreach (var side in sides)
                {
                    var start = Vector3.Transform(ahead * lean, Maths.Euler(0, side)) + Vector3.UnitY * above;
                    var way = -Vector3.Normalize(start) * length * near;
                    var missed = Miss(way);
                    if (missed <= miss)
                        return way;
                    if (missed < closest)
                        (best, closest) = (way, missed);
                }
        return best;
    }

    /// <summary>Metres before the aim at which it would burst.</summary>
    float Miss(Vector3 way)
    {
        var (start, length) = (Aim - way, way.Length());
        if (PhysicsQuery.OverlapSphere(start, radius, inTheWay, Obstacles, Triggers.Ignore) > 0)
            return length;
        return PhysicsQuery.SphereCast(start, radius, way, out var hit, length, Obstacles, Triggers.Ignore) ? length - hit.Distance : 0;
    }
}
