namespace App.GUI;

/// <summary>The base of a screen's controller that is shown with a context of one type.</summary>
public abstract class BaseController<ViewType, ContextType>
    : AbstractController<MvcApp, ViewType, GlobalVars, VarsManager, SharedGui, ContextType>
    where ViewType : class where ContextType : class;

/// <summary>The base of a screen's controller that needs no context.</summary>
public abstract class BaseController<ViewType> : BaseController<ViewType, object> where ViewType : class;
