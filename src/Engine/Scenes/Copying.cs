namespace Engine.Scenes;

/// <summary>Makes new objects from templates or from live ones. A copy starts fresh: only authored data is taken over.</summary>
public static class Copying
{
    /// <summary>A dormant copy of the whole object, to be built into a scene or placed later.</summary>
    public static T Copy<T>(this T original) where T : EngineObject => (T)new TreeCopy().Copy(original.Object, original);

    /// <summary>A living copy at the template's own pose. Creation hooks run inside this call if it is active.</summary>
    public static T Instantiate<T>(this T original, SceneObject? parent = null) where T : EngineObject
    {
        var copy = original.Copy();
        Place(copy.Object, parent);
        return copy;
    }

    /// <summary>A living copy at a world pose, which it has before any of its hooks run.</summary>
    public static T Instantiate<T>(this T original, Vector3 position, Quaternion rotation, SceneObject? parent = null)
        where T : EngineObject
    {
        var copy = original.Copy();
        var transform = copy.Object.Transform;
        if (parent.Exists())
        {
            transform.LocalPosition = parent.Transform.InverseTransformPoint(position);
            transform.LocalRotation = Quaternion.Conjugate(parent.Transform.Rotation) * rotation;
        }
        else
        {
            transform.SetPose(position, rotation);
        }
        Place(copy.Object, parent);
        return copy;
    }

    /// <summary>Does what the first copy of such a component would have to; on any thread.</summary>
    public static void Prepare(Type component) => ClassCopier.Of(component);

    static void Place(SceneObject copy, SceneObject? parent)
    {
        if (parent.Exists())
            parent.Children.Add(copy);
        else
            World.Place(copy);
    }
}
