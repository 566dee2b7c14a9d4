namespace App.Effects;

/// <summary>A flash that is brightest when the effect begins: explosions, impacts.</summary>
public sealed class FlashingLight : Component
{
    /// <summary>Seconds until it is dark.</summary>
    public float duration = 0.5f;

    float brightness;
    float left;
    Light flash = null!;

    protected override void OnCreated()
    {
        flash = Find<Light>()!;
        brightness = flash.intensity;
    }

    protected override void OnEnabled() => left = 1;

    protected override void OnFrame()
    {
        flash.intensity = brightness * left * left;
        left = MathF.Max(0, left - Time.Delta / duration);
    }
}
