namespace Engine.Animation;

/// <summary>
/// Numbers for the names of everything that clips move, so that poses are plain arrays. The bones of people come first, with
/// the numbers of <see cref="HumanBone"/>.
/// </summary>
internal static class AnimatedParts
{
    static readonly Dictionary<string, int> numbers =
        HumanSkeleton.BoneNames.Select((name, number) => (name, number)).ToDictionary(bone => bone.name, bone => bone.number);

    public static int Count
    {
        get
        {
            lock (numbers)
                return numbers.Count;
        }
    }

    public static int NumberOf(string name)
    {
        lock (numbers)
            return numbers.TryGetValue(name, out var number) ? number : numbers[name] = numbers.Count;
    }
}
