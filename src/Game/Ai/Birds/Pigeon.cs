namespace App.Scenery;

/// <summary>Pecks, takes a few steps, and flies a round when its flock rises.</summary>
public sealed class Pigeon : Component
{
    public Mesh? standing, pecking, wingsUp, wingsDown;

    /// <summary>Seconds of a round, and metres across the street and up.</summary>
    const float Round = 6.5f, Width = 4.5f, Height = 5.5f;

    /// <summary>Seconds that the last birds are late, of a peck, and of a beat of the wings.</summary>
    const float Latest = 0.5f, Peck = 0.22f, Beat = 0.07f;

    /// <summary>Metres a second.</summary>
    const float Pace = 0.35f;

    MeshRenderer body = null!;
    Pigeons flock = null!;
    Vector3 home, goal;
    float risesAt, side, size, busyUntil, offset;
    bool walks;

    public bool IsFlying => Time.Now >= risesAt && Time.Now < risesAt + Round;

    protected override void OnCreated() => body = Find<MeshRenderer>()!;

    public void Settle(Pigeons flock)
    {
        (this.flock, home, goal) = (flock, Transform.Position, Transform.Position);
        (risesAt, busyUntil, offset) = (float.MinValue, 0, Chance.Value);
        body.mesh = standing;
    }

    public void Rise()
    {
        if (Time.Now < risesAt + Round)
            return;
        (risesAt, home) = (Time.Now + Chance.Range(0, Latest), Transform.Position);
        (side, size) = (Chance.Range(0.7f, 1.2f), Chance.Range(0.8f, 1.15f));
    }

    protected override void OnFrame()
    {
        if (IsFlying)
            Fly((Time.Now - risesAt) / Round);
        else
            Potter();
    }

    /// <summary>Up to the other side of the street and back in a circle.</summary>
    void Fly(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        var place = home + Vector3.Transform(
            new(sin * Width * side, MathF.Pow(MathF.Sin(share * MathF.PI), 0.8f) * Height * size, (cos - 1) * Width * size),
            flock.Transform.Rotation);
        var way = place - Transform.Position;
        // It stays almost level, however steeply it rises.
        Transform.SetPose(place, way.Length() > 0.001f ? Maths.LookRotation(way with { Y = way.Y * 0.4f }) : Transform.Rotation);
        body.mesh = (int)((Time.Now + offset) / Beat) % 2 == 0 ? wingsUp : wingsDown;
        goal = home;
    }

    void Potter()
    {
        if (Time.Now > busyUntil)
        {
            busyUntil = Time.Now + Chance.Range(0.8f, 3);
            walks = Chance.OneIn(2);
            goal = flock.Transform.TransformPoint(Maths.Flat(Chance.InsideSphere()) * flock.spread);
        }
        var way = Maths.Flat(goal - Transform.Position);
        if (walks && way.Length() > 0.05f)
        {
            body.mesh = standing;
            Transform.SetPose(Maths.MoveTowards(Transform.Position, Transform.Position + way, Pace * Time.Delta),
                Maths.RotateTowards(Maths.LookRotation(Maths.Flat(Transform.Forward)), Maths.LookRotation(way), 400 * Time.Delta));
        }
        else
            // Two pecks and a look around, and no two birds at once.
            body.mesh = (int)((Time.Now + offset * 7) / Peck) % 5 is 1 or 3 ? pecking : standing;
    }
}
