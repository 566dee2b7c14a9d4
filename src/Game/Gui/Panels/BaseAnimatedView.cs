namespace App.GUI;

/// <summary>A screen that comes and goes with a movement, one at a time under its panel manager.</summary>
public abstract class BaseAnimatedView : BaseView
{
    /// <summary>Is there at once.</summary>
    public bool SkipIntro;

    /// <summary>Opened first.</summary>
    public bool IsDefaultPanel;

    protected UITransitionsManager? m_uiManager;
    protected PopupManager? m_popupManager;
    protected BasePanelManager? m_panelManager;

    public UiPanelAnimation? Animator { get; private set; }

    public override PanelType GetViewType() => PanelType.Unknown;

    public override bool IsGameplayView() => false;

    public void InitBase(UITransitionsManager uiManager)
    {
        m_uiManager = uiManager;
        Animator = Find<UiPanelAnimation>();
        if (Animator.Exists())
            Animator.playsIntroWhenShown = !SkipIntro;
        m_panelManager = this.GetComponentInParents<BasePanelManager>();
        m_popupManager = GetCustomPopupManager();
        Init();
    }

    /// <summary>Its movement begins by itself.</summary>
    public virtual void Open() => Object.Active = true;

    public virtual void Close() => Object.Active = false;

    protected virtual PopupManager? GetCustomPopupManager() => ServiceLocator.Get<PopupManager>();

    protected virtual void Init() { }
}
