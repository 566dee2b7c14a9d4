namespace App.GUI;

/// <summary>
/// Owns the widgets of a screen and draws them from view variables, each only when one of its variables has changed.
/// </summary>
public abstract class AbstractView<VarsType, SharedGuiType> : Component, IView
    where VarsType : class where SharedGuiType : AbstractSharedGui
{
    protected VarsType vars = null!;
    protected SharedGuiType shared = null!;
    DirtyStamp lastRefreshStamp;
    bool forcedRefreshRunning;
    IViewController? controller;
    bool controllerInitialized;

    /// <summary>Changes that a widget reports now come from the view, not from the player.</summary>
    public bool IsRefreshing { get; private set; }

    public virtual bool CanManageAudioVolume => OnCanManageAudioVolume();

    public abstract PanelType GetViewType();

    public virtual IViewController? GetController()
    {
        if (!controllerInitialized)
            (controller, controllerInitialized) = (Find<IViewController>(), true);
        return controller;
    }

    public virtual Transform GetTransform() => Transform;

    public abstract bool IsGameplayView();

    public virtual void Initialize(object vars)
    {
        this.vars = (VarsType)vars;
        shared = ServiceLocator.Get<SharedGuiType>(showError: true)!;
        Guarded.Run(this, false, static (view, _) => view.OnInitialize());
    }

    public virtual void Show() => ComeUp(resume: false);

    public virtual void Hide() => GoAway(suspend: false);

    public virtual void Suspend() => GoAway(suspend: true);

    public virtual void Resume() => ComeUp(resume: true);

    public virtual void LateUpdateCall() => Refresh(force: false);

    protected virtual void OnInitialize() { }

    protected virtual void OnShow(bool resume) { }

    protected virtual void OnHide(bool suspend) { }

    protected virtual void OnRefresh(bool force) { }

    protected virtual bool OnCanManageAudioVolume() => true;

    protected void Refresh(bool force)
    {
        (IsRefreshing, forcedRefreshRunning) = (true, force);
        if (Guarded.Run(this, force, static (view, force) => view.OnRefresh(force)))
            lastRefreshStamp = DirtyStamp.FetchStamp();
        IsRefreshing = forcedRefreshRunning = false;
    }

    /// <summary>Whether one of them has changed since this view drew itself last.</summary>
    protected bool VarIsDirty(params ReadOnlySpan<AbstractVar> candidates) =>
        forcedRefreshRunning || AbstractVar.AnyIsDirty(candidates, lastRefreshStamp);

    void ComeUp(bool resume)
    {
        Object.Active = true;
        Guarded.Run(this, resume, static (view, resume) => view.OnShow(resume));
        Refresh(force: true);
    }

    void GoAway(bool suspend)
    {
        Guarded.Run(this, suspend, static (view, suspend) => view.OnHide(suspend));
        Object.Active = false;
    }
}
