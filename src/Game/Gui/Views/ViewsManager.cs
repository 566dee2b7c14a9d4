namespace App.GUI;

/// <summary>
/// Holds the screens of a scene, of which one is active. The world runs under gameplay screens and all but stands still under
/// the others. A switch that a screen asks for while it is being shown or refreshed waits until that step is over.
/// </summary>
public sealed class ViewsManager : Component
{
    /// <summary>Never 0: physics and timers must go on.</summary>
    const float PausedScale = 0.0001f;

    /// <summary>The screen that the scene begins with.</summary>
    public PanelType defaultViewType = PanelType.Game;

    bool uncontrolledMode;
    SharedGuiManager sharedGuiManager = null!;
    IView[] views = [];
    PanelType activeViewType = PanelType.Unknown;
    IView? activeView, lastGameplayView;
    IViewController? activeController;
    ViewsManagerAction postponedAction;
    PanelType postponedViewType;
    bool actionsPostponed;
    readonly Stack<PanelType> stackedViewTypes = new();

    /// <summary>Screens that come up in the middle of play are ready by then.</summary>
    protected override void OnFirstFrame()
    {
        foreach (var view in views)
            if (view.IsGameplayView() && view != activeView)
                DressRehearsal.Hold(view.GetTransform().Object);
    }

    public void Initialize(IView[] views, object vars)
    {
        sharedGuiManager = ServiceLocator.Get<SharedGuiManager>(showError: true)!;
        this.views = views;
        foreach (var view in views)
            view.Initialize(vars);
    }

    /// <summary>Only views from now on, no controllers. There is no way back.</summary>
    public void SetUncontrolledMode() => uncontrolledMode = true;

    public IView? GetActiveView() => activeView;

    public IView[] GetViews() => views;

    public IView? GetView(PanelType type)
    {
        foreach (var view in views)
            if (view.GetViewType() == type)
                return view;
        return null;
    }

    public bool CompareActiveViewType(PanelType type) => type == activeViewType;

    /// <summary>Shows a screen in place of the active one and forgets those beneath it.</summary>
    /// <param name="isIgnorePostponed">At once, whatever goes on: a screen that waits for its turn comes without its context.</param>
    public bool ShowView(PanelType type, object? context = null, bool isIgnorePostponed = false)
    {
        stackedViewTypes.Clear();
        if (type == activeViewType)
            return false;
        if (actionsPostponed && !isIgnorePostponed)
            return Postpone(ViewsManagerAction.Show, type);
        ShowViewInternal(GetView(type), context, onlyResume: false);
        return true;
    }

    /// <summary>Shows a screen on top of the active one, which comes back with <see cref="BackNestedView"/>.</summary>
    public bool ShowNestedView(PanelType type, object? context = null)
    {
        if (type == activeViewType)
            return false;
        if (actionsPostponed)
            return Postpone(ViewsManagerAction.ShowNested, type);
        if (activeView.Exists())
            SuspendActiveView();
        ShowViewInternal(GetView(type), context, onlyResume: false);
        return true;
    }

    public bool BackNestedView()
    {
        if (stackedViewTypes.Count == 0)
            return false;
        if (actionsPostponed)
            return Postpone(ViewsManagerAction.BackNested);
        ShowViewInternal(GetView(stackedViewTypes.Pop()), context: null, onlyResume: true);
        return true;
    }

    public bool ShowLastGameplayView()
    {
        if (!lastGameplayView.Exists() || lastGameplayView.GetViewType() == activeViewType)
            return false;
        if (actionsPostponed)
            return Postpone(ViewsManagerAction.ShowLastGameplay);
        return ShowView(lastGameplayView.GetViewType(), lastGameplayView.GetController().OrNull()?.GetContext());
    }

    public void LateUpdateCall()
    {
        if (!activeView.Exists())
            return;
        actionsPostponed = true;
        if (!uncontrolledMode)
            activeController.OrNull()?.LateUpdateCall();
        actionsPostponed = false;
        if (!CommitPostponedAction())
            activeView.OrNull()?.LateUpdateCall();
    }

    /// <summary>Answers whether something was waiting and could be done.</summary>
    public bool CommitPostponedAction()
    {
        var action = postponedAction;
        postponedAction = ViewsManagerAction.None;
        return action switch
        {
            ViewsManagerAction.Show => ShowView(postponedViewType),
            ViewsManagerAction.ShowLastGameplay => ShowLastGameplayView(),
            ViewsManagerAction.ShowNested => ShowNestedView(postponedViewType),
            ViewsManagerAction.BackNested => BackNestedView(),
            _ => false,
        };
    }

    bool Postpone(ViewsManagerAction action, PanelType type = PanelType.Unknown)
    {
        (postponedAction, postponedViewType) = (action, type);
        return true;
    }

    void ShowViewInternal(IView? view, object? context, bool onlyResume)
    {
        if (view.Exists() && view == activeView)
            return;
        if (view.Exists() && view.IsGameplayView())
            lastGameplayView = view;
        if (activeView.Exists())
            HideActiveView();

        activeView = view;
        activeViewType = view.OrNull()?.GetViewType() ?? PanelType.Unknown;
        if (view.Exists())
            Enter(view, context, onlyResume);
        sharedGuiManager.DispatchDeactivation();
        Time.Scale = activeViewType == PanelType.Unknown || view!.IsGameplayView() ? 1 : PausedScale;
        CommitPostponedAction();
    }

    void Enter(IView view, object? context, bool onlyResume)
    {
        activeController = view.GetController();
        actionsPostponed = true;
        if (!uncontrolledMode && activeController.Exists())
            if (onlyResume)
                activeController.Resume();
            else
                activeController.Show(context);
        if (onlyResume)
            view.Resume();
        else
            view.Show();
        actionsPostponed = false;
    }

    void HideActiveView()
    {
        if (!uncontrolledMode)
            activeController.OrNull()?.Hide();
        activeController = null;
        KeepSharedItemsWhile(static view => view.Hide());
    }

    void SuspendActiveView()
    {
        stackedViewTypes.Push(activeView!.GetViewType());
        if (!uncontrolledMode)
            activeController.OrNull()?.Suspend();
        KeepSharedItemsWhile(static view => view.Suspend());
        (activeView, activeController, activeViewType) = (null, null, PanelType.Unknown);
    }

    /// <summary>What the next screen shows as well must not blink, so its items go only when that one is there.</summary>
    void KeepSharedItemsWhile(Action<IView> leave)
    {
        sharedGuiManager.DeactivationSuspended = true;
        leave(activeView!);
        sharedGuiManager.DeativateDirtyItems();
        sharedGuiManager.DeactivationSuspended = false;
    }
}
