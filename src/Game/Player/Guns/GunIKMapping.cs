namespace App.Player;

/// <summary>Where the hands are while one kind of gun is held.</summary>
public record struct GunIKMapping
{
    public GunType gunType;
    public bool useLeftHandIKOffset;
    public Vector3 leftHandOffset;
    public bool useRightHandIK;

    /// <summary>Of the goal of the right hand, in its own place.</summary>
    public Vector3 rightHandIKLocalPosition;
    public Quaternion rightHandIKLocalRotation;

    /// <summary>Takes the pose of a goal that a designer has set.</summary>
    public GunIKMapping(GunType gunType, Transform? rightHandIKTarget)
    {
        this.gunType = gunType;
        rightHandIKLocalRotation = Quaternion.Identity;
        if (!rightHandIKTarget.Exists())
            return;
        useRightHandIK = true;
        rightHandIKLocalPosition = rightHandIKTarget.LocalPosition;
        rightHandIKLocalRotation = rightHandIKTarget.LocalRotation;
    }
}
