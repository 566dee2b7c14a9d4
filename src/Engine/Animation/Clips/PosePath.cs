/*
 * Turns a clip's written keys into a pose for a given time. The constructor copies the keys,
 * replaces the second half of a mirrored clip and closes a loop with its first pose. At then finds
 * the two keys around the time and blends the pose number by number, with Number and Slope reading
 * the neighbouring keys.
 */
namespace Engine.Animation;

/// <summary>The flow of a person's movement through the keyed poses.</summary>
internal sealed class PosePath
{
    readonly (float At, Pose Pose, Ease Ease)[] keys;
    readonly bool loop;

    public PosePath(PoseClip clip)
    {
        loop = clip.loop;
        var written = clip.Keys.ToList();
        if (written.Count == 0)
            throw new InvalidOperationException($"The clip '{clip.Name}' has no keys.");
        // Only keys before 0.5 count here: keys at 0 and 0.25 gain mirrored copies at 0.5 and
        // 0.75.
        if (clip.mirrored)
            written = [.. written.Where(key => key.At < 0.5f),
                .. written.Where(key => key.At < 0.5f).Select(key => (key.At + 0.5f, key.Pose.Mirrored(), key.Ease))];
        if (loop && written[^1].At < 1)
            written.Add((written[0].At + 1, written[0].Pose, written[0].Ease));
        keys = [.. written];
    }

    public Pose At(float time)
    {
        // With a first key at 0.1, time 0.05 becomes 1.05, between the last written key and the
        // closing one at 1.1.
        if (loop && time < keys[0].At)
            time++;
        // At or past the last key this is -1, before the first it is 0; both hold the end pose.
        var next = Array.FindIndex(keys, key => key.At > time);
        if (next <= 0)
            return next < 0 ? keys[^1].Pose : keys[0].Pose;

        var (from, to) = (keys[next - 1], keys[next]);
        var part = (time - from.At) / (to.At - from.At);
        var result = new Pose();
        // The span points into result, so writing to it fills the pose.
        var numbers = Pose.Numbers(ref result);
        // The ease of the key being approached decides. Strike squares the part, so halfway in
        // time is a quarter of the way. Slopes are per unit of time, hence the scaling by the
        // width between the keys.
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = to.Ease switch
            {
                Ease.Strike => Maths.LerpUnclamped(Number(next - 1, i), Number(next, i), part * part),
                Ease.Even => Maths.LerpUnclamped(Number(next - 1, i), Number(next, i), part),
                _ => Curve.Smooth(Number(next - 1, i), Number(next, i),
                    Slope(next - 1, i) * (to.At - from.At), Slope(next, i) * (to.At - from.At), part),
            };
        return result;
    }

    float Number(int key, int index) => Pose.Numbers(ref keys[key].Pose)[index];

    float Slope(int key, int index)
    {
        var (before, after) = (key - 1, key + 1);
        var seam = key == 0 || key == keys.Length - 1;
        // Zero slope lets the movement start and end at rest.
        if (seam && (!loop || keys.Length < 3))
            return 0;
        // The last key of a loop is its first one again.
        if (seam)
            (before, after) = (keys.Length - 2, 1);
        // At the seam, widths are measured at whichever end keeps them positive: with keys at 0,
        // 0.25, 0.75 and 1, both ends get 0.25 before and 0.25 after, so the speed matches across
        // the loop.
        var widthBefore = seam ? keys[^1].At - keys[before].At : keys[key].At - keys[before].At;
        var widthAfter = seam ? keys[1].At - keys[0].At : keys[after].At - keys[key].At;
        var here = Number(key, index);
        return Curve.Slope(widthBefore, here - Number(before, index), widthAfter, Number(after, index) - here);
    }
}
