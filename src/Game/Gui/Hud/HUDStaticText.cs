namespace App.GUI.HUD;

/// <summary>One message in the middle that fades in, stays and fades out. Goes on while the world stands still.</summary>
public sealed class HUDStaticText : Component
{
    public Label text = null!;

    /// <summary>Seconds.</summary>
    public float fadeDuration = 1;

    float timer;

    /// <summary>In seconds, fading included.</summary>
    public void Show(string message, float duration)
    {
        text.text = message;
        timer = duration;
        Fade(0);
        Object.Active = true;
    }

    protected override void OnFrame()
    {
        if (timer < 0)
        {
            Object.Active = false;
            return;
        }
        timer -= Time.RealDelta;
        Fade(Maths.MoveTowards(text.color.A, timer > fadeDuration ? 1 : 0, Time.RealDelta / fadeDuration));
    }

    void Fade(float alpha) => text.color = text.color with { A = alpha };
}
