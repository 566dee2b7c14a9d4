namespace Content.Vehicles.Assembly;

/// <summary>Shows a car in one piece, which is drawn much sooner than its many parts.</summary>
static class CarFromAfar
{
    public const string Name = "From afar";

    /// <summary>Metres at which nobody sees the difference.</summary>
    const float Begins = 18;

    /// <summary>To be called as soon as the car has its body and panels, and nothing more. Its wheels go on turning.</summary>
    /// <returns>To be painted like the rest.</returns>
    public static MeshRenderer AddTo(SceneObject car)
    {
        // Nobody can read the plates from there: they are plain white.
        var whole = new JoinedParts(areLettersRead: false);
        var parts = car.FindAllBelow<MeshRenderer>().Where(part => part.Enabled).ToArray();
        foreach (var part in parts)
            whole.Add(part, car.Transform);
        return AddTo(car, parts, whole, Begins);
    }

    public static MeshRenderer AddTo(SceneObject car, Renderer[] parts, JoinedParts joined, float begins)
    {
        var (mesh, materials) = joined.Build(car.Name);
        var whole = new MeshRenderer { mesh = mesh, materials = materials };
        var levels = new LodGroup
        {
            whole = whole, levels = { new() { until = begins, renderers = parts }, new() { renderers = [whole] } }
        };
        car.Children.Add(new SceneObject(Name) { Components = { whole, levels } });
        car.Components.Add(new WholeFromAfar { whole = whole, levels = levels });
        return whole;
    }
}
