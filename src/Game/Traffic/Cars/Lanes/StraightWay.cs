namespace App.Traffic;

/// <summary>Off the lanes, to a place in sight.</summary>
sealed class StraightWay(RoadSeeker seeker) : ICourse
{
    /// <summary>Metres before the goal at which nothing is in the way any more but what one drives to.</summary>
    const float Close = 3;

    public Vector3 Target { get; set; }

    public float Length => MathF.Max(0, Maths.Flat(Target - seeker.Place).Length() - Close);

    public Vector3 Ahead(float distance) => seeker.Place + Maths.SafeNormalize(Maths.Flat(Target - seeker.Place)) * distance;
}
