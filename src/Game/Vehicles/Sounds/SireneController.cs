namespace App.Vehicles;

/// <summary>The two lights of an emergency vehicle's light bar, which fade in turn.</summary>
public sealed class SireneController : Component
{
    public Light? light1, light2;

    /// <summary>Fades a second.</summary>
    public float speed = 1;
    public float maxLightIntensity = 1;

    Renderer? lamp1, lamp2;
    float current;
    int direction = 1;

    public bool Running => Object.Active;

    public void Run() => Object.Active = true;

    public void Stop() => Object.Active = false;

    protected override void OnCreated() => (lamp1, lamp2) = (light1!.Find<Renderer>(), light2!.Find<Renderer>());

    protected override void OnFrame()
    {
        current = Math.Clamp(current + Time.Delta * speed * direction, 0, 1);
        if (current is 0 or 1)
            direction = current == 0 ? 1 : -1;
        Shine(light1!, lamp1, current);
        Shine(light2!, lamp2, 1 - current);
    }

    /// <summary>The lamp itself is bright while it is more on than off.</summary>
    void Shine(Light light, Renderer? lamp, float part)
    {
        light.intensity = maxLightIntensity * part;
        lamp.OrNull()?.Enabled = part > 0.5f;
    }
}
