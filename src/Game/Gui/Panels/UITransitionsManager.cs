/*
 * On creation it starts the panel manager, which opens the default panel, and five seconds later
 * ViewMenu changes to the dancing game's menu without an outro.
 */
namespace App.GUI;

/// <summary>Starts the panels of a scene and leads to its menu.</summary>
public class UITransitionsManager : Component
{
    const float SecondsToMenu = 5;

    public BasePanelManager? m_panelManager;

    public BasePanelManager? PanelManager => m_panelManager;

    protected override void OnCreated()
    {
        // A manager set beforehand goes before the locator's.
        if (!m_panelManager.Exists())
            m_panelManager = ServiceLocator.Get<BasePanelManager>(showError: true);
        m_panelManager.OrNull()?.Init(this);
        Invoke(ViewMenu, SecondsToMenu);
    }

    protected virtual void ViewMenu() => m_panelManager.OrNull()?.OpenPanel(PanelType.DancingMiniGameMenu, playOutro: false);
}
