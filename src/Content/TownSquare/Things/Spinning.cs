namespace Content.TownSquare.Things;

/// <summary>Turns about its forward axis.</summary>
sealed class Spinning : Component
{
    public float degreesPerSecond = 1300;

    protected override void OnFrame() => Transform.Rotate(new(0, 0, degreesPerSecond * Time.Delta));
}
