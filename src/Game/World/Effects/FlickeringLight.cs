namespace App.Effects;

/// <summary>Lets the light on its object burn like a flame or flash like a spark.</summary>
public sealed class FlickeringLight : Component
{
    /// <summary>Share of the brightness that comes and goes.</summary>
    public float depth = 0.35f;

    /// <summary>Flickers a second.</summary>
    public float speed = 8;

    float brightness;
    float offset;
    Light flame = null!;

    protected override void OnCreated()
    {
        flame = Find<Light>()!;
        brightness = flame.intensity;
        offset = Chance.Range(0, 100f);
    }

    protected override void OnFrame()
    {
        // Two waves that never meet again look like chance and cost nothing.
        var at = (Time.Now + offset) * speed;
        var wave = MathF.Sin(at) * MathF.Sin(at * 0.71f + 1.3f);
        flame.intensity = brightness * (1 - depth + depth * wave);
    }
}
