namespace Content.Places.LootRoom;

/// <summary>
/// Nobody holds the camera yet: it glides from the whole row to one box after the other and back, and never quite stands still.
/// </summary>
sealed class TourOfBoxes : Component
{
    /// <summary>Seconds before each sight, and seconds that the eye takes to get there.</summary>
    public float stay = 6, ease = 1.1f;

    /// <summary>Metres to either side.</summary>
    public float sway = 0.25f;

    readonly List<Vector3> sights = [];
    Vector3 place, speed;
    float since;
    int sight;

    protected override void OnFirstFrame()
    {
        place = Transform.Position;
        sights.Add(place);
        foreach (var camera in World.Find<BoxPlaces>()!.cameras)
            sights.Add(camera.Position);
    }

    protected override void OnFrame()
    {
        since += Time.Delta;
        if (since > stay)
            (since, sight) = (0, (sight + 1) % sights.Count);
        place = Maths.SmoothDamp(place, sights[sight], ref speed, ease, Time.Delta);
        var drift = new Vector3(MathF.Sin(Time.Now * 0.35f), 0.4f * MathF.Sin(Time.Now * 0.5f), 0) * sway;
        Transform.SetPose(place + drift, Maths.Euler(7 - drift.Y * 4, -drift.X * 6));
    }
}
