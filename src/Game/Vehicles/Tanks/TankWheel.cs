namespace App.Vehicles;

/// <summary>A wheel inside a track, as one sees it: it turns with its side and goes up and down with the ground.</summary>
public sealed class TankWheel : Component
{
    public bool isLeft;
    public TankController tankController = null!;

    /// <summary>None for wheels that keep their height.</summary>
    public Wheel? wheelCollider;

    /// <summary>Metres, along the axes of the object above.</summary>
    public Vector3 offset;

    protected override void OnPhysicsStep()
    {
        if (wheelCollider.Exists() && Transform.Parent.OrNull() is { } parent)
            Transform.Position = wheelCollider.Pose.Position + Vector3.Transform(offset, parent.Rotation);
        Transform.LocalRotation = isLeft ? tankController.LeftWheelRotation : tankController.RightWheelRotation;
    }
}
