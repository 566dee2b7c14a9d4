namespace App.Clothing;

/// <summary>The loose end of a scarf: a row of links that hangs from its object, trails in the air and waves with speed.</summary>
public sealed class ScarfTail : Component
{
    /// <summary>From the knot to the loose end. They share one parent.</summary>
    public SceneObject[] links = [];

    /// <summary>Metres of one link.</summary>
    public float link = 0.12f;

    /// <summary>Metres a second squared by which a wind of one metre a second drives the cloth.</summary>
    public float lightness = 3.5f;

    /// <summary>From the knot to the middle of the owner's head, in metres.</summary>
    public Vector3 head = new(0, 0.2f, 0.13f);

    /// <summary>With some hair, in metres. Cloth that a fall blows up goes around it, not over the face.</summary>
    const float HeadRadius = 0.19f;

    /// <summary>A breeze from the sea, in metres a second; it comes and goes.</summary>
    static readonly Vector3 breeze = new(0.7f, 0.1f, 0.9f);

    /// <summary>Further away than this, in metres, the owner was set down somewhere else.</summary>
    const float Jump = 3;

    /// <summary>Metres by which a step may differ from the last one; a body that is suddenly
    /// posed otherwise takes the cloth along.</summary>
    const float Jerk = 0.35f;

    /// <summary>Seconds; while a menu is open the world all but stands still, and so does the cloth.</summary>
    const float Shortest = 0.001f, Longest = 0.034f;

    /// <summary>Metres a second; no wind lifts the cloth or makes it wave more than this one.</summary>
    const float Strongest = 10;

    /// <summary>How soon it no longer swings, and how soon it goes along when the owner takes another way.</summary>
    const float Calming = 12, Following = 5;

    /// <summary>
    /// Metres a second of a fall that blows the cloth up; how steeply it does, and how steeply it may be flung: in the strongest wind, and
    /// in none, where cloth that somebody has thrown up by stopping or getting up comes down at once.
    /// </summary>
    const float Fall = 6, Steepest = 0.95f, Flung = 0.15f, Limp = -0.95f;

    /// <summary>How soon the strongest wind smooths a kink between two links out; in none, cloth is limp.</summary>
    const float Smoothing = 14;

    /// <summary>How strongly the draught shakes the cloth.</summary>
    const float Waves = 0.045f;

    /// <summary>Radians by which each link waves later than the one above it.</summary>
    const float Lag = 0.9f;

    /// <summary>No two ends wave as one.</summary>
    const float Apart = 25;

    /// <summary>How far the back recedes from the knot down to the loose end, in metres.</summary>
    const float SlopeOfBack = 0.04f;

    /// <summary>Metres above the knot from where the ground is looked for, and at which cloth lies on it.</summary>
    const float AboveKnot = 0.5f, Fabric = 0.02f;

    static readonly int ground = Layers.Mask(Layers.Ground, Layers.Default, Layers.Climbable);

    Vector3[] points = [], speeds = [];
    Vector3 travel, lastStep;
    CarDriver? driver;
    float phase;

    /// <summary>It comes down even while the world stands still, as for whoever listens to somebody.</summary>
    public bool IsComingDown { get; set; }

    protected override void OnEnabled()
    {
        driver = FindAbove<CarDriver>();
        (points, speeds) = (new Vector3[links.Length + 1], new Vector3[links.Length + 1]);
        phase = Maths.Repeat(head.X * Apart, MathF.Tau);
        Hang(Vector3.UnitY);
        Lay();
    }

    protected override void OnLateFrame()
    {
        if (Vector3.Distance(points[0], Transform.Position) > Jump)
            Hang(Vector3.UnitY);
        GoAlong();
        var time = IsComingDown ? Time.RealDelta : Time.Delta;
        if (time < Shortest)
            return;
        // The seat holds it against his back, whichever way up the car is.
        if (driver.OrNull()?.SittingInVehicle == true)
            Hang(Transform.Up);
        else
            Swing(MathF.Min(time, Longest));
        Lay();
    }

    void Hang(Vector3 up)
    {
        travel = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
            (points[i], speeds[i]) = (Transform.Position - up * (link * i), Vector3.Zero);
    }

    void GoAlong()
    {
        var step = Transform.Position - points[0];
        if (Vector3.Distance(step, lastStep) > Jerk)
            foreach (ref var point in points.AsSpan())
                point += step;
        lastStep = step;
    }

    void Swing(float time)
    {
        var (knot, aside, ahead) = (Transform.Position, Transform.Right, Transform.Forward);
        var skull = Transform.TransformPoint(head);
        travel = Vector3.Lerp(travel, (knot - points[0]) / time, Share(Following));
        // Two waves of different length, so that gusts don't come in a beat.
        var wind = breeze * (0.8f + MathF.Sin(Time.Now * 1.3f) * MathF.Sin(Time.Now * 0.37f));
        var draught = MathF.Min(Vector3.Distance(wind, travel), Strongest);
        phase = Maths.Repeat(phase + (5 + draught) * time, MathF.Tau);
        // Waves run along the cloth, which lies in the wind.
        var outward = Maths.SafeNormalize(Vector3.Cross(wind - travel, aside));
        var falling = Math.Clamp(-travel.Y / Fall, 0, 1);
        points[0] = knot;
        var isLow = PhysicsQuery.Ray(knot + Vector3.UnitY * AboveKnot, -Vector3.UnitY, out var floor, AboveKnot + link * points.Length,
            ground, Triggers.Ignore);
        var steepest = Maths.Lerp(isLow ? Flung : Maths.Lerp(Limp, Flung, draught / Strongest), Steepest, falling);
        for (var i = 1; i < points.Length; i++)
        {
            var (above, here) = (points[i - 1], points[i]);
            var speed = Vector3.Lerp(speeds[i], travel, Share(Calming));
            speed += (PhysicsWorld.Gravity + Limited(wind - speed) * lightness
                + outward * (MathF.Sin(phase - i * Lag) * draught * draught * Waves)) * time;
            var way = Maths.SafeNormalize(here + speed * time - above);
            if (i > 1)
                way = Maths.SafeNormalize(Vector3.Lerp(way, (above - points[i - 2]) / link, Share(Smoothing * draught / Strongest)));
            if (way.Y > steepest)
                way = Lowered(way, phase - i * Lag);
            var next = above + way * link;
            // Lies on the back without bouncing off it.
            var inside = Vector3.Dot(next - knot, ahead) + SlopeOfBack * i / points.Length;
            if (inside > 0)
                next -= ahead * inside;
            var aroundHead = next - skull;
            if (aroundHead.LengthSquared() < HeadRadius * HeadRadius)
                next = skull + Maths.SafeNormalize(aroundHead) * HeadRadius;
            if (isLow)
                next += floor.Normal * MathF.Max(0, Fabric - Vector3.Dot(next - floor.Point, floor.Normal));
            speeds[i] = (next - here) / time;
            points[i] = next;
        }

        float Share(float rate) => 1 - MathF.Exp(-rate * time);

        // Cloth in the air from below never stands like a board: it leans away from his back, and sways.
        Vector3 Lowered(Vector3 way, float wave)
        {
            var (swayAside, sway) = MathF.SinCos(wave);
            var up = steepest * (1 - falling * 0.18f * (1 + sway));
            var flat = Maths.SafeNormalize(Maths.Flat(way) - ahead * 0.3f + aside * (swayAside * 0.6f * falling));
            return flat * MathF.Sqrt(1 - up * up) + Vector3.UnitY * up;
        }

        static Vector3 Limited(Vector3 draught) => draught * MathF.Min(1, Strongest / MathF.Max(draught.Length(), 0.01f));
    }

    /// <summary>Each link hangs on the one above it and turns its broad side no more than it has to.</summary>
    void Lay()
    {
        var aside = Transform.Right;
        for (var i = 0; i < links.Length; i++)
        {
            var up = Maths.SafeNormalize(points[i] - points[i + 1]);
            aside = Maths.SafeNormalize(aside - up * Vector3.Dot(aside, up));
            links[i].Transform.SetPose(points[i], Maths.LookRotation(Vector3.Cross(aside, up), up));
        }
    }
}
