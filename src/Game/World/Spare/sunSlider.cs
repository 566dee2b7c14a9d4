namespace App.Showpieces;

/// <summary>For a slider that leads the sun from one midnight to the next.</summary>
public sealed class sunSlider : Component
{
    public Slider? mainSlider;

    const float Least = 0.001f, Most = 3, Yaw = -29;

    public void sun()
    {
        if (!mainSlider.Exists())
            return;
        var day = mainSlider.value;
        Find<Light>().OrNull()?.intensity = Math.Clamp(day <= 0.5f ? 2 * day : 2 - 2 * day, Least, Most);
        Transform.EulerAngles = new(360 * day - 90, Yaw, 0);
    }
}
