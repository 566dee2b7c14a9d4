namespace App.Quests;

/// <summary>For a vehicle that nobody needs any more: it is gone as soon as the player looks elsewhere.</summary>
public sealed class GoneUnseen : Component
{
    /// <summary>Seconds between two looks at it.</summary>
    const float Interval = 0.5f;

    protected override void OnCreated() => Invoke(Look, Interval, Interval);

    void Look()
    {
        if (PlayerView.Overlooks(Transform.Position, PlayerView.Car))
            Object.Destroy();
    }
}
