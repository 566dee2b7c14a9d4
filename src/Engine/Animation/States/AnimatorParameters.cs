namespace Engine.Animation;

/// <summary>The parameter values of one animator. Numbers, switches and triggers are all kept as floats.</summary>
internal sealed class AnimatorParameters(ControllerPlan controller)
{
    readonly HashSet<int> reported = [];

    public float[] Values { get; } = [.. controller.Starts];

    /// <summary>An unknown parameter reads 0 and takes no value; that is told once.</summary>
    public float this[int hash]
    {
        get => controller.Parameters.TryGetValue(hash, out var index) ? Values[index] : 0;
        set
        {
            if (controller.Parameters.TryGetValue(hash, out var index))
                Values[index] = value;
            else if (reported.Add(hash))
                Log.Warning($"The controller '{controller.Name}' has no parameter with the hash {hash}: nothing is written.");
        }
    }
}
