namespace Content.TownSquare.Paint;

/// <summary>Throws a ball from the shoulder to what is in the middle of the picture.</summary>
sealed class PaintThrower : Component
{
    public SceneObject ball = null!;
    public Key key = Key.B;

    /// <summary>Metres a second.</summary>
    public float speed = 22;

    /// <summary>Where it leaves the hand.</summary>
    public Vector3 hand = new(0.35f, 1.5f, 0.5f);

    const float FarAway = 40;

    protected override void OnFrame()
    {
        if (Input.Pressed(key) || Input.CursorCaptured && Input.Pressed(Key.MouseLeft))
            Throw();
    }

    void Throw()
    {
        var eye = Camera.Main!.Transform;
        var from = Transform.Position + Vector3.Transform(hand, Maths.Euler(0, eye.EulerAngles.Y));
        // What stands between the eye and the thrower is not meant.
        var start = eye.Position + eye.Forward * Vector3.Distance(eye.Position, from);
        const int targets = Layers.Seen & ~(1 << Layers.Player);
        var goal = PhysicsQuery.Ray(start, eye.Forward, out var hit, FarAway, targets, Triggers.Ignore)
            ? hit.Point : start + eye.Forward * FarAway;
        var flight = Vector3.Distance(from, goal) / speed;
        // Makes up for its fall on the way.
        var rise = Vector3.UnitY * (9.81f * flight / 2);
        ball.Instantiate(from, eye.Rotation).Find<Body>()!.Velocity = Maths.SafeNormalize(goal - from) * speed + rise;
    }
}
