namespace App.Scenery;

/// <summary>Turns about the upright axis.</summary>
public sealed class Turntable : Component
{
    public float degreesPerSecond = 15;

    protected override void OnFrame() => Transform.Rotate(new(0, degreesPerSecond * Time.Delta, 0));
}
