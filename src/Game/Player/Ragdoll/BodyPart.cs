namespace App.Player;

/// <summary>A bone that falls on its own.</summary>
public sealed class BodyPart
{
    public required Transform transform;
    public Collider? collider;
    public Body? rigidbody;
    public CustomWaterUpforce? waterUpForce;
    public RigidbodyStateHolder rigidbodyStateHolder;

    /// <summary>The drag it had at first; powers change it for a while.</summary>
    public float dragOriginal;
}
