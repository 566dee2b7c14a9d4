namespace App.Houses;

/// <summary>A door on its hinge.</summary>
public sealed class HouseDoors : Component
{
    /// <summary>Degrees about the upright axis.</summary>
    public float openedRotation = -120, closedRotation = 90;

    public void Open() => RotateTo(openedRotation);

    public void Close() => RotateTo(closedRotation);

    public void RotateTo(float angle) => Transform.LocalRotation = Maths.Euler(0, angle);
}
