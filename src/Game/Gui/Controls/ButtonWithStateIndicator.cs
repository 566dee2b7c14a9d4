/*
 * Tracks whether a button is held, for code such as QuantityControl that asks every frame.
 * Pressing and releasing set the flag first, then run the base button, the overridable hook and
 * the assigned action, in that order.
 */
namespace App.GUI.Controls.Buttons;

/// <summary>A button that tells whether it is held.</summary>
public class ButtonWithStateIndicator : Button
{
    public virtual bool IsPressedButton { get; private set; }

    /// <summary>
    /// QuantityControl assigns this with =, which replaces any action set before.
    /// </summary>
    public Action? OnPointerDownAction { get; set; }

    public Action? OnPointerUpAction { get; set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        IsPressedButton = true;
        base.OnPointerDown(pointer);
        OnPointerDown_Internal(pointer);
        OnPointerDownAction?.Invoke();
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        IsPressedButton = false;
        base.OnPointerUp(pointer);
        OnPointerUp_Internal(pointer);
        OnPointerUpAction?.Invoke();
    }

    /// <summary>Nobody tells a hidden button that the finger has gone.</summary>
    protected override void OnDisabled()
    {
        // Otherwise the button would still count as held when shown again. OnPointerUpAction is
        // not raised here.
        IsPressedButton = false;
        base.OnDisabled();
    }

    protected virtual void OnPointerUp_Internal(PointerEvent pointer) { }

    protected virtual void OnPointerDown_Internal(PointerEvent pointer) { }
}
