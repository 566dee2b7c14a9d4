namespace App.Showpieces;

/// <summary>Moves its object along for ever.</summary>
public sealed class Movement : Component
{
    /// <summary>Metres a second.</summary>
    public Vector3 movementVector;

    protected override void OnFrame() => Transform.Position += movementVector * Time.Delta;
}
