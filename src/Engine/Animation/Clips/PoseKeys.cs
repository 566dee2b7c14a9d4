using System.Collections;

namespace Engine.Animation;

/// <summary>The poses of a clip by when (0 to 1) they are reached:
/// <c>Keys = { { 0, guard }, { 0.3f, hit, Ease.Strike } }</c>.</summary>
public sealed class PoseKeys : IEnumerable<(float At, Pose Pose, Ease Ease)>
{
    readonly List<(float At, Pose Pose, Ease Ease)> keys = [];

    public void Add(float at, Pose pose, Ease ease = Ease.Smooth)
    {
        if (keys.Count > 0 && at <= keys[^1].At)
            throw new ArgumentException($"The key at {at} does not come after the one at {keys[^1].At}.");
        keys.Add((at, pose, ease));
    }

    public IEnumerator<(float At, Pose Pose, Ease Ease)> GetEnumerator() => keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
