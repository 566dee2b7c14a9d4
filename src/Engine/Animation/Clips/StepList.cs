using System.Collections;

namespace Engine.Animation;

/// <summary>
/// When (0 to 1) which foot stands on the ground: <c>Steps = { { HumanBone.LeftFoot, 0, 0.6f } }</c>. In a loop a step may
/// run on beyond 1.
/// </summary>
public sealed class StepList : IEnumerable<(HumanBone Foot, float From, float To)>
{
    readonly List<(HumanBone Foot, float From, float To)> steps = [];

    public int Count => steps.Count;

    public void Add(HumanBone foot, float from, float to) => steps.Add((foot, from, to));

    public IEnumerator<(HumanBone Foot, float From, float To)> GetEnumerator() => steps.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
