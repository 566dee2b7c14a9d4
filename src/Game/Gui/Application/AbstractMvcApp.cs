namespace App.GUI;

/// <summary>
/// Finds the screens of a scene and the parts of its HUD, brings them together, and has them drawn at the end of every frame.
/// </summary>
public abstract class AbstractMvcApp<AppType, VarsType, SharedGuiType, VarsManagerType> : Component, IMvcApp
    where AppType : class where VarsType : class where SharedGuiType : AbstractSharedGui
    where VarsManagerType : AbstractVarsManager<AppType, VarsType, SharedGuiType, VarsManagerType>
{
    /// <summary>Below these everything is found; an empty place is passed over.</summary>
    public Transform?[] componentRoots = [null];

    /// <summary>Only views and snippets, no logic behind them.</summary>
    public bool uncontrolledMode;

    protected VarsType vars = null!;
    protected VarsManagerType varsManager = null!;
    protected ViewsManager viewsManager = null!;
    readonly List<ISnippet> snippets = [];

    public virtual object GetVars() => vars;

    protected abstract VarsType CreateVars();

    protected virtual void OnInitalize() { }

    protected override void OnCreated()
    {
        varsManager = ServiceLocator.Get<VarsManagerType>(showError: true)!;
        viewsManager = ServiceLocator.Get<ViewsManager>(showError: true)!;
        var sharedGuiManager = ServiceLocator.Get<SharedGuiManager>(showError: true)!;
        var shared = ServiceLocator.Get<SharedGuiType>(showError: true)!;
        var (views, controllers) = (new List<IView>(), new List<IViewController>());
        foreach (var root in componentRoots)
        {
            root.OrNull()?.FindAllBelow(views, includeInactive: true);
            root.OrNull()?.FindAllBelow(controllers, includeInactive: true);
            root.OrNull()?.FindAllBelow(snippets, includeInactive: true);
        }
        vars = CreateVars();
        sharedGuiManager.Initialize(shared);
        if (!uncontrolledMode)
            InitializeLogic(controllers, shared);
        if (uncontrolledMode)
            viewsManager.SetUncontrolledMode();
        viewsManager.Initialize([.. views], vars);
        foreach (var snippet in snippets)
            snippet.Initialize(vars);
        viewsManager.ShowView(viewsManager.defaultViewType);
    }

    protected override void OnLateFrame()
    {
        if (!uncontrolledMode)
            varsManager.Refresh();
        viewsManager.LateUpdateCall();
        for (var i = 0; i < snippets.Count; i++)
            if (snippets[i].Exists())
                snippets[i].LateUpdateCall();
    }

    /// <summary>All controllers come before the first view.</summary>
    void InitializeLogic(List<IViewController> controllers, SharedGuiType shared)
    {
        Guarded.Run(this, false, static (app, _) => app.OnInitalize());
        varsManager.Initialize((this as AppType)!, vars);
        // Whoever sets the app up may find that it has to do without controllers.
        if (uncontrolledMode)
            return;
        foreach (var controller in controllers)
            controller.Initialize(this, viewsManager, vars, varsManager, shared);
    }
}
