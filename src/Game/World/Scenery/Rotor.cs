namespace App.Scenery;

/// <summary>Turns about its own forward axis.</summary>
public sealed class Rotor : Component
{
    public float degreesPerSecond = 40;

    protected override void OnFrame() => Transform.Rotate(new(0, 0, degreesPerSecond * Time.Delta));
}
