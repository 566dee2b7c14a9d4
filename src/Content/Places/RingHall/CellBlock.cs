/*
 * Builds the two long walls of cells that face each other across the hall. Build makes each with
 * Side and turns it inwards; Side sets a row of five cells on either half of both floors, then
 * adds the team's door, the guard's window and the upper wall. Row merges its cells into two
 * meshes, fronts and lit insides, and closes them with one collider. Cells tells where the cells
 * are, and Audience puts people there, so it must keep to the layout that Side and Row use.
 */
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>Two floors of cells on both sides. In the middle of each side a team's door opens below a guard's window.</summary>
static class CellBlock
{
    const int CellsInRow = 5;

    /// <summary>
    /// Half the hall less half the door, shared by five cells, so that a row reaches exactly from
    /// the door's edge to the end of the hall.
    /// </summary>
    public const float CellWidth = (HalfLength - TeamDoorWidth / 2) / CellsInRow;

    const float Depth = 2.8f, BarsHeight = 2.9f;

    static readonly Color wall = Palette.Plaster.Darker(0.28f), steel = Palette.Steel.Darker(0.25f),
        frame = Palette.Teal.Darker(0.5f);

    /// <summary>A bulb burns in every cell tonight. Cheaper than forty lamps: the walls shine a little by themselves.</summary>
    static readonly Material lit = new() { Name = "Lit cell", color = Color.Hex(0xFFE2B8), glow = 0.4f };

    static readonly Material evening = new() { Name = "Evening sky", glow = 0.8f };

    static readonly Color[] blankets = [Palette.Haze, Palette.Orange, Palette.Mint, Palette.Steel, Palette.Butter];

    public static SceneObject Build()
    {
        var block = new SceneObject("Cells") { Layer = Layers.Ground };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            block.Children.Add(Side(side).At(HalfWidth * side, 0, 0, yaw: 90 * side));
        return block.InShade();
    }

    /// <summary>The middles of the cells along a side, from one end to the other.</summary>
    public static IEnumerable<float> Cells()
    {
        // The first middle lies half a cell from one end of the hall. The last term pushes the two
        // halves apart by the door's width, so cells 4 and 5 begin at its two edges.
        for (var cell = 0; cell < CellsInRow * 2; cell++)
            yield return (cell - CellsInRow + 0.5f) * CellWidth + (cell < CellsInRow ? -1 : 1) * TeamDoorWidth / 2;
    }

    /// <summary>The fronts stand at z 0 and look towards -z.</summary>
    static SceneObject Side(int side)
    {
        var front = new SceneObject("Side") { Layer = Layers.Ground };
        // A row's middle is halfway between the door's edge and the end of the hall. As look, half
        // + floor gives -1, 1, 0 and 2, so each of the four rows gets its own order of blankets.
        for (var floor = 0; floor < 2; floor++)
            foreach (var half in (ReadOnlySpan<int>)[-1, 1])
                front.Children.Add(Row(half + floor).At((HalfLength + TeamDoorWidth / 2) / 2 * half, floor * UpperFloor, 0));
        front.Children.Add(TeamDoor.Build(side));
        front.Children.Add(GuardWindow().At(0, UpperFloor, 0));
        front.Children.Add(UpperWall().At(0, UpperFloor * 2, 0.2f));
        return front;
    }

    /// <summary>Barred windows, behind which the evening has begun.</summary>
    static SceneObject UpperWall()
    {
        const float Part = 3, Height = Roof - UpperFloor * 2;
        // Rounds down, so only whole parts are built. The hall's length has to be a multiple of
        // Part if the wall is to be as long as its collider.
        const int Parts = (int)(HalfLength * 2 / Part);
        // The wall has no openings: glowing panes sit on its face at z -0.2, and the bars stand in
        // front of them at -0.28.
        var windows = new MeshRenderer
        {
            mesh = Shapes.Box(1.5f, 1.5f, 0.05f).Graded(Palette.Orange.Lighter(0.25f), Palette.Violet.Lighter(0.1f))
                .Moved(Part / 2 - HalfLength, 1.8f, -0.2f).Row(Parts, Part),
            material = evening, isStatic = true,
        };
        var part = Shapes.Combine(
            Box(wall.Lighter(0.08f), Part, Height, 0.4f), Box(wall.Darker(0.2f), 1.8f, 0.12f, 0.6f, y: 0.95f),
            Trunk(steel, 0.035f, 1.5f, 0.035f).Moved(-0.45f, 1.05f, -0.28f).Row(4, 0.3f));
        return Solid("Upper wall", part.Moved(Part / 2 - HalfLength, 0, 0).Row(Parts, Part), new(HalfLength * 2, Height, 0.4f))
            .With(windows);
    }

    static SceneObject Row(int look)
    {
        const float First = (1 - CellsInRow) / 2f * CellWidth;
        // look is never below -1, so look + 1 keeps the index from being negative. Steps of 2
        // through five colours take each one once: look -1 gives 0, 2, 4, 1, 3.
        var inside = new Mesh[CellsInRow];
        for (var cell = 0; cell < CellsInRow; cell++)
            inside[cell] = Inside(blankets[(cell * 2 + look + 1) % blankets.Length]).Moved(First + cell * CellWidth, 0, 0);
        return Flat("Cells", Front().Moved(First, 0, 0).Row(CellsInRow, CellWidth))
            .With(new MeshRenderer { mesh = Shapes.Combine(inside), material = lit, isStatic = true })
            .With(new BoxCollider
            {
                center = new(0, UpperFloor / 2, 0.1f), size = new(CellWidth * CellsInRow, UpperFloor, 0.3f),
            });
    }

    static Mesh Inside(Color blanket) => Shapes.Combine(
        Walls(), Box(Palette.Chalk, 0.7f, 0.08f, 0.16f, 0.3f, UpperFloor - 0.4f, 1.4f),
        // Bunks at one wall.
        Box(frame, 0.06f, 1.7f, 0.06f, -CellWidth / 2 + 1, 0, 0.8f),
        Bunk(blanket).Moved(-CellWidth / 2 + 0.6f, 0.4f, 1.7f),
        Bunk(blanket.Darker(0.15f)).Moved(-CellWidth / 2 + 0.6f, 1.45f, 1.7f));

    static Mesh Bunk(Color blanket) => Shapes.Combine(
        Box(frame, 0.95f, 0.08f, 1.95f), Box(blanket, 0.9f, 0.14f, 1.45f, y: 0.08f, z: -0.2f),
        Box(Palette.Chalk, 0.7f, 0.16f, 0.35f, y: 0.08f, z: 0.72f));

    /// <summary>Seen from within only.</summary>
    static Mesh Walls()
    {
        const float Half = CellWidth / 2, Top = UpperFloor - 0.3f;
        // The corners run in such an order that every face looks into the cell; turned round, a
        // face would look outwards. The side at z 0 stays open for the bars. A Color holds for the
        // quads after it.
        var builder = new MeshBuilder { Color = wall };
        builder.Quad(new(-Half, 0, Depth), new(-Half, Top, Depth), new(Half, Top, Depth), new(Half, 0, Depth));
        builder.Color = wall.Darker(0.12f);
        builder.Quad(new(-Half, 0, 0), new(-Half, Top, 0), new(-Half, Top, Depth), new(-Half, 0, Depth));
        builder.Quad(new(Half, 0, Depth), new(Half, Top, Depth), new(Half, Top, 0), new(Half, 0, 0));
        builder.Color = wall.Darker(0.4f);
        builder.Quad(new(-Half, 0.02f, 0), new(-Half, 0.02f, Depth), new(Half, 0.02f, Depth), new(Half, 0.02f, 0));
        builder.Quad(new(-Half, Top, 0), new(Half, Top, 0), new(Half, Top, Depth), new(-Half, Top, Depth));
        return builder.Build("Cell");
    }

    static Mesh Front()
    {
        const int Bars = 15;
        // The bars stand from -7 to 7 steps around the middle. A front brings only its left post,
        // since between two cells the next front's post closes the gap.
        const float Step = (CellWidth - 0.3f) / Bars;
        return Shapes.Combine(
            Box(frame, CellWidth, UpperFloor - BarsHeight, 0.3f, y: BarsHeight, z: 0.1f),
            Box(frame, 0.3f, BarsHeight, 0.3f, -CellWidth / 2, 0, 0.1f),
            Trunk(steel, 0.03f, BarsHeight, 0.03f, sides: 3).Moved(Step * (1 - Bars) / 2, 0, 0).Row(Bars, Step),
            Box(steel, CellWidth, 0.07f, 0.06f, y: 0.06f), Box(steel, CellWidth, 0.07f, 0.06f, y: 2.1f),
            // The lock of the door.
            Box(frame, 0.2f, 0.3f, 0.1f, 0.9f, 1), Box(Palette.Gold, 0.05f, 0.08f, 0.12f, 0.9f, 1.1f));
    }

    /// <summary>
    /// The heights are written out, 1 below the pane, 1.6 for it and 1.4 above, 4 in all, while the
    /// collider follows UpperFloor. Change them together.
    /// </summary>
    static SceneObject GuardWindow() => Solid("Guard's window", Shapes.Combine(
            Box(frame, TeamDoorWidth, 1, 0.3f, z: 0.1f), Box(frame, TeamDoorWidth, 1.4f, 0.3f, y: 2.6f, z: 0.1f),
            Box(frame, 0.2f, 1.6f, 0.3f, TeamDoorWidth / -2 + 0.1f, 1, 0.1f),
            Box(frame, 0.2f, 1.6f, 0.3f, TeamDoorWidth / 2 - 0.1f, 1, 0.1f)), new(TeamDoorWidth, UpperFloor, 0.4f))
        .With(new MeshRenderer
        {
            mesh = Box(Color.White, TeamDoorWidth, 1.6f, 0.05f, y: 1, z: 0.1f), isStatic = true, castsShadow = false,
            material = Palette.LampLight,
        });
}
