namespace Content.Places.AirTracks.Courses;

/// <summary>Turns whoever drives against it the way that the road goes, and lets him on even while he steers into it.</summary>
sealed class GuideRail : Component
{
    /// <summary>Metres a second squared, up to a speed in metres a second: scraping along is no short cut.</summary>
    const float Push = 12, Fastest = 18;

    /// <summary>Radians a second for each radian between car and road, and at most.</summary>
    const float Turning = 3, FastestTurn = 2.5f;

    public Spline way = null!;

    protected override void OnCollisionEnter(Collision touch) => Guide(touch);

    protected override void OnCollisionStay(Collision touch) => Guide(touch);

    void Guide(Collision touch)
    {
        if (!touch.OtherBody.Exists() || !touch.OtherBody.TryFind(out CarController? car) || car.AccelInput <= 0)
            return;
        var (body, forward, up) = (touch.OtherBody, car.Transform.Forward, car.Transform.Up);
        var along = way.DirectionAt(way.NearestDistance(car.Transform.Position));
        var angle = MathF.Atan2(Vector3.Dot(Vector3.Cross(forward, along), up), Vector3.Dot(forward, along));
        body.AngularVelocity += up * (Math.Clamp(angle * Turning, -FastestTurn, FastestTurn) - Vector3.Dot(body.AngularVelocity, up));
        if (Vector3.Dot(body.Velocity, along) < Fastest)
            body.AddForce(along * Push, ForceMode.Acceleration);
    }
}
