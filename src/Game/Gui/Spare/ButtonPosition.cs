/*
 * Remembers a button's id and column position, so ButtonPositionsOrganizer can still read the old
 * place after the button itself has moved.
 */
namespace App.GUI;

/// <summary>The place of a button in a column.</summary>
public sealed class ButtonPosition
{
    public Button? buttonControl;

    bool isInitialized;

    public string Id { get; private set; } = "";

    public Vector2 AnchoredPosition { get; private set; }

    public void Initialize(string id, Vector2 position)
    {
        if (isInitialized)
            return;
        (Id, AnchoredPosition, isInitialized) = (id, position, true);
    }

    /// <summary>
    /// With the button gone, the last known position stays.
    /// </summary>
    public void RefreshAnchoredPosition() => AnchoredPosition = buttonControl.OrNull()?.Rect.anchoredPosition ?? AnchoredPosition;
}
