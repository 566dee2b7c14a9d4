/*
 * ShowPopup shows a pop-up at once if none is open, and queues it otherwise. ClosePopup plays the
 * outro, and its callback wakes the panel, raises onClose and takes the next from the queue. If B
 * is asked for while A is open, closing A lets the panel go on for a moment, and ShowPopup(B)
 * pauses it again.
 */
namespace App.GUI;

/// <summary>Shows pop-ups over the present panel, which rests meanwhile; further ones wait for their turn.</summary>
public class PopupManager : Component
{
    readonly Queue<UiPanelAnimation> dialogsBuffer = new();
    UITransitionsManager? m_uiManager;
    UiPanelAnimation? currentDialog;
    List<UiPanelAnimation> dialogs = [];

    /// <summary>
    /// Hides without an outro, and only what OnFirstFrame found; before that the list is empty.
    /// </summary>
    public virtual void ResetPopups()
    {
        foreach (var dialog in dialogs)
            dialog.Object.Active = false;
        currentDialog = null;
    }

    public virtual void ShowPopup(UiPanelAnimation popup)
    {
        if (currentDialog.Exists())
        {
            dialogsBuffer.Enqueue(popup);
            return;
        }
        currentDialog = popup;
        popup.Object.Active = true;
        popup.Find<BasePopupView>().OrNull()?.OnShown();
        PausePanel(true);
    }

    public virtual void CloseCurrentDialog(Signal? onClose = null)
    {
        if (currentDialog.Exists())
            ClosePopup(currentDialog, onClose);
    }

    public virtual void ClosePopup(BasePopupView popup, Signal? onClose = null) => ClosePopup(popup.Animator!, onClose);

    /// <summary>Its place is free at once, also while it still moves away.</summary>
    public virtual void ClosePopup(UiPanelAnimation popup, Signal? onClose = null)
    {
        // Cleared before the outro, or ShowPopup would queue the next one again instead of showing
        // it.
        currentDialog = null;
        popup.PlayOutro(() =>
        {
            popup.Object.Active = false;
            PausePanel(false);
            onClose?.Raise();
            if (dialogsBuffer.TryDequeue(out var next))
                ShowPopup(next);
        });
    }

    protected override void OnFirstFrame()
    {
        m_uiManager = ServiceLocator.Get<UITransitionsManager>(showError: true);
        dialogs = FindAllBelow<UiPanelAnimation>();
    }

    void PausePanel(bool isPaused)
    {
        // If any link down to the Animator of the current panel is missing, nothing is paused.
        if ((m_uiManager.OrNull()?.PanelManager.OrNull()?.CurrentPanel.OrNull()?.Animator).OrNull() is not { } panel)
            return;
        panel.IsPaused = isPaused;
        // Nor do its keys press anything.
        panel.Object.AddUniqueComponent<CanvasGroup>().interactable = !isPaused;
    }
}
