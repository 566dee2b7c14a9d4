namespace App.AI;

/// <summary>Turns a gun to the hero, as far as its mount lets it.</summary>
public sealed class HelicopterAim : Component
{
    /// <summary>Follows the hero, beside the gun.</summary>
    public Transform? virtualPlayerTransform;

    /// <summary>Degrees up, down and to either side.</summary>
    const float MaxXTopAngle = 30, MaxXBottomAngle = 45, MaxYAngle = 30;

    Vector3 angles, initialEuler;

    protected override void OnCreated() => initialEuler = Transform.LocalEulerAngles;

    protected override void OnFrame()
    {
        if (!virtualPlayerTransform.Exists())
            return;
        angles = Maths.EulerOf(Maths.LookRotation(virtualPlayerTransform.LocalPosition - Transform.LocalPosition));
        Transform.LocalEulerAngles =
            new(Limited(angles.X, MaxXTopAngle, MaxXBottomAngle), Limited(angles.Y, MaxYAngle, MaxYAngle), initialEuler.Z);
    }

    /// <summary>Between so much under a full turn and so much over none.</summary>
    static float Limited(float angle, float under, float over) =>
        angle > 180 ? MathF.Max(angle, 360 - under) : MathF.Min(angle, over);
}
