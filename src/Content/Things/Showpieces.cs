namespace Content.Things;

/// <summary>Things that are only looked at.</summary>
static class Showpieces
{
    /// <summary>What is seen of the original, and nothing else of it.</summary>
    public static SceneObject Of(SceneObject original)
    {
        var copy = new SceneObject(original.Name);
        copy.Transform.SetLocalPose(original.Transform.LocalPosition, original.Transform.LocalRotation);
        foreach (var renderer in original.FindAll<MeshRenderer>())
            copy.Components.Add(new MeshRenderer { mesh = renderer.mesh, materials = renderer.materials });
        foreach (var child in original.Children)
            if (child.Active)
                copy.Children.Add(Of(child));
        return copy;
    }

    /// <summary>Moved so that its middle lies where it hangs.</summary>
    public static SceneObject Centred(this SceneObject shown)
    {
        var all = Bounds.Empty;
        foreach (var renderer in shown.FindAllBelow<MeshRenderer>(includeInactive: true))
            if (renderer.mesh is { } mesh)
                all = all.With(mesh.Bounds.Transformed(renderer.Transform.LocalToWorld));
        shown.Transform.LocalPosition -= all.Center;
        return shown;
    }
}
