/*
 * Picks birth places and outward directions on triangles, larger ones more often. PickInWorld
 * tries the renderer first and poses the chosen triangle's corners in world space, so the
 * emitter's transform plays no part there. Otherwise the base method calls Pick for the plain mesh
 * and places the result by the emitter.
 */
namespace Engine.Particles.Emitters;

/// <summary>Outwards from the surface of a mesh, or of a renderer in its present pose: burning or dripping things.</summary>
public sealed class MeshShape : EmitterShape
{
    public Mesh? mesh;

    /// <summary>A mesh renderer or a skinned one; goes before the mesh.</summary>
    public Renderer? renderer;

    /// <summary>Metres off the surface, so that large pictures don't sink into it.</summary>
    public float lift;

    MeshSurface? surface;

    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck)
    {
        if (mesh is null)
            return (Vector3.Zero, Vector3.UnitY);
        var (place, positions) = (SurfaceOf(mesh).Pick(ref luck), mesh.Positions);
        return place.On(positions[place.A], positions[place.B], positions[place.C]);
    }

    internal override (Vector3 Position, Vector3 Direction) PickInWorld(Transform emitter, ref Luck luck)
    {
        if (renderer.OrNull() is SkinnedMeshRenderer { mesh: { } skin, bones.Length: > 0 } body)
        {
            // Only the three chosen corners are skinned, not the whole mesh.
            var place = SurfaceOf(skin).Pick(ref luck);
            return Lifted(place.On(InPose(body, skin, place.A), InPose(body, skin, place.B), InPose(body, skin, place.C)));
        }
        if (renderer.OrNull() is MeshRenderer { mesh: { } form } thing)
        {
            var (place, positions, pose) = (SurfaceOf(form).Pick(ref luck), form.Positions, thing.Transform);
            return Lifted(place.On(
                pose.TransformPoint(positions[place.A]),
                pose.TransformPoint(positions[place.B]),
                pose.TransformPoint(positions[place.C])));
        }
        return base.PickInWorld(emitter, ref luck);
    }

    (Vector3, Vector3) Lifted((Vector3 Position, Vector3 Direction) place) => (place.Position + place.Direction * lift, place.Direction);

    /// <summary>
    /// Blend is the second bone's share: 0.25 lies a quarter of the way from the first bone's
    /// result to the second's, and 0 skips the second.
    /// </summary>
    static Vector3 InPose(SkinnedMeshRenderer body, Mesh skin, int vertex)
    {
        var weight = skin.BoneWeights[vertex];
        var first = OnBone(body, skin, vertex, weight.First);
        return weight.Blend > 0 ? Vector3.Lerp(first, OnBone(body, skin, vertex, weight.Second), weight.Blend) : first;
    }

    /// <summary>
    /// The bind pose takes the vertex into the bone's space, from where the bone's transform
    /// carries it into the world.
    /// </summary>
    static Vector3 OnBone(SkinnedMeshRenderer body, Mesh skin, int vertex, int bone) =>
        body.bones[bone].Transform.TransformPoint(Vector3.Transform(skin.Positions[vertex], skin.BindPoses[bone]));

    /// <summary>
    /// Areas are summed over all triangles, so the result is kept until a different mesh is asked
    /// for.
    /// </summary>
    MeshSurface SurfaceOf(Mesh measured) =>
        surface?.Mesh == measured ? surface : surface = new MeshSurface(measured);
}
