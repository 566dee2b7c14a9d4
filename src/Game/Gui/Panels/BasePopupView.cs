/*
 * When created it looks up the managers that lead it and the animation that moves it, all in its
 * parents.
 */
namespace App.GUI;

/// <summary>A pop-up and those who lead it.</summary>
public class BasePopupView : Component
{
    /// <summary>Raised by the pop-up's own buttons.</summary>
    public Signal dialogClosedEvent = new();

    protected PopupManager? m_popupManager;
    protected BasePanelManager? m_panelManager;

    public UiPanelAnimation? Animator { get; private set; }

    public virtual void OnShown() { }

    protected override void OnCreated() => Initialize();

    protected virtual void Initialize()
    {
        m_popupManager = this.GetComponentInParents<PopupManager>();
        m_panelManager = this.GetComponentInParents<BasePanelManager>();
        // PopupManager.ClosePopup takes this from the view to play the outro, so it must be found
        // before then.
        Animator = this.GetComponentInParents<UiPanelAnimation>();
    }
}
