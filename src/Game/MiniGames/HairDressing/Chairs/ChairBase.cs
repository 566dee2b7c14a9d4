namespace App.Minigames.HairDressing;

/// <summary>A seat for a customer, who has it to himself from the moment he comes in.</summary>
public abstract class ChairBase : SalonPart
{
    /// <summary>Where the feet are before sitting down and after standing up, and while one sits.</summary>
    public Transform stayTransform = null!, sitTransform = null!;

    /// <summary>From where the face is seen.</summary>
    public Transform cameraPosition = null!;

    /// <summary>Of somebody who sits there, in the world.</summary>
    public Vector3 sittingDirection = Vector3.UnitZ;

    public ChairState State { get; private set; }

    public Vector3 StayPosition => stayTransform.Position;

    public Vector3 SitPosition => sitTransform.Position;

    public Vector3 SitDirection => Vector3.Normalize(sittingDirection);

    public Vector3 CameraPosition => cameraPosition.Position;

    public Vector3 CameraDirection => -SitDirection;

    public void Occupy() => State = ChairState.Occupy;

    public void Release() => State = ChairState.Release;
}
