namespace App.Player;

/// <summary>Shows who sits in a barber's chair.</summary>
public sealed class HairDressingSaloonCamera : Component
{
    /// <summary>Metres a second.</summary>
    public float speed = 5;

    Vector3 targetPosition;

    /// <summary>The way that it looks there, not angles.</summary>
    Vector3 targetRotation;

    /// <summary>Moves there.</summary>
    public void SetCamera(Vector3 position, Vector3 direction) => (targetPosition, targetRotation) = (position, direction);

    /// <summary>Is there at once.</summary>
    public void SetCamera(Vector3 position, Quaternion rotation)
    {
        Transform.SetPose(position, rotation);
        SetCamera(position, Transform.Forward);
    }

    protected override void OnFrame()
    {
        if (targetRotation != default)
            Transform.GlideAlong(targetPosition, targetRotation, speed);
    }
}
