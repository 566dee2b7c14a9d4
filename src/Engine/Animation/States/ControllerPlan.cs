namespace Engine.Animation;

/// <summary>
/// A controller's tables with every name looked up. A name that does not exist is an author's mistake and throws.
/// </summary>
internal sealed class ControllerPlan
{
    public readonly string Name;
    public readonly Dictionary<int, int> Parameters = [];
    public readonly LayerPlan[] Layers;
    public readonly AnimationClip[] Clips;

    /// <summary>The numbers of all parts that the clips move.</summary>
    public readonly int[] Parts;

    /// <summary>The parameters that clips write.</summary>
    public readonly int[] CurveParameters;

    /// <summary>What each parameter begins with.</summary>
    public readonly float[] Starts;

    readonly HashSet<string> triggers;

    public ControllerPlan(AnimatorController controller)
    {
        Name = controller.Name;
        triggers = [.. controller.triggers];
        foreach (var parameter in controller.floats.Concat(controller.ints).Concat(controller.bools).Concat(controller.triggers))
            Parameters.TryAdd(NameHash.Of(parameter), Parameters.Count);
        Starts = new float[Parameters.Count];
        foreach (var (parameter, value) in controller.starts)
            Starts[IndexOf(parameter)] = value;
        Clips = [.. controller.Layers.SelectMany(layer => layer.States).SelectMany(state => state.Motion?.Clips ?? []).Distinct()];
        Parts = [.. Clips.SelectMany(clip => clip.Parts).Distinct().Select(AnimatedParts.NumberOf)];
        CurveParameters = [.. Clips.SelectMany(clip => clip.Curves.Keys).Distinct().Select(IndexOf)];
        Layers = new LayerPlan[controller.Layers.Count];
        for (var i = 0; i < Layers.Length; i++)
            Layers[i] = new(controller.Layers[i], this, Layers[0]);
    }

    public int IndexOf(string parameter) => Parameters.TryGetValue(NameHash.Of(parameter), out var index)
        ? index
        : throw new InvalidOperationException($"The controller '{Name}' has no parameter '{parameter}'.");

    public bool IsTrigger(string parameter) => triggers.Contains(parameter);
}
