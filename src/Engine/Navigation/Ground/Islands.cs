/*
 * Number gives polygons their Island by flooding along the links from each one not yet numbered,
 * so the tiles' Links must be in place first. The number is also the index into the returned
 * sizes.
 */
namespace Engine.Navigation.Ground;

/// <summary>Numbers the polygons so that two with different numbers are known to be unconnected.</summary>
internal static class Islands
{
    /// <summary>Returns the size of each island in square metres.</summary>
    public static List<float> Number(WalkMesh mesh)
    {
        // Flood takes -1 for not yet visited, so old numbers must go before the first flood.
        foreach (var tile in mesh.Tiles)
            for (var i = 0; i < tile?.Polygons.Length; i++)
                tile.Polygons[i].Island = -1;
        var sizes = new List<float>();
        var open = new Stack<int>();
        for (var tile = 0; tile < mesh.Tiles.Length; tile++)
            for (var i = 0; i < mesh.Tiles[tile]?.Polygons.Length; i++)
                if (mesh.Tiles[tile]!.Polygons[i].Island < 0)
                    sizes.Add(Flood(mesh, WalkMesh.Id(tile, i), sizes.Count, open));
        return sizes;
    }

    static float Flood(WalkMesh mesh, int start, int island, Stack<int> open)
    {
        var size = 0f;
        open.Push(start);
        while (open.TryPop(out var id))
        {
            ref var polygon = ref mesh.Tile(id).Polygons[WalkMesh.PlaceOf(id)];
            // Several neighbours can push the same polygon; only its first visit counts towards
            // the size.
            if (polygon.Island >= 0)
                continue;
            polygon.Island = island;
            size += polygon.Size;
            foreach (var link in mesh.LinksOf(id))
                open.Push(link.Target);
        }
        return size;
    }
}
