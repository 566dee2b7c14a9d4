using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>Joins parts of a vehicle to one mesh: its paint, what keeps its own colours, and letters if they are to be read.</summary>
sealed class JoinedParts(bool areLettersRead)
{
    readonly MeshBuilder paint = new(), trim = new(), letters = new();

    /// <param name="frame">What the new mesh will hang on.</param>
    public JoinedParts Add(MeshRenderer part, Transform frame)
    {
        var (mesh, pose) = (part.mesh!, part.Transform.LocalToWorld * frame.WorldToLocal);
        for (var i = 0; i < mesh.Submeshes.Length; i++)
            BuilderFor(part.materials[i]).Add(Piece(mesh, mesh.Submeshes[i]), pose);
        return this;
    }

    /// <summary>Its first material is the paint.</summary>
    public (Mesh Mesh, Material[] Materials) Build(string name)
    {
        var whole = new MeshBuilder().Add(paint.Build()).NextMaterial().Add(trim.Build());
        return letters.VertexCount == 0
            ? (whole.Build(name), [Palette.Chalk, Paintwork.Trim])
            : (whole.NextMaterial().Add(letters.Build()).Build(name), [Palette.Chalk, Paintwork.Trim, Lettering.Material]);
    }

    MeshBuilder BuilderFor(Material material)
    {
        var hasLetters = material == Lettering.Material || material == Lettering.OnPaint;
        if (hasLetters && areLettersRead)
            return letters;
        trim.Color = material == CarWindows.Clear ? CarWindows.Opaque.color : Color.White;
        return hasLetters || material == Paintwork.Trim || material == CarWindows.Clear ? trim : paint;
    }

    /// <summary>What one material covers, without the corners of the others.</summary>
    static Mesh Piece(Mesh mesh, Submesh part)
    {
        var corners = mesh.Indices.AsSpan(part.Start, part.Count).ToArray();
        var used = corners.Distinct().ToArray();
        var places = used.Index().ToDictionary(corner => corner.Item, corner => corner.Index);
        return new([.. used.Select(corner => mesh.Positions[corner])], [.. corners.Select(corner => places[corner])])
        {
            Normals = Pick(mesh.Normals), Uvs = Pick(mesh.Uvs), Colors = Pick(mesh.Colors),
        };

        T[] Pick<T>(T[] from) => from.Length == 0 ? from : Array.ConvertAll(used, corner => from[corner]);
    }
}
