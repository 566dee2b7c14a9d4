using Content.City.Plan;
using Content.City.Props.Grounds;

namespace Content.City.Ground;

/// <summary>Lanes, bays and warnings on the wide concrete of the harbour, which has to stay free of things.</summary>
static class HarbourPaint
{
    const float Line = 0.22f, BayWidth = 4.5f, BayLength = 8;

    static readonly Color white = Palette.Chalk.Darker(0.08f), yellow = Palette.Yellow.Darker(0.1f);

    public static SceneObject Build()
    {
        var harbour = CityLayout.Block("Harbour").Ground;
        var plot = new Plot("Harbour paint", harbour);
        var (north, quay) = (plot.HalfDepth, -plot.HalfDepth);
        // Over the seams between the slabs.
        plot.Over().Over();
        foreach (var gate in new[] { -80f, 5, 80 })
            Lane(plot, gate, north, quay + 19);
        plot.Pave(yellow, Line, new(4 - plot.HalfWidth, quay + 18), new(plot.HalfWidth - 4, quay + 18));
        Bays(plot, -73, -16, north);
        Bays(plot, 16, 73, north);
        Hatching(plot, -62, quay + 7);
        Hatching(plot, 48, quay + 7);
        var paint = plot.Finish();
        paint.Transform.LocalPosition = harbour.Center with { Y = BlockSlab.Height };
        return paint;
    }

    /// <summary>From a gate to the quay, with an arrow each way.</summary>
    static void Lane(Plot plot, float x, float from, float to)
    {
        foreach (var side in new[] { -1, 1 })
            plot.Pave(white, Line, new(x + side * 4, from), new(x + side * 4, to));
        for (var z = from - 4; z > to + 4; z -= 6)
            plot.Pave(white, Line, new(x, z), new(x, z - 3));
        Arrow(plot, x - 2, from - 12, -1);
        Arrow(plot, x + 2, from - 12, 1);
    }

    static void Arrow(Plot plot, float x, float z, int way) => plot
        .Pave(white, 0.4f, new(x, z - way * 1.6f), new(x, z + way * 0.7f))
        .Pave(white, 0.4f, new(x - 0.8f, z + way * 0.4f), new(x, z + way * 1.6f), new(x + 0.8f, z + way * 0.4f));

    /// <summary>Lorries wait along the fence.</summary>
    static void Bays(Plot plot, float from, float to, float north)
    {
        for (var x = from; x <= to; x += BayWidth)
            plot.Pave(white, Line, new(x, north - 2), new(x, north - 2 - BayLength));
    }

    /// <summary>Nobody stays below a crane.</summary>
    static void Hatching(Plot plot, float x, float z)
    {
        for (var stripe = -7f; stripe < 7; stripe += 1.8f)
            plot.Pave(yellow, 0.5f, new(x + stripe, z), new(x + stripe + 1.8f, z + 7));
    }
}
