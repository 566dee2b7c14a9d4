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

    public void StartBoom() => animPos = 0;

    protected override void OnFirstFrame() => initScale = Transform.LocalScale;

    protected override void OnFrame()
    {
        if (animPos >= 1)
            return;
        animPos += Time.Delta * AnimSpeed;
        Transform.LocalScale = initScale * boomScaleCurve.At(MathF.Min(1, animPos));
    }
}
