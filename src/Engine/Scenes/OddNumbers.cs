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
        Log.Error($"'{at.Name}' was given {what} that is no number ({value}); it is ignored, and the object stops.");
    }
}
