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

    /// <summary>A vehicle in the paint that it will have.</summary>
    public static SceneObject Painted(SceneObject vehicle)
    {
        if (!vehicle.TryFind(out VehiclePaint? paint))
            return Of(vehicle);
        var unpainted = Array.ConvertAll(paint.painted, renderer => renderer.materials);
        paint.PaintAsOwned();
        var shown = Of(vehicle);
        for (var part = 0; part < unpainted.Length; part++)
            paint.painted[part].materials = unpainted[part];
        return shown;
    }

    /// <summary>Moved so that its middle lies where it hangs.</summary>
    public static SceneObject Centred(this SceneObject shown)
    {
        shown.Transform.LocalPosition -= SizeOf(shown).Center;
        return shown;
    }

    /// <summary>Centred, and resized so that its longest side has so many metres.</summary>
    public static SceneObject Fitted(this SceneObject shown, float size)
    {
        shown.Transform.LocalScale *= size / LengthOf(shown);
        return shown.Centred();
    }

    /// <summary>Centred, and smaller than it is where it would be longer than so many metres.</summary>
    public static SceneObject Within(this SceneObject shown, float size) =>
        LengthOf(shown) > size ? shown.Fitted(size) : shown.Centred();

    static float LengthOf(SceneObject shown)
    {
        var whole = SizeOf(shown).Size;
        return MathF.Max(whole.X, MathF.Max(whole.Y, whole.Z));
    }

    static Bounds SizeOf(SceneObject shown)
    {
        var all = Bounds.Empty;
        foreach (var renderer in shown.FindAllBelow<MeshRenderer>(includeInactive: true))
            if (renderer.mesh is { } mesh)
                all = all.With(mesh.Bounds.Transformed(renderer.Transform.LocalToWorld));
        return all;
    }
}
