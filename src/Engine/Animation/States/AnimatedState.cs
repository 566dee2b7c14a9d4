namespace Engine.Animation;

/// <summary>
/// A line in a layer's table of states: <c>new("CarMachine.GetInCar", clip) { tag = "Vehicle" }</c>. Words before the last
/// point name the group that the state belongs to. Without a motion the state still has its length, and the body rests.
/// </summary>
public sealed class AnimatedState(string name, Motion? motion = null)
{
    /// <summary>Without the name of the layer.</summary>
    public string Name { get; } = name;

    public Motion? Motion { get; } = motion;

    public string tag = "";

    public float speed = 1;

    /// <summary>In seconds; the motion is stretched to it. 0 takes the motion's own length, or 1 s without a motion.</summary>
    public float length;

    /// <summary>Unset, the motion decides.</summary>
    public bool? loop;

    /// <summary>
    /// Where its clips set in, 0 to 1, after a while in which only those with a pace of their own were seen: whoever starts to
    /// walk has his feet together.
    /// </summary>
    public float? setOff;

    /// <summary>Makers of the scripts that run with the state, so that every animator gets its own.</summary>
    public Func<StateScript>[] scripts = [];

    internal bool Loops => loop ?? Motion?.Clips.All(clip => clip.loop) ?? false;
}
