namespace RouletteGame;

/// <summary>Goes round the wheel, so that no throw begins where another did.</summary>
public sealed class BallRandomPositioner : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed = -15;

    /// <summary>They look away from the middle; the ball is thrown to their right.</summary>
    public Transform[] startPositions = [];

    protected override void OnPhysicsStep() => Transform.Rotate(new(0, speed * Time.Delta, 0));
}
