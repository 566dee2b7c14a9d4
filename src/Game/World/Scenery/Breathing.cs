namespace App.Scenery;

/// <summary>Rises and falls a little, as sleepers do.</summary>
public sealed class Breathing : Component
{
    /// <summary>Share of the height, and seconds.</summary>
    public float depth = 0.05f, breath = 3.2f;

    protected override void OnFrame() =>
        Transform.LocalScale = Vector3.One with { Y = 1 + depth * MathF.Sin(Time.Now / breath * MathF.Tau) };
}
