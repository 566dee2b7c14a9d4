namespace App.GUI;

/// <summary>A pop-up of the fight club, and how it leads on.</summary>
public abstract class PrisonFightPopupView : BasePopupView
{
    protected PrisonFightManager Fights { get; private set; } = null!;

    /// <summary>The panel to which the pop-up leads.</summary>
    protected abstract PanelType Next { get; }

    protected override void Initialize()
    {
        base.Initialize();
        Fights = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        dialogClosedEvent.Add(() => m_panelManager!.OpenPanel(Next, playOutro: true));
    }

    protected void GoOn() => m_popupManager!.ClosePopup(this, dialogClosedEvent);
}
