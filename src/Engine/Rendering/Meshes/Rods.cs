namespace Engine.Rendering;

/// <summary>
/// Finds the rods in a mesh that would wear away while it is thinned, though one sees them: a bicycle without its frame is two
/// wheels.
/// </summary>
static class Rods
{
    /// <summary>In errors. What is thicker is in no danger, and of what is thinner or shorter one sees nothing.</summary>
    const float LeastLength = 10, LeastThickness = 0.7f, MostThickness = 2.5f;

    /// <param name="corners">For each corner of a triangle its place.</param>
    /// <returns>For each place whether it belongs to one.</returns>
    public static bool[] Find(Vector3[] places, int[] corners, float error)
    {
        int[] known = [.. Enumerable.Range(0, places.Length)];
        for (var corner = 0; corner < corners.Length; corner++)
            known[PieceOf(corners[corner])] = PieceOf(corners[corner / 3 * 3]);

        var (areas, bounds) = (new float[places.Length], new Bounds[places.Length]);
        Array.Fill(bounds, Bounds.Empty);
        for (var first = 0; first < corners.Length; first += 3)
        {
            var (a, b, c) = (places[corners[first]], places[corners[first + 1]], places[corners[first + 2]]);
            areas[PieceOf(corners[first])] += Vector3.Cross(b - a, c - a).Length() / 2;
        }
        for (var place = 0; place < places.Length; place++)
            bounds[PieceOf(place)] = bounds[PieceOf(place)].With(places[place]);
        return [.. Enumerable.Range(0, places.Length).Select(place => IsRod(PieceOf(place)))];

        bool IsRod(int piece)
        {
            var length = bounds[piece].Size.Length();
            // It has four sides, each as broad as it is thick.
            return length > LeastLength * error && areas[piece] / (4 * length * error) is > LeastThickness and < MostThickness;
        }

        int PieceOf(int place)
        {
            while (known[place] != place)
                place = known[place] = known[known[place]];
            return place;
        }
    }
}
