/*
 * Fades an arrow in and out again, then switches it off. HUDHitIndicator chooses an arrow by
 * IsReady and Target and turns it, while opacity is handled here.
 */
namespace App.GUI;

/// <summary>An arrow towards somebody who has hurt the hero.</summary>
public sealed class HitIndicator : Component
{
    /// <summary>Opacity a second.</summary>
    const float FadeIn = 3, FadeOut = -0.5f;

    static readonly Color orange = Color.Hex(0xFF9600);

    Image? image;
    float opacity;
    bool isFadeIn;

    public Transform? Target { get; private set; }

    public bool IsReady => !Object.Active;

    public void Show(Transform target)
    {
        Target = target;
        // An arrow still fading out brightens again from its present opacity.
        isFadeIn = true;
        Object.Active = true;
    }

    protected override void OnCreated()
    {
        image = Find<Image>();
        Paint();
    }

    protected override void OnFrame()
    {
        // Fading in takes a third of a second, fading out two seconds.
        if (isFadeIn)
            isFadeIn = Fade(FadeIn);
        else if (!Fade(FadeOut))
        {
            Target = null;
            Object.Active = false;
        }
    }

    /// <summary>False when there is nothing left to do.</summary>
    bool Fade(float speed)
    {
        // Clamping lands exactly on 0 or 1, so this equality is reached.
        if (opacity == (speed < 0 ? 0 : 1))
            return false;
        opacity = Math.Clamp(opacity + speed * Time.Delta, 0, 1);
        Paint();
        return true;
    }

    void Paint()
    {
        if (image.Exists())
            image.color = orange with { A = opacity };
    }
}
