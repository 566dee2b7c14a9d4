/*
 * Splits the weight it is given between the two stops around the parameter's current value and
 * hands each share to that stop's own Mix, so a stop may itself be a blend.
 */
using System.Collections;

namespace Engine.Animation;

/// <summary>
/// Plays the neighbours of a float parameter's value together, in step with each other:
/// <c>new Blend("Forward") { { 0, idle }, { 1, walk }, { 2, run } }</c>. Values in rising order.
/// </summary>
public sealed class Blend(string parameter) : Motion, IEnumerable<(float Value, Motion Motion)>
{
    readonly int hash = NameHash.Of(parameter);
    readonly List<(float Value, Motion Motion)> stops = [];

    internal override IEnumerable<AnimationClip> Clips => stops.SelectMany(stop => stop.Motion.Clips);

    public void Add(float value, Motion motion)
    {
        // Equal values are refused too: Mix divides by the gap between neighbours, and its search
        // relies on rising order.
        if (stops.Count > 0 && value <= stops[^1].Value)
            throw new ArgumentException($"The stop at {value} does not come after the one at {stops[^1].Value}.");
        stops.Add((value, motion));
    }

    public IEnumerator<(float Value, Motion Motion)> GetEnumerator() => stops.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override void Mix(AnimatorParameters parameters, float weight, ClipMix into)
    {
        var value = parameters[hash];
        var next = 0;
        while (next < stops.Count && stops[next].Value < value)
            next++;
        // Up to the first stop or past the last, the end motion takes the whole weight.
        if (next == 0 || next == stops.Count)
        {
            stops[Math.Min(next, stops.Count - 1)].Motion.Mix(parameters, weight, into);
            return;
        }
        // With stops 0, 1, 2 and value 1.25, the stop at 1 gets 0.75 of the weight and that at 2
        // gets 0.25; at exactly 1, share is 1 and the stop at 0 is skipped.
        var share = Maths.InverseLerp(stops[next - 1].Value, stops[next].Value, value);
        if (share < 1)
            stops[next - 1].Motion.Mix(parameters, weight * (1 - share), into);
        stops[next].Motion.Mix(parameters, weight * share, into);
    }
}
