namespace Content.Places.AirTracks.Courses;

/// <summary>Flies over a track from its start to its finish, and again.</summary>
sealed class TrackFlight : CameraAnimationBase
{
    const float MetresPerSecond = 34, Height = 15, Behind = 26, Ahead = 22;

    /// <summary>Metres of road that are seen as one, so that loops don't shake the camera.</summary>
    const float Calm = 90;

    const int Looks = 7;

    public Spline way = null!;

    protected override void UpdateAnimation()
    {
        PlayedTime += Time.Delta;
        var here = PlayedTime * MetresPerSecond % way.Length;
        var eye = Around(here - Behind) + Vector3.UnitY * Height;
        Eye.SetPose(eye, Maths.LookRotation(Around(here + Ahead) - eye));
    }

    Vector3 Around(float distance)
    {
        var sum = Vector3.Zero;
        for (var look = 0; look < Looks; look++)
            sum += way.PositionAt(Math.Clamp(distance + Calm * (look / (Looks - 1f) - 0.5f), 0, way.Length));
        return sum / Looks;
    }
}
