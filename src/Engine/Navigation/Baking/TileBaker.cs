/*
 * Runs the steps that turn the geometry pieces of a tile into a WalkTile, or null if nothing can
 * be walked on: solids, open floors, runs, then polygons with their height patches. The helpers
 * are refilled for each tile, so one baker must not serve two threads at once.
 */
using Engine.Navigation.Ground;

namespace Engine.Navigation.Baking;

/// <summary>Bakes one tile after the other; each worker has one of its own.</summary>
internal sealed class TileBaker(NavigationSettings settings, NavigationGeometry geometry)
{
    readonly SolidField solids = new();
    readonly OpenField open = new();
    readonly RunFinder finder = new();
    readonly HeightFitter fitter = new();

    public WalkTile? Bake(TileFrame frame, List<int> pieces)
    {
        solids.Fill(frame, settings, geometry, pieces);
        open.Fill(frame, solids, settings, geometry.Areas);
        finder.Find(open, frame);
        var (polygons, patches, heights) = (new List<WalkPolygon>(), new List<HeightPatch>(), new List<float>());
        var runs = finder.Runs.ToArray();
        PolygonShaper.Shape(runs, frame, (polygon, first) =>
        {
            // Both lists grow in step, so Surface is the index of the polygon's patch as well.
            patches.Add(fitter.Fit(polygon, open, runs, first, frame, heights));
            polygons.Add(polygon with { Surface = polygons.Count });
        });
        return polygons.Count == 0 ? null : new WalkTile([.. polygons], [.. patches], [.. heights]);
    }
}
