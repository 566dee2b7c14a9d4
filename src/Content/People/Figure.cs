using Content.Sounds;

namespace Content.People;

/// <summary>How a person looks, as a list: a body, its skin, and the pieces that it wears.</summary>
/// <param name="Height">Against the common 1.8 m.</param>
sealed record Figure(Physique Body, Color Skin, float Height, params Piece[] Pieces)
{
    /// <summary>From this distance the simple body is shown, in metres.</summary>
    const float Far = 12;

    /// <summary>Looks the same all his life.</summary>
    public SceneObject Build(string name)
    {
        var (near, far) =
            (new SkinnedMeshRenderer { mesh = Mesh("Near", coarse: false) }, new SkinnedMeshRenderer { mesh = Mesh("Far", coarse: true) });
        return Assemble(name, near, far);
    }

    /// <summary>Changes clothes: what is listed here stays, and everything worn below him is sewn on.</summary>
    public SceneObject BuildDressed(string name)
    {
        var (near, far) = (new SkinnedMeshRenderer(), new SkinnedMeshRenderer());
        return Assemble(name, near, far)
            .With(new Tailor { body = [.. WithSkin.Select(piece => PiecePattern.Of(piece, Body))], near = near, far = far });
    }

    Piece[] WithSkin => [.. Bodies.Bare(Skin), .. Pieces];

    Mesh Mesh(string name, bool coarse)
    {
        var builder = new SkinBuilder(Pieces.Aggregate(People.Skin.None, (hidden, piece) => hidden | piece.Hides), coarse);
        foreach (var piece in WithSkin)
            piece.Cut(builder, Body);
        return builder.Build(name);
    }

    SceneObject Assemble(string name, SkinnedMeshRenderer near, SkinnedMeshRenderer far)
    {
        var hips = Body.Skeleton();
        near.bones = far.bones = HumanSkeleton.BonesBelow(hips);
        return new(name)
        {
            Transform = { LocalScale = new(Height) },
            Components =
            {
                new LodGroup { levels = [new() { until = Far, renderers = [near] }, new() { renderers = [far] }] },
                Voices.Of(Body.IsWoman ? "Woman" : "Man"),
            },
            // Looking for a person's mesh finds the body before anything that hangs on a bone.
            Children = { new SceneObject("Near") { Components = { near } }, new SceneObject("Far") { Components = { far } }, hips },
        };
    }
}
