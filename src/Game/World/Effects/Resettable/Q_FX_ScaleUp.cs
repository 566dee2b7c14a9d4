namespace App.Effects;

/// <summary>Grows from nothing to its full size.</summary>
public sealed class Q_FX_ScaleUp : Q_FX_ScriptBase
{
    const float CloseEnough = 0.01f;

    /// <summary>Share of the missing size that comes in a second.</summary>
    public float ScaleSpeed = 30;

    Vector3 requiredScale = Vector3.One;
    bool active;

    protected override void Initialize()
    {
        requiredScale = Transform.LocalScale;
        base.Initialize();
    }

    protected override void OnResetObject()
    {
        Transform.LocalScale = Vector3.Zero;
        active = true;
    }

    protected override void OnFrame()
    {
        if (!active)
            return;
        Transform.LocalScale = Maths.Lerp(Transform.LocalScale, requiredScale, Time.Delta * ScaleSpeed);
        active = Vector3.Distance(Transform.LocalScale, requiredScale) >= CloseEnough;
    }
}
