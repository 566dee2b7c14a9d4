namespace Content.People;

/// <summary>How a person looks, as a list: a body, its skin, and the pieces that it wears.</summary>
/// <param name="Height">Against the common 1.8 m.</param>
sealed record Figure(Physique Body, Color Skin, float Height, params Piece[] Pieces)
{
    /// <summary>From this distance the simple body is shown, in metres.</summary>
    const float Far = 12;

    /// <summary>Everything in one mesh: for the many people in the streets.</summary>
    public SceneObject Build(string name) => Assemble(name, [Mesh("Near", coarse: false, WithSkin)]);

    /// <summary>Every piece on its own, so that each can be exchanged.</summary>
    public SceneObject BuildLayered(string name) =>
        Assemble(name, [.. WithSkin.Select(piece => Mesh(piece.Name, coarse: false, piece))]);

    Piece[] WithSkin => [Bodies.Bare(Skin), .. Pieces];

    Mesh Mesh(string name, bool coarse, params Piece[] pieces)
    {
        var builder = new SkinBuilder(Pieces.Aggregate(People.Skin.None, (hidden, piece) => hidden | piece.Hides), coarse);
        foreach (var piece in pieces)
            piece.Cut(builder, Body);
        return builder.Build(name);
    }

    SceneObject Assemble(string name, Mesh[] near)
    {
        var hips = Body.Skeleton();
        var bones = HumanSkeleton.BonesBelow(hips);
        var figure = new SceneObject(name) { Transform = { LocalScale = new(Height) } };
        figure.Components.Add(new LodGroup
        {
            levels =
            [
                new() { until = Far, renderers = Array.ConvertAll(near, Wear) },
                new() { renderers = [Wear(Mesh("Far", coarse: true, WithSkin))] },
            ],
        });
        // Looking for a person's mesh finds the body before anything that hangs on a bone.
        figure.Children.Add(hips);
        return figure;

        Renderer Wear(Mesh mesh)
        {
            var renderer = new SkinnedMeshRenderer { mesh = mesh, bones = bones };
            figure.Children.Add(new SceneObject(mesh.Name) { Components = { renderer } });
            return renderer;
        }
    }
}
