/*
 * Raises Clicked for a pointer click, unless the control is disabled or its panel is leaving.
 */
namespace Engine.Ui;

/// <summary>Something to click.</summary>
public class Button : Control, IPointerClick
{
    public Signal Clicked { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable && !IsLeaving)
            Clicked.Raise();
    }
}
