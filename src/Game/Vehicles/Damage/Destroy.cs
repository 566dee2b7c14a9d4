namespace App.Vehicles;

/// <summary>Hides a fallen panel once the hero has left it behind. It is gone when no vehicle can have it back.</summary>
public sealed class Destroy : Component
{
    const float Interval = 1;

    /// <summary>Metres.</summary>
    int clearDistance = 100;
    float interval = Interval;

    public void SetClearDistance(int distance) => clearDistance = distance;

    protected override void OnFrame()
    {
        interval -= Time.Delta;
        if (interval > 0)
            return;
        interval = Interval;
        if (Object.Tag == Tags.FallenVehiclePart && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero
            && Vector3.Distance(hero.Position, Transform.Position) > clearDistance)
        {
            Object.Active = false;
            if (Find<DropOff>().OrNull() is { IsOwned: false })
                Object.Destroy();
        }
    }
}
