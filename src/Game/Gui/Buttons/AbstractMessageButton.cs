namespace App.GUI.Buttons;

/// <summary>A click on it sends one message, and whoever listens acts.</summary>
public abstract class AbstractMessageButton : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (!TryFind(out Control? control) || control.IsInteractable)
            OnPointerClick_Internal();
    }

    protected abstract string GetMessageId();

    protected virtual object? GetParam() => null;

    protected virtual void OnPointerClick_Internal() => ServiceLocator.SendMessage(GetMessageId(), this, GetParam());
}
