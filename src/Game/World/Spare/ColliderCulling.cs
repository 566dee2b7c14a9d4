namespace App.Util;

/// <summary>Notes a collider that is worth switching off from afar.</summary>
public sealed class ColliderCulling : Component
{
    public Collider? collider;
}
