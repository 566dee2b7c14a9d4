using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>Joins the parts of a car to one for the distance: its paint, what keeps its own colours, and its lamps.</summary>
static class CarFromAfar
{
    /// <summary>In metres.</summary>
    const float Begins = 18;

    /// <summary>To be called as soon as the car has its body and panels, and nothing more. Its wheels go on turning.</summary>
    /// <returns>To be painted like the rest.</returns>
    public static MeshRenderer AddTo(SceneObject car)
    {
        var (paint, trim, lamps) = (new MeshBuilder(), new MeshBuilder(), new MeshBuilder());
        List<Renderer> parts = [];
        foreach (var part in car.FindAllBelow<MeshRenderer>())
        {
            if (part.mesh is not { } mesh || part.Find<BrakeLight>().Exists())
                continue;
            parts.Add(part);
            for (var i = 0; i < mesh.Submeshes.Length; i++)
                BuilderFor(part.materials[i]).Add(Piece(mesh, mesh.Submeshes[i]), part.Transform.LocalToWorld);
        }
        var whole = new MeshRenderer
        {
            mesh = new MeshBuilder().Add(paint.Build()).NextMaterial().Add(trim.Build()).NextMaterial().Add(lamps.Build()).Build(car.Name),
            materials = [Palette.Chalk, Paintwork.Trim, Paintwork.Shine],
        };
        var levels = new LodGroup { levels = { new() { until = Begins, renderers = [.. parts] }, new() { renderers = [whole] } } };
        car.Children.Add(new SceneObject("From afar") { Components = { whole, levels } });
        car.Components.Add(new WholeFromAfar { whole = whole, levels = levels });
        return whole;

        // Nobody can read the plates from there: they are plain white.
        MeshBuilder BuilderFor(Material material) =>
            material == Paintwork.Shine ? lamps : material == Paintwork.Trim || material == Lettering.Material ? trim : paint;
    }

    /// <summary>What one material covers, without the corners of the others.</summary>
    static Mesh Piece(Mesh mesh, Submesh part)
    {
        var corners = mesh.Indices.AsSpan(part.Start, part.Count).ToArray();
        var used = corners.Distinct().ToArray();
        var places = used.Index().ToDictionary(corner => corner.Item, corner => corner.Index);
        return new([.. used.Select(corner => mesh.Positions[corner])], [.. corners.Select(corner => places[corner])])
        {
            Normals = [.. used.Select(corner => mesh.Normals[corner])],
            Colors = mesh.Colors.Length > 0 ? [.. used.Select(corner => mesh.Colors[corner])] : [],
        };
    }
}
