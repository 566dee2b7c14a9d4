namespace App.Vehicles;

/// <summary>Wheels on rails: silent in a station, and heard before the train is seen.</summary>
public sealed class TrainSound : Component
{
    public AudioSource wheels = null!;

    SplineTrainManager train = null!;

    protected override void OnCreated() => train = FindAbove<SplineTrainManager>(includeInactive: true)!;

    protected override void OnFrame()
    {
        var share = Math.Clamp(train.Speed / train.MaxSpeed, 0, 1);
        (wheels.volume, wheels.pitch) = (MathF.Sqrt(share), Maths.Lerp(0.6f, 1.1f, share));
    }
}
