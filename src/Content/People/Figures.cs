/*
 * Joins ready meshes into one person.
 */
namespace Content.People;

/// <summary>Puts body, head, hair and clothes on one skeleton.</summary>
static class Figures
{
    public static SceneObject Build(string name, params ReadOnlySpan<Mesh> layers)
    {
        var figure = new SceneObject(name) { Children = { HumanSkeleton.Build() } };
        // Needs the skeleton to be in the figure already. All layers share these bones, so they
        // move together.
        var bones = HumanSkeleton.BonesBelow(figure);
        foreach (var layer in layers)
            figure.Children.Add(new SceneObject(layer.Name) { Components = { new SkinnedMeshRenderer { mesh = layer, bones = bones } } });
        return figure;
    }
}
