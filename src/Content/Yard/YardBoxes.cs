/*
 * Fills one parent with 57 crates, 21 in a pyramid and 36 in two towers, and registers them for
 * snapping back. Pyramid and Tower work out places and colour numbers, and Crate turns these into
 * bodies. The snapper list is made from the parent's children, so the crates must all be added
 * before it. Each crate's id is its place among the children; another order of building gives the
 * crates other ids.
 */
using Hero.Respawning.Snap;
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>Stacks of crates that want to be knocked over.</summary>
static class YardBoxes
{
    const float Size = 0.7f;

    /// <summary>
    /// Must stay above the meshes, because static fields are set in the order of the text and the
    /// meshes are made from this array.
    /// </summary>
    static readonly Color[] colors =
        [Palette.Wood, Palette.Yellow, Palette.Wood.Lighter(0.15f), Palette.Teal.Lighter(0.1f), Palette.Orange, Palette.Wood];

    // One mesh a colour, so that crates are drawn together.
    static readonly Mesh[] meshes = [.. colors.Select(CrateMesh)];

    public static SceneObject Build()
    {
        var boxes = new SceneObject("Boxes");
        Pyramid(boxes, at: new(-7.5f, 0, -2.5f), widest: 6);
        Tower(boxes, at: new(7.2f, 0, -6), floors: 5);
        Tower(boxes, at: new(9.2f, 0, -3.2f), floors: 4);
        return boxes.With(new BoxPile()).With(new GroupSnapperScript
        {
            snapData = new() { snapNames = [BoxPile.Stacked] },
            snappedObjects = [.. boxes.Children.Select(static (box, number) => new SnappedObject { tid = $"{number}", gameObject = box })],
        });
    }

    static void Pyramid(SceneObject boxes, Vector3 at, int widest)
    {
        // Each row has one crate fewer than the one below.
        for (var row = 0; row < widest; row++)
            for (var column = 0; column < widest - row; column++)
            {
                // Centres the row on x 0: six crates lie at -2.5 to 2.5, five at -2 to 2, so each
                // rests on two. The step of 1.02 sizes leaves 0.014 between crates, so that they
                // do not start inside each other.
                var place = new Vector3(column - (widest - row - 1) / 2f, row, 0);
                boxes.Children.Add(Crate(at + place * (Size * 1.02f), row * 2 + column));
            }
    }

    static void Tower(SceneObject boxes, Vector3 at, int floors)
    {
        // Corners 0 to 3 give x 0, 1, 0, 1 and z 0, 0, 1, 1. The given point is thus the first
        // crate's place, not the middle of the tower.
        for (var floor = 0; floor < floors; floor++)
            for (var corner = 0; corner < 4; corner++)
                boxes.Children.Add(Crate(at + new Vector3(corner % 2, floor, corner / 2) * (Size * 1.02f), floor * 3 + corner));
    }

    /// <summary>
    /// The height given is that of the underside, and half a size is added for the centre. Colour
    /// numbers may exceed the palette, as they wrap round: 10 becomes 4.
    /// </summary>
    static SceneObject Crate(Vector3 at, int color) => new SceneObject("Crate")
    {
        Layer = Layers.Impact,
        Components =
        {
            new MeshRenderer { mesh = meshes[color % meshes.Length] },
            new BoxCollider { size = new(Size) },
            new Body { mass = 6, movesSmoothly = true },
            new KnockSound { clip = Resources.Load<AudioClip>("Sounds/Things/Crate") },
        },
    }.At(at.X, at.Y + Size / 2, at.Z);

    static Mesh CrateMesh(Color color) => Shapes.Combine(
        Shapes.Block(0.62f, 0.62f, 0.62f, 0.03f).Tinted(color.Darker(0.22f)),
        CrateFrame(color), CrateFrame(color).Turned(yaw: 90), CrateFrame(color).Turned(pitch: 90));

    /// <summary>
    /// Four bars along z; the two turned copies in CrateMesh add the other eight edges. Their outer
    /// faces lie at 0.35, which matches the collider of 0.7.
    /// </summary>
    static Mesh CrateFrame(Color color) => Shapes.Combine(
        Bar(-0.3f, -0.3f), Bar(-0.3f, 0.3f), Bar(0.3f, -0.3f), Bar(0.3f, 0.3f)).Tinted(color);

    static Mesh Bar(float x, float y) => Shapes.Box(0.1f, 0.1f, 0.7f).Moved(x, y, 0);
}
