/*
 * Remembers how one piece looked and lay when it was made, so that it can break off, burn and be
 * put back any number of times. The constructor adds body and collider and ends in Reset, which
 * holds the piece still until Fall hands it to physics.
 */
namespace App.Util;

/// <summary>One piece of a broken thing.</summary>
sealed class Fragment
{
    readonly Transform transform;
    /// <summary>
    /// Local values, so Reset puts the piece back in its place within the whole, wherever that has
    /// been spawned since.
    /// </summary>
    readonly Vector3 position, scale;
    readonly Quaternion rotation;
    readonly MeshRenderer? renderer;
    readonly Material[] materials;
    readonly LaidEffect fire = new();

    public Fragment(SceneObject piece, float mass, bool usesMeshCollider)
    {
        piece.Tag = Tags.FragmentableObject;
        transform = piece.Transform;
        (position, rotation, scale) = (transform.LocalPosition, transform.LocalRotation, transform.LocalScale);
        renderer = piece.Find<MeshRenderer>();
        materials = renderer.OrNull()?.materials ?? [];
        Body = piece.AddUniqueComponent<Body>();
        Body.mass = mass;
        Body.movesSmoothly = true;
        AddCollider(piece, usesMeshCollider);
        Reset();
    }

    public Body Body { get; }

    public void Reset()
    {
        // It may have fallen out of the world.
        transform.Object.Active = true;
        Body.isKinematic = true;
        transform.SetLocalPose(position, rotation);
        transform.LocalScale = scale;
        if (renderer.Exists())
            renderer.materials = materials;
        StopBurning();
    }

    public void Fall()
    {
        Body.isKinematic = false;
        Body.useGravity = true;
    }

    /// <summary>
    /// The fire ends by itself after the given seconds or through StopBurning, but the burned
    /// material stays until Reset.
    /// </summary>
    public void Burn(SceneObject effect, Material? burned, float seconds)
    {
        if (renderer.Exists() && burned is not null)
            renderer.materials = [burned];
        fire.Begin(effect, transform.Object, seconds);
    }

    public void StopBurning() => fire.End();

    /// <summary>As large as the piece looks.</summary>
    static void AddCollider(SceneObject piece, bool usesMeshCollider)
    {
        // A collider that the piece brought along is kept, whatever usesMeshCollider says.
        if (piece.TryFind<Collider>(out _))
            return;
        var mesh = piece.Find<MeshRenderer>().OrNull()?.mesh;
        if (usesMeshCollider)
            piece.Components.Add(new MeshCollider { mesh = mesh, convex = true });
        else if (mesh is not null)
            piece.Components.Add(new BoxCollider { center = mesh.Bounds.Center, size = mesh.Bounds.Size });
        else
            piece.Components.Add(new BoxCollider());
    }
}
