/*
 * Lets UIEffectBase swing the colour multiplier of a control. The value is kept in a field, which
 * the tests for both ends read, so the swing runs even without a control.
 */
namespace App.GUI.Effects;

/// <summary>Lets a control flash.</summary>
public sealed class UISelectableColorMultiplierEffect : UIEffectBase
{
    public float defaultValue = 1;

    /// <summary>Of the brightness, a second.</summary>
    public float speed = 4;
    public float fromValue = 1, toValue = 2;

    Control? control;
    float multiplier = 1;

    protected override void OnStart()
    {
        control = Find<Control>();
        multiplier = control.OrNull()?.colors.Multiplier ?? defaultValue;
    }

    protected override bool IsUpPositionDone() => multiplier >= toValue;

    protected override bool IsDownPositionDone() => multiplier <= fromValue;

    protected override bool IsDefaultState() => multiplier == defaultValue;

    /// <summary>
    /// Stores the exact default, so the equality in IsDefaultState holds and the base stops
    /// resetting.
    /// </summary>
    protected override void SetDeactive() => Set(defaultValue);

    /// <summary>
    /// A step may pass the end: 1.98 + 4 * 0.016 gives 2.044, and the next frame turns round.
    /// </summary>
    protected override void OnUpDirectionAction() => Set(multiplier + speed * Time.RealDelta);

    protected override void OnDownDirectionAction() => Set(multiplier - speed * Time.RealDelta);

    void Set(float value)
    {
        multiplier = value;
        if (control.Exists())
            control.colors = control.colors with { Multiplier = value };
    }
}
