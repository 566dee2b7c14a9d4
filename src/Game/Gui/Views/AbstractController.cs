/*
 * Gives a screen's controller its typed references and runs its hooks under guard. Initialize must
 * come first: it ends in OnInitialize, where a subclass registers its answers with Hear. Show and
 * Resume subscribe these answers, then run OnShow and a forced OnRefresh; Hide and Suspend
 * unsubscribe them and run OnHide. In between, LateUpdateCall refreshes without force.
 */
namespace App.GUI;

/// <summary>Owns the logic of a screen: reads the game and writes the variables that the view draws.</summary>
public abstract class AbstractController<AppType, ViewType, VarsType, VarsManagerType, SharedGuiType, ContextType>
    : Component, IViewController
    where AppType : class where ViewType : class where VarsType : class where VarsManagerType : class
    where SharedGuiType : AbstractSharedGui where ContextType : class
{
    /// <summary>
    /// Null when Show was given nothing or an object of another type; Resume leaves it as it was.
    /// </summary>
    protected ContextType? context;
    protected AppType app = null!;
    protected ViewsManager viewsManager = null!;
    protected ViewType view = null!;
    protected VarsType vars = null!;
    protected VarsManagerType varsManager = null!;
    protected SharedGuiType shared = null!;

    /// <summary>
    /// Keeps the delegates themselves, so that GoDown unsubscribes the very ones that ComeUp
    /// subscribed.
    /// </summary>
    readonly List<(string Message, Action<object?, object?> Answer)> answers = [];

    public virtual void Initialize(
        IMvcApp app, ViewsManager viewsManager, object vars, object varsManager, AbstractSharedGui shared)
    {
        // These casts stand outside the guard: a wrong type throws to the caller, and OnInitialize
        // does not run.
        this.app = (AppType)app;
        this.viewsManager = viewsManager;
        this.vars = (VarsType)vars;
        this.varsManager = (VarsManagerType)varsManager;
        this.shared = (SharedGuiType)shared;
        view = (Find<IView>() as ViewType)!;
        Guarded.Run(this, false, static (controller, _) => controller.OnInitialize());
    }

    public virtual void Show(object? context)
    {
        this.context = context as ContextType;
        ComeUp(resume: false);
    }

    public virtual void Hide() => GoDown(suspend: false);

    public virtual void Suspend() => GoDown(suspend: true);

    public virtual void Resume() => ComeUp(resume: true);

    public virtual void LateUpdateCall() => Refresh(force: false);

    /// <summary>
    /// ViewsManager hands this to Show again when it returns to the last gameplay screen.
    /// </summary>
    public virtual object? GetContext() => context;

    protected virtual void OnInitialize() { }

    protected virtual void OnShow(bool resume) { }

    protected virtual void OnHide(bool suspend) { }

    protected virtual void OnRefresh(bool force) { }

    /// <summary>Answers a message while the screen is shown. Said once, in <see cref="OnInitialize"/>.</summary>
    protected void Hear(string message, Action answer) => answers.Add((message, (_, _) => answer()));

    /// <param name="answer">Is told what comes with the message.</param>
    protected void Hear(string message, Action<object?> answer) => answers.Add((message, (_, data) => answer(data)));

    protected void Refresh(bool force) =>
        Guarded.Run(this, force, static (controller, force) => controller.OnRefresh(force));

    void ComeUp(bool resume)
    {
        // Comes before OnShow, so a message sent from there already finds its answers.
        foreach (var (message, answer) in answers)
            ServiceLocator.SubscribeMessage(message, this, answer);
        Guarded.Run(this, resume, static (controller, resume) => controller.OnShow(resume));
        // Runs even if OnShow threw, since the guard swallows the exception.
        Refresh(force: true);
    }

    void GoDown(bool suspend)
    {
        // From here on a hidden or suspended screen answers nothing, not even what its own OnHide
        // sends.
        foreach (var (message, answer) in answers)
            ServiceLocator.UnsubscribeMessage(message, this, answer);
        Guarded.Run(this, suspend, static (controller, suspend) => controller.OnHide(suspend));
    }
}
