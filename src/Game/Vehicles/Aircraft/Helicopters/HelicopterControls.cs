namespace App.Vehicles;

/// <summary>Pushes and turns a helicopter, which itself always stays level.</summary>
public sealed class HelicopterControls : Component
{
    /// <summary>Metres a second squared, and degrees a second for a full turn.</summary>
    public float maxForce = 10, maxTorque = 10;

    Body body = null!;

    protected override void OnCreated() => body = this.GetComponentSafe<Body>()!;

    /// <param name="direction">In the helicopter's own frame, at most 1 long.</param>
    /// <param name="turn">To the right.</param>
    public void Move(Vector3 direction, float turn)
    {
        if (direction.LengthSquared() > 1)
            direction = Vector3.Normalize(direction);
        body.AddRelativeForce(direction * maxForce, ForceMode.Acceleration);
        // What is no number would stay in its heading for good.
        var yaw = Transform.EulerAngles.Y + (float.IsNaN(turn) ? 0 : maxTorque * Time.PhysicsStep * turn);
        Transform.Rotation = Maths.Euler(0, yaw);
    }
}
