using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>Pieces along x.</summary>
static class Fences
{
    public const float MeshLength = 8;

    /// <summary>Metres. A jump at a run carries one over 1.6 at most.</summary>
    const float MeshHeight = 1.4f;

    /// <summary>Metres to where a bar is thinner than a pixel, and a row of them nothing but torn dots.</summary>
    const float BarsUntil = 20;

    /// <summary>Thin bars between steel posts.</summary>
    [Template("City/Props/MeshFence")]
    public static SceneObject Mesh() => Solid("Mesh fence", frame, new(MeshLength, MeshHeight, 0.12f)).Slender().Detailed(bars, BarsUntil)
        .Falling(70);

    /// <summary>Four metres long.</summary>
    [Template("City/Props/Railing")]
    public static SceneObject Railing() => Solid("Railing", railing, new(4, 1, 0.12f)).Falling(50, 3000);

    static readonly Mesh frame = Shapes.Combine(
        Box(Palette.Iron, 0.08f, MeshHeight + 0.1f, 0.08f).Row(2, MeshLength / 2).Moved(0.04f - MeshLength / 2, 0, 0),
        Box(Palette.Iron, MeshLength, 0.05f, 0.05f, 0, MeshHeight - 0.1f), Box(Palette.Iron, MeshLength, 0.05f, 0.05f, 0, 0.15f));

    static readonly Mesh bars = Box(Palette.Iron, 0.045f, MeshHeight - 0.2f, 0.03f).Row(15, 0.5f).Moved(-3.5f, 0.12f, 0);

    static readonly Mesh railing = Shapes.Combine(
        Box(Palette.Chalk, 0.08f, 1, 0.08f, -1.96f), Box(Palette.Chalk, 0.08f, 1, 0.08f),
        Box(Palette.Chalk, 4, 0.07f, 0.07f, 0, 0.95f), Box(Palette.Chalk, 4, 0.04f, 0.04f, 0, 0.5f));
}
