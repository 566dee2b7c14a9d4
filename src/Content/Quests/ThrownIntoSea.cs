/*
 * Moves its object along an arc each frame, from above the player to where the object first stood,
 * and then splashes once.
 */
namespace Content.Quests;

/// <summary>Flies from the hero's hand to its own place below the water, with a splash.</summary>
sealed class ThrownIntoSea : Component
{
    /// <summary>Seconds and metres.</summary>
    const float Flight = 1.8f, Height = 7, Shoulder = 1.7f;

    Vector3 from;
    Vector3? to;
    float seconds;

    protected override void OnEnabled()
    {
        // Kept from the first time only, since Fly moves the object and its position is no longer
        // the goal.
        to ??= Transform.Position;
        from = ServiceLocator.GetPlayerModel().Transform!.Position + Vector3.UnitY * Shoulder;
        seconds = 0;
        Fly();
    }

    protected override void OnFrame()
    {
        if (seconds >= Flight)
            return;
        seconds += Time.Delta;
        Fly();
        if (seconds >= Flight)
            World.Find<WaterSplashesDetector>().OrNull()?.ManualSplash(Transform.Position, force: 0.5f);
    }

    void Fly()
    {
        var way = MathF.Min(seconds / Flight, 1);
        // The arc adds nothing at either end and 4 * 7 * 0.5 * 0.5 = 7 metres halfway.
        Transform.Position = Vector3.Lerp(from, to!.Value, way) + Vector3.UnitY * (4 * Height * way * (1 - way));
    }
}
