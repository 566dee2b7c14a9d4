/*
 * Remembers where each button of a column stands, and on removal moves those below up one place
 * before destroying the button. Until Initialize has succeeded the list is empty, and RemoveButton
 * does nothing.
 */
namespace App.GUI;

/// <summary>Closes the gap that a button leaves in its column.</summary>
public class ButtonPositionsOrganizer
{
    List<ButtonPosition> buttonPositions = [];
    bool isInitialized;

    /// <summary>With a button missing it stays as it was.</summary>
    public void Initialize(ButtonPosition[] positions)
    {
        if (isInitialized)
            return;
        foreach (var position in positions)
        {
            if (!position.buttonControl.Exists())
                return;
            position.Initialize(GetStringId(position.buttonControl.Object), position.buttonControl.Rect.anchoredPosition);
        }
        buttonPositions = [.. positions];
        isInitialized = true;
    }

    public void RemoveButton(SceneObject button)
    {
        var removed = buttonPositions.FindIndex(position => position.Id == GetStringId(button));
        if (removed < 0)
            return;
        var place = removed;
        // With A, B and C at 0, -50 and -100, removing A puts B at 0 and C at -50. A missing
        // button uses up no place, so the next one takes it.
        foreach (var below in buttonPositions.Skip(removed + 1))
            if (below.buttonControl.Exists())
                below.buttonControl.Rect.anchoredPosition = buttonPositions[place++].AnchoredPosition;
        buttonPositions.RemoveAt(removed);
        // Refreshed only after all moves, since the loop above reads the old positions.
        foreach (var left in buttonPositions)
            left.RefreshAnchoredPosition();
        button.DestroyNow();
    }

    protected virtual string GetStringId(SceneObject button) => button.Name;
}
