namespace Engine.Sound;

/// <summary>The ears of the player. The one enabled last counts; without any, the last place stays.</summary>
public sealed class AudioListener : Component
{
    static readonly List<AudioListener> enabled = [];

    /// <summary>Loudness of everything that does not ignore it, 0..1.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Holds everything that does not ignore it.</summary>
    public static bool Paused { get; set; }

    internal static Ears Ears
    {
        get
        {
            if (enabled.Count > 0)
                field = new(enabled[^1].Transform.Position, enabled[^1].Transform.Right);
            return field;
        }
    } = new(Vector3.Zero, Vector3.UnitX);

    internal static void Reset()
    {
        enabled.Clear();
        (Volume, Paused) = (1, false);
    }

    protected override void OnEnabled() => enabled.Add(this);

    protected override void OnDisabled() => enabled.Remove(this);
}
