namespace App.Dancing;

/// <summary>Lets something on the screen jump up for a moment.</summary>
public sealed class TextBoomEffect : Component
{
    /// <summary>Its scale against the usual one, from the start of a jump (0) to its end (1).</summary>
    public Curve boomScaleCurve = [];

    /// <summary>Jumps a second.</summary>
    public float AnimSpeed = 2;

    Vector3 initScale;
    float animPos = 1;

    /// <summary>Is seen in the same picture.</summary>
    public void StartBoom()
    {
        animPos = 0;
        if (initScale != Vector3.Zero)
            Show();
    }

    protected override void OnFirstFrame() => initScale = Transform.LocalScale;

    protected override void OnFrame()
    {
        if (animPos >= 1)
            return;
        animPos = MathF.Min(1, animPos + Time.Delta * AnimSpeed);
        Show();
    }

    void Show() => Transform.LocalScale = initScale * boomScaleCurve.At(animPos);
}
