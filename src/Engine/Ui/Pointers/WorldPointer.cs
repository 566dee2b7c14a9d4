namespace Engine.Ui;

/// <summary>
/// Sits on a camera: fingers that touch no canvas reach the things this camera sees, with the same events. The colliders' objects,
/// or those above them, answer them.
/// </summary>
public sealed class WorldPointer : Component
{
    public int mask = Layers.Seen;
    public float reach = 1000;

    static WorldPointer? current;

    protected override void OnEnabled() => current = this;

    protected override void OnDisabled() => current = current == this ? null : current;

    internal static SceneObject? Hit(Vector2 pixel) =>
        current.Exists() && current.TryFind(out Camera? camera)
        && PhysicsQuery.Ray(camera.ScreenRay(pixel), out var hit, current.reach, current.mask)
            ? hit.Collider.Object
            : null;
}
