/*
 * Sets the image's alpha from a sine of the game time each frame, on top of the colour the image
 * had at creation.
 */
namespace App.GUI.Effects;

/// <summary>Pulses an image between pale and strong.</summary>
public sealed class SinusAlpha : Component
{
    public float Speed = 1.5f, MinAlpha = 0.4f, MaxAlpha = 1;

    Image thisImage = null!;
    Color initColor;

    protected override void OnCreated()
    {
        thisImage = this.GetComponentSafe<Image>()!;
        initColor = thisImage.color;
    }

    /// <summary>
    /// With the defaults, 0.4 + 0.3 * (1 + sine) runs from 0.4 to 1.
    /// </summary>
    protected override void OnFrame() =>
        thisImage.color = initColor with { A = MinAlpha + (MaxAlpha - MinAlpha) / 2 * (1 + MathF.Sin(Time.Now * Speed)) };
}
