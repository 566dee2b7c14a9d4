namespace App.Scenery;

/// <summary>Floats up and down and turns slowly.</summary>
public sealed class Bobbing : Component
{
    /// <summary>Metres to either side of where it is.</summary>
    public float height = 0.14f;
    public float degreesPerSecond = 90;

    public float secondsPerWave = 1.6f;

    Vector3 middle;

    protected override void OnCreated() => middle = Transform.LocalPosition;

    protected override void OnFrame()
    {
        var wave = MathF.Sin(Time.Now * MathF.Tau / secondsPerWave) * height;
        Transform.LocalPosition = middle + Vector3.UnitY * wave;
        Transform.LocalRotation = Maths.Euler(0, Time.Now * degreesPerSecond % 360);
    }
}
