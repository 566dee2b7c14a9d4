namespace Content.People;

/// <summary>A person as a list: a body, its skin, and the pieces that it wears.</summary>
sealed record Figure(Physique Body, Color Skin, params Piece[] Pieces)
{
    /// <summary>From this distance the simple body is shown, in metres.</summary>
    const float Far = 16;

    /// <summary>Everything in one mesh: for the many people in the streets.</summary>
    public SceneObject Build(string name) => Assemble(name, [Mesh("Near", coarse: false, WithSkin())]);

    /// <summary>Every piece on its own, so that each can be exchanged.</summary>
    public SceneObject BuildLayered(string name) => Assemble(name, [.. WithSkin().Select(piece => Mesh(piece.Name, coarse: false, piece))]);

    Piece[] WithSkin() => [Bodies.Bare(Skin, People.Skin.All & ~Pieces.Aggregate(People.Skin.None, (hidden, piece) => hidden | piece.Hides)), .. Pieces];

    Mesh Mesh(string name, bool coarse, params Piece[] pieces)
    {
        var builder = new SkinBuilder(coarse);
        foreach (var piece in pieces)
            piece.Cut(builder, Body);
        return builder.Build(name);
    }

    SceneObject Assemble(string name, Mesh[] near)
    {
        var hips = Body.Skeleton();
        var bones = HumanSkeleton.BonesBelow(hips);
        var figure = new SceneObject(name);
        var levels = new LodGroup
        {
            levels =
            {
                new LodLevel { until = Far, renderers = Array.ConvertAll(near, Wear) },
                new LodLevel { renderers = [Wear(Mesh("Far", coarse: true, WithSkin()))] },
            },
        };
        figure.Components.Add(levels);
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
