using System.Collections;

namespace Engine.Animation;

/// <summary>The keys of one part: when (0 to 1) it stands how. Between two keys it starts and stops gently.</summary>
public sealed class PartTrack : IEnumerable<(float At, PartPose Pose)>
{
    readonly List<(float At, PartPose Pose)> keys = [];

    public void Add(float at, PartPose pose)
    {
        if (keys.Count > 0 && at <= keys[^1].At)
            throw new ArgumentException($"The key at {at} does not come after the one at {keys[^1].At}.");
        keys.Add((at, pose));
    }

    public IEnumerator<(float At, PartPose Pose)> GetEnumerator() => keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal (Vector3 Move, Quaternion Turn, Vector3 Size) At(float time)
    {
        if (keys.Count == 0)
            return (default, Quaternion.Identity, Vector3.One);
        var next = keys.FindIndex(key => key.At > time);
        var (from, to) = (keys[next > 0 ? next - 1 : next < 0 ? keys.Count - 1 : 0], keys[next < 0 ? keys.Count - 1 : next]);
        var part = to.At > from.At ? Maths.SmoothStep((time - from.At) / (to.At - from.At)) : 0;
        // Angles are mixed as numbers, so that a wheel can be told to turn by 720 degrees.
        return (Vector3.Lerp(from.Pose.Move, to.Pose.Move, part),
            Maths.Euler(Vector3.Lerp(from.Pose.Turn, to.Pose.Turn, part)),
            Vector3.Lerp(from.Pose.Size, to.Pose.Size, part));
    }
}
