namespace Engine.Animation;

/// <summary>
/// Numbers for the names of everything that clips move, so that poses are plain arrays. The bones of people come first, with
/// the numbers of <see cref="HumanBone"/>.
/// </summary>
internal static class AnimatedParts
{
    static readonly Dictionary<string, int> numbers =
        HumanSkeleton.BoneNames.Select((name, number) => (name, number)).ToDictionary(bone => bone.name, bone => bone.number);

    static volatile int count = numbers.Count;

    public static int Count => count;

    public static int NumberOf(string name)
    {
        lock (numbers)
        {
            if (!numbers.TryGetValue(name, out var number))
            {
                number = numbers[name] = numbers.Count;
                count = numbers.Count;
            }
            return number;
        }
    }
}
