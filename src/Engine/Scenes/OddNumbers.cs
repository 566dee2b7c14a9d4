namespace Engine.Scenes;

/// <summary>
/// What happens to numbers that are none: somebody has normalised a zero vector or divided by nothing. They are not taken over,
/// or they would spread to all that the object touches.
/// </summary>
internal static class OddNumbers
{
    /// <summary>Once for each object: such a rule runs in every frame.</summary>
    public static void Report(SceneObject at, string what, object value)
    {
        if (at.HasOddNumbers)
            return;
        at.HasOddNumbers = true;
        Log.Error($"'{at.Name}' was given {what} that is no number ({value}). It is ignored; what moves stops.");
    }

    /// <summary>A component's new value, or the former one if it is no number.</summary>
    public static float Refuse(Component on, float value, float former, string what)
    {
        if (float.IsFinite(value))
            return value;
        Report(on, what, value);
        return former;
    }

    public static Vector3 Refuse(Component on, Vector3 value, Vector3 former, string what)
    {
        if (Maths.IsFinite(value))
            return value;
        Report(on, what, value);
        return former;
    }

    static void Report(Component on, string what, object value)
    {
        if (!on.IsAttached)
            throw new ArgumentException($"{on.GetType().Name} was given {what} that is no number ({value}).");
        Report(on.Object, what, value);
    }
}
