namespace App.Vehicles;

/// <summary>Some drivers of the city play music so loud that its beat is heard through the walls of their cars.</summary>
public sealed class CabinMusic : Component
{
    const float CheckInterval = 0.7f;

    /// <summary>The share of cars that have it on.</summary>
    public float share = 0.3f;

    /// <summary>Metres up to which it plays at all.</summary>
    public float reach = 22;

    public AudioSource? source;

    readonly DurationTimer nextCheck = new();
    VehicleModesHandler modes = null!;
    bool isLoud;

    protected override void OnCreated()
    {
        modes = this.GetComponentSafe<VehicleModesHandler>()!;
        isLoud = Chance.Value < share;
        source!.pitch = Chance.Range(0.85f, 1.2f);
        nextCheck.Run(Chance.Range(0, CheckInterval));
    }

    protected override void OnFrame()
    {
        if (!isLoud || nextCheck.InProgress())
            return;
        nextCheck.Run(CheckInterval);
        var isHeard = modes.Mode == VehicleMode.AI && ServiceLocator.GetCamera().OrNull() is { } ear
            && Vector3.Distance(ear.Transform.Position, Transform.Position) < reach;
        if (isHeard && !source!.IsPlaying)
            source.Play();
        else if (!isHeard && source!.IsPlaying)
            source.Stop();
    }
}
