namespace Content.Quests;

/// <summary>Flies from the hero's hand to where it stands, splashes, and is seen no more.</summary>
sealed class ThrownIntoSea : Component
{
    /// <summary>Seconds and metres.</summary>
    const float Flight = 1.8f, Height = 7, Shoulder = 1.7f;

    Vector3 from, to;
    float seconds;

    protected override void OnFirstFrame()
    {
        to = Transform.Position;
        from = ServiceLocator.GetPlayerModel().Transform!.Position + Vector3.UnitY * Shoulder;
        Place(0);
    }

    protected override void OnFrame()
    {
        seconds += Time.Delta;
        if (seconds < Flight)
        {
            Place(seconds / Flight);
            return;
        }
        World.Find<WaterSplashesDetector>().OrNull()?.ManualSplash(to, force: 0.5f);
        Object.Active = false;
    }

    void Place(float way) =>
        Transform.Position = Vector3.Lerp(from, to, way) + Vector3.UnitY * (4 * Height * way * (1 - way));
}
