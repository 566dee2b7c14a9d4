namespace App.Scenery;

/// <summary>Turns by the same angle in every frame, however long that is.</summary>
public sealed class RotatingScript : Component
{
    /// <summary>Together the axis, in the object's own frame.</summary>
    public float xRotation, yRotation, zRotation;

    /// <summary>Degrees a frame.</summary>
    public float SpeedRotation = 5;

    /// <summary>How it stood at the start.</summary>
    public Vector3 _currentRotation;

    protected override void OnFirstFrame() => _currentRotation = Transform.EulerAngles;

    protected override void OnFrame()
    {
        var axis = Maths.SafeNormalize(new(xRotation, yRotation, zRotation));
        var turn = Quaternion.CreateFromAxisAngle(axis, SpeedRotation * Maths.DegreesToRadians);
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * turn);
    }
}
