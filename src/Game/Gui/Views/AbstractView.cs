namespace App.GUI;

/// <summary>
/// Owns the widgets of a screen and draws them from view variables, each only when one of its variables has changed.
/// </summary>
public abstract class AbstractView<VarsType, SharedGuiType> : Component, IView
    where VarsType : class where SharedGuiType : AbstractSharedGui
{
    /// <summary>Seconds.</summary>
    const float FirstMoment = 0.5f;

    protected VarsType vars = null!;
    protected SharedGuiType shared = null!;
    readonly List<(AbstractVar Variable, Action Draw)> bindings = [];
    DirtyStamp lastRefreshStamp;
    bool forcedRefreshRunning;
    IViewController? controller;
    bool controllerInitialized;
    float shownAt;

    /// <summary>Changes that a widget reports now come from the view, not from the player.</summary>
    public bool IsRefreshing { get; private set; }

    /// <summary>Nobody has asked for it: what is pressed in its first moment was meant for the game.</summary>
    public bool ComesByItself { get; set; }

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

    /// <summary>Draws a variable whenever it has changed, and each time the screen comes up. Once, in <see cref="OnInitialize"/>.</summary>
    protected void Bind<T>(AbstractDefaultVar<T> variable, Action<T> draw) =>
        bindings.Add((variable, () => draw(variable.Value)));

    /// <summary>Hands a player's move on a widget to whoever fills the slot by then. Once, in <see cref="OnInitialize"/>.</summary>
    protected void Bind<T>(Signal<T> moves, Func<Action<T>?> slot) => moves.Add(value =>
    {
        if (!IsRefreshing)
            slot()?.Invoke(value);
    });

    protected void Bind(Button? button, Func<Action?> slot) => button.AddClickListener(() =>
    {
        if (!ComesByItself || Time.RealNow >= shownAt + FirstMoment)
            slot()?.Invoke();
    });

    protected void Refresh(bool force)
    {
        (IsRefreshing, forcedRefreshRunning) = (true, force);
        if (Guarded.Run(this, force, static (view, force) => view.Draw(force)))
            lastRefreshStamp = DirtyStamp.FetchStamp();
        IsRefreshing = forcedRefreshRunning = false;
    }

    /// <summary>Whether one of them has changed since this view drew itself last.</summary>
    protected bool VarIsDirty(params ReadOnlySpan<AbstractVar> candidates) =>
        forcedRefreshRunning || AbstractVar.AnyIsDirty(candidates, lastRefreshStamp);

    void Draw(bool force)
    {
        foreach (var (variable, draw) in bindings)
            if (VarIsDirty(variable))
                draw();
        OnRefresh(force);
    }

    void ComeUp(bool resume)
    {
        Object.Active = true;
        if (!resume)
            shownAt = Time.RealNow;
        Guarded.Run(this, resume, static (view, resume) => view.OnShow(resume));
        Refresh(force: true);
    }

    void GoAway(bool suspend)
    {
        Guarded.Run(this, suspend, static (view, suspend) => view.OnHide(suspend));
        Object.Active = false;
    }
}
