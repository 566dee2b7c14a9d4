namespace App.Traffic;

/// <summary>The ways across: a curve from each lane that comes in to each that leads out.</summary>
public sealed partial class SplineCrossRoad
{
    /// <summary>By how much of its length a turn bends, and the length of the handles there.</summary>
    const float Bulge = 0.25f, HandleLength = 0.4f;

    /// <summary>
    /// Lays them from the first road of a pair to the second, and turns round those that lead back. With <see cref="ReverseConnection"/> it
    /// turns all: whoever planned the roads knows which of them to turn once more.
    /// </summary>
    public void LoadSubsplinePointPairs()
    {
        foreach (var old in FindAllBelow<SubsplinePointPairs>())
            old.Object.DestroyNow();
        turns.Clear();
        SubsplinePairs.Clear();
        foreach (var pair in Pairs)
        {
            var (a, b) = (pair.CenterPointA, pair.CenterPointB);
            var (positiveA, negativeA) = LanePoints(a);
            var (positiveB, negativeB) = LanePoints(b);
            pair.SubPairs = ReverseConnection
                ? [.. MixPolarityPoints(positiveA, negativeB, a, b, pair, reverseTurn: true),
                    .. MixPolarityPoints(negativeA, positiveB, a, b, pair, reverseTurn: true)]
                : [.. MixPolarityPoints(positiveA, positiveB, a, b, pair, reverseTurn: false),
                    .. MixPolarityPoints(negativeA, negativeB, a, b, pair, reverseTurn: true)];
            SubsplinePairs.AddRange(pair.SubPairs);
        }
    }

    /// <summary>A turn from each lane point of one road to each of the other.</summary>
    public List<SubsplinePointPairs> MixPolarityPoints(List<SubsplinePointReference> listA, List<SubsplinePointReference> listB,
        CenterPoint pA, CenterPoint pB, CenterPointPairs parentPair, bool reverseTurn)
    {
        var added = new List<SubsplinePointPairs>();
        foreach (var from in listA)
            foreach (var to in listB)
            {
                var way = new SubsplinePointPairs
                {
                    ParentCenterPointPair = parentPair, ParentCenterPointA = pA, ParentCenterPointB = pB, CenterPoints = [pA, pB],
                    SubsplinePointA = from, SubsplinePointB = to,
                };
                way.Turn = new() { Index = Turns.Count + 1, PairsReference = way, ParentCrossroad = this };
                var holder = new SceneObject($"Turn {way.Turn.Index}") { Components = { way, way.Turn } };
                Object.Children.Add(holder);
                holder.Transform.Position = from.Point.Position;
                way.TurnSpline = CreateSubsplineConnection(from.Point.Position, to.Point.Position, holder.Transform);
                turns.Add(way.Turn);
                if (reverseTurn)
                    way.Reverse();
                added.Add(way);
            }
        return added;
    }

    /// <summary>A curve that bends towards the middle of the crossing.</summary>
    public Spline CreateSubsplineConnection(Vector3 a, Vector3 b, Transform parent)
    {
        var middle = (a + b) / 2;
        middle += Maths.SafeNormalize(centroid - middle) * (Vector3.Distance(a, b) * Bulge);
        var spline = new Spline
        {
            points =
            [
                new(a) { handleLength = 0 }, new(middle with { Y = a.Y }) { handleLength = HandleLength }, new(b) { handleLength = 0 },
            ],
        };
        var holder = new SceneObject("CrossRoadSpline") { Components = { spline } };
        parent.Object.Children.Add(holder);
        holder.Transform.SetPose(Vector3.Zero, Quaternion.Identity);
        return spline;
    }

    /// <summary>Those that a designer's point has, by polarity.</summary>
    static (List<SubsplinePointReference> Positive, List<SubsplinePointReference> Negative) LanePoints(CenterPoint point)
    {
        var road = point.ParentRoad;
        if (!road.SubsplinesReferences.ContainsKey(point))
            road.UpdateSubSplines();
        var all = road.SubsplinesReferences.GetValueOrDefault(point, []);
        return (all.FindAll(static lane => IsMeant(lane, Polarity.Positive)), all.FindAll(static lane => IsMeant(lane, Polarity.Negative)));

        static bool IsMeant(SubsplinePointReference lane, Polarity polarity) =>
            lane.Point.Polarity == polarity && !lane.Point.ParentCenterPoint.SubdividedPoint;
    }
}
