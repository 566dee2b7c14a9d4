/*
 * Init gathers the panels below it into a lookup by PanelType, switches them off and opens the
 * default one; until it has run the lookup is empty and no panel can be opened. OpenPanel and
 * CloseCurrentPanel send the present panel away through LetGo and go on only in its callback.
 * OpenPanelWithType makes the change itself: it sets CurrentPanel, opens the panel and tells the
 * ViewsManager.
 */
namespace App.GUI;

/// <summary>Opens the panels below it, one at a time.</summary>
public class BasePanelManager : Component
{
    readonly Dictionary<PanelType, BaseAnimatedView> m_panelsLookup = [];
    ViewsManager? viewsManager;

    public BaseAnimatedView? CurrentPanel { get; private set; }

    public virtual void Init(UITransitionsManager uiManager)
    {
        viewsManager = ServiceLocator.Get<ViewsManager>(showError: true);
        m_panelsLookup.Clear();
        var first = PanelType.Unknown;
        foreach (var panel in FindAllBelow<BaseAnimatedView>(includeInactive: true))
        {
            // Add throws on a type that is already there, so no two panels below may give the same
            // one.
            m_panelsLookup.Add(panel.GetViewType(), panel);
            panel.InitBase(uiManager);
            panel.Object.Active = false;
            if (panel.IsDefaultPanel)
                first = panel.GetViewType();
        }
        if (first != PanelType.Unknown)
            OpenPanel(first, playOutro: true);
    }

    /// <summary>When the present panel has gone.</summary>
    public virtual void OpenPanel(PanelType type, bool playOutro)
    {
        if (!CurrentPanel.Exists() || !CurrentPanel.Object.Active)
        {
            OpenPanelWithType(type);
            return;
        }
        // Held in a local, as CurrentPanel may be another by the time the outro ends.
        var leaving = CurrentPanel;
        LetGo(leaving, playOutro, () =>
        {
            leaving.Close();
            OpenPanelWithType(type);
        });
    }

    public virtual void CloseCurrentPanel(bool playOutro, Action? onFinish = null)
    {
        // Without a present panel onFinish isn't called.
        if (!CurrentPanel.Exists())
            return;
        var leaving = CurrentPanel;
        LetGo(leaving, playOutro, () =>
        {
            leaving.Close();
            // Whoever is told may open the next one.
            CurrentPanel = null;
            onFinish?.Invoke();
        });
    }

    public virtual void OpenPanelWithType(PanelType type)
    {
        // An unknown type leaves CurrentPanel as it was.
        if (!m_panelsLookup.TryGetValue(type, out var panel))
        {
            Log.Warning($"OpenPanelWithName() - No panel found with name '{type}'");
            return;
        }
        CurrentPanel = panel;
        panel.Open();
        viewsManager.OrNull()?.ShowView(type);
    }

    static void LetGo(BaseAnimatedView panel, bool playOutro, Action gone)
    {
        // Without an outro or an Animator the callback runs before LetGo returns.
        if (playOutro && panel.Animator.Exists())
            panel.Animator.PlayOutro(gone);
        else
            gone();
    }
}
