namespace App.Vehicles;

/// <summary>Lets the exhaust grow with the throttle. The particles beside it are as at full throttle.</summary>
public sealed class AirplaneJetEffect : Component
{
    /// <summary>Without any throttle.</summary>
    public Color minColour;

    /// <summary>Of the full size.</summary>
    const float SmallestSize = 0.3f;

    IAirplaneController? plane;
    ParticleSystem exhaust = null!;
    Spread fullLife, fullSize;
    Color fullColour;

    protected override void OnFirstFrame()
    {
        plane = FindAbove<IAirplaneController>();
        exhaust = this.GetComponentSafe<ParticleSystem>()!;
        (fullLife, fullSize, fullColour) = (exhaust.startLife, exhaust.startSize, exhaust.startColor);
        Show(0);
    }

    protected override void OnFrame()
    {
        if (plane.Exists() && plane.IsActive)
            Show(plane.Throttle);
    }

    void Show(float throttle)
    {
        exhaust.startLife = (fullLife.Least * throttle, fullLife.Most * throttle);
        var size = Maths.Lerp(SmallestSize, 1, throttle);
        exhaust.startSize = (fullSize.Least * size, fullSize.Most * size);
        exhaust.startColor = Color.Lerp(minColour, fullColour, Math.Clamp(throttle, 0, 1));
    }
}
