using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Plants;

/// <param name="Radius">Of what is solid of it, in metres.</param>
/// <param name="Height">The same, from the ground.</param>
/// <param name="Details">Branches and smaller parts of the crown.</param>
sealed record TreeKind(string Name, float Radius, float Height, Mesh Trunk, Mesh Crown, params Mesh[] Details)
{
    readonly Mesh whole = Shapes.Combine(Trunk.Vanishing(), Crown).Within(Crown.Bounds),
        distant = Shapes.Combine(Trunk, Leaves.Plain(Crown)), details = Shapes.Combine(Details).Vanishing().Within(Crown.Bounds);

    public SceneObject Grow() => Perishing.Tree(
        Scenery(Name, whole).Simplified(distant).Detailed(details), Trunk, Radius, Height, Crown.Bounds);
}
