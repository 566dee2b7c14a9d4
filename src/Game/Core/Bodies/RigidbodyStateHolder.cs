namespace App.Player;

/// <summary>How a body was set before something took it over.</summary>
public struct RigidbodyStateHolder
{
    public bool IsInitialize;
    public bool IsKinematic;
    public DetectionMode CollisionDetectionMode;

    public void Initialize(Body rigidbody)
    {
        IsKinematic = rigidbody.isKinematic;
        CollisionDetectionMode = rigidbody.detection;
        IsInitialize = true;
    }
}
