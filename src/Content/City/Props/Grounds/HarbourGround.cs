/*
 * Lays out a harbour block from the water's edge in the south to the street fence in the north.
 * Build works on one Plot: paving first, then cranes, quay wall and ship, then the container
 * stacks, the helipad and the fence, and loose clutter near the end. Helpers add straight to that
 * plot, except for Wall and Yard, which return an object for Build to place. Most positions are
 * measured from quay, which is the negative half depth, so -quay is the northern edge.
 */
using Content.City.Plan;
using Content.City.Props.Street;

namespace Content.City.Props.Grounds;

/// <summary>A quay with cranes and stacked containers. The sea lies to the south.</summary>
static class HarbourGround
{
    /// <summary>Places of containers: their middle, columns along x and rows along z.</summary>
    static readonly (float X, float Z, int Columns, int Rows)[] stacks =
    [
        (-62, 20, 4, 4), (-32, 20, 3, 4), (-62, 4, 4, 3), (-34, 4, 3, 3), (36, 22, 3, 4), (60, 20, 3, 3),
        (38, -2, 3, 2), (12, -14, 3, 2), (-18, -14, 3, 2), (112, -10, 2, 6), (92, -12, 3, 3),
    ];

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, quay) = (plot.HalfWidth, -plot.HalfDepth);
        // The two iron rails lie 5 and 16 metres from the edge, and the cranes stand between them
        // at 10. Whoever moves the rails has to move the cranes too.
        plot.Bands(Palette.Stone, 11, new(1 - east, quay + 4, east - 1, -quay - 1), 0.14f)
            .Floor(Palette.Concrete.Darker(0.15f), -east, quay, east, quay + 3)
            .Pave(Palette.Yellow, 0.3f, new(-east, quay + 3.4f), new(east, quay + 3.4f))
            .Over().Pave(Palette.Iron, 0.35f, new(-east + 4, quay + 5), new(east - 4, quay + 5))
            .Pave(Palette.Iron, 0.35f, new(-east + 4, quay + 16), new(east - 4, quay + 16));
        plot.Put(Cargo.Crane(), -62, quay + 10, radius: 9).Put(Cargo.Crane(), 48, quay + 10, radius: 9);
        plot.Put(Wall(east * 2), 0, quay, radius: 0);
        // Heights on a plot count from the top of the block's slab, so its height is taken off to
        // bring the ship down to sea level.
        plot.Put(Ships.Freighter(), -20, quay - 8.5f, 0, 0, CityPlan.SeaLevel - Ground.BlockSlab.Height);
        for (var x = 8 - east; x < east; x += 14)
            plot.Put(Cargo.Bollard(), x, quay + 1.4f).Put(Cargo.Rope(), x + 3, quay + 2);
        foreach (var (x, z, columns, rows) in stacks)
            Containers(plot, new(x, z), columns, rows);
        Helipad(plot, -105, -quay - 20);
        plot.Put(Yard(), -112, -12, 90, 9).Put(Cargo.Forklift(), -16, -4, 40, 1.5f).Put(Cargo.Forklift(), 26, -9, 200, 1.5f)
            .Put(Cargo.Forklift(), 68, 2, 110, 1.5f);
        foreach (var x in new[] { -88f, -45, 0, 45, 88 })
            plot.Put(Lamps.Floodlight(), x, -quay - 3, 0, 0.6f);
        Fence(plot, east, -quay);
        // Starts 18 metres from the edge, behind the inner rail at 16, so the clutter stays off
        // the crane track.
        plot.Scatter(
            34, 1.4f, new(8 - east, quay + 18, east - 8, -quay - 3), Kerbside.Pallet, Kerbside.Barrel, Kerbside.Pallet,
            Kerbside.Barrier, Kerbside.Cone);
        plot.Mottle(40, 8, new(12 - east, quay + 10, east - 12, -quay - 8), Palette.Stone.Lighter(0.08f),
            Palette.Stone.Lighter(0.2f));
        return plot.Finish();
    }

    /// <summary>Whoever has fallen into the harbour climbs out of it here.</summary>
    static SceneObject Wall(float length)
    {
        // The box reaches from 9 metres down up to the top of the quay. Its middle lies at z 0.1,
        // so it spans -0.05 to 0.25 and stands 5 centimetres proud of the edge, where a climber
        // meets it first.
        const float Depth = 9, Thickness = 0.3f, Proud = 0.05f;
        return new("Quay wall")
        {
            Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(0, -Depth / 2, Thickness / 2 - Proud), size = new(length, Depth, Thickness) } },
        };
    }

    /// <summary>Rows of containers, higher in the middle.</summary>
    static void Containers(Plot plot, Vector2 at, int columns, int rows)
    {
        // Each place draws its own height from 0 to 3, whatever its column and row, and 0 leaves a
        // gap. Level counts down, and the lowest container gets height 0. Halving with 2f keeps
        // even counts centred: 4 columns around x -62 stand at -71.75, -65.25, -58.75 and -52.25.
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
                for (var level = plot.Random.Next(0, 4); level > 0; level--)
                    plot.Put(
                        Cargo.Container(plot.Random.Next(7)), at.X + (column - (columns - 1) / 2f) * 6.5f,
                        at.Y + (row - (rows - 1) / 2f) * 2.7f,
                        plot.Random.Next(2) * 180, 1.5f, (level - 1) * Cargo.ContainerHeight);
    }

    static void Helipad(Plot plot, float x, float z) => plot.Disc(Palette.Teal.Darker(0.1f), x, z, 9).Over()
        .Disc(Palette.Chalk, x, z, 8.4f, inner: 7.8f)
        .Pave(Palette.Chalk, 0.8f, new(x - 2.5f, z - 3), new(x - 2.5f, z + 3))
        .Pave(Palette.Chalk, 0.8f, new(x + 2.5f, z - 3), new(x + 2.5f, z + 3))
        .Pave(Palette.Chalk, 0.8f, new(x - 2.5f, z), new(x + 2.5f, z));

    /// <summary>Towards the street, open where lorries drive in.</summary>
    static void Fence(Plot plot, float east, float north)
    {
        // Starting half a panel in puts the end of the first one on the plot's edge. Panels are
        // judged by their middles: none within 12 metres of the centre, and none from 72 to 88 on
        // either side. One at 75 is left out, one at 90 stands.
        for (var x = Fences.MeshLength / 2 - east; x < east; x += Fences.MeshLength)
            if (MathF.Abs(x) > 12 && MathF.Abs(MathF.Abs(x) - 80) > 8)
                plot.Put(Fences.Mesh(), x, north - 0.6f);
    }

    /// <summary>Offices and a store with a rounded roof.</summary>
    static SceneObject Yard() => Sheds.Store("HARBOUR", Palette.Brick);
}
