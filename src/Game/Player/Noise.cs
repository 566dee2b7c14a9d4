namespace App.Player;

/// <summary>What the hero's weapons and powers can be heard by.</summary>
public static class Noise
{
    static readonly Kept<float> lastTime = new(() => float.MinValue);

    /// <summary>Game time at which he last made one.</summary>
    public static float LastTime { get => lastTime.Value; set => lastTime.Value = value; }

    public static void Make() => LastTime = Time.Now;
}
