namespace App.GUI;

/// <summary>A question to the player: closes it by itself when whoever asked wants that, and tells him the answer.</summary>
public abstract class DialogBaseController<TView, TContext> : BaseController<TView, TContext>
    where TView : class where TContext : DialogContextBase
{
    protected virtual void CheckIsClose()
    {
        if (context is not { IsCloseOnAnyButtonClick: true } || ServiceLocator.Get<ViewsManager>(showError: true).OrNull() is not { } views)
            return;
        if (context.ShowViewTypeAfterClosing is { } next)
            views.ShowView(next, context.ShowViewAfterClosingContext);
        else
            views.ShowLastGameplayView();
    }

    protected abstract void RiseOnViewResult();
}
