namespace App.GUI;

/// <summary>The base of an animated panel's controller that is opened with a context of one type.</summary>
public abstract class BaseAnimatedController<ViewType, ContextType>
    : AbstractController<MvcApp, ViewType, GlobalVars, VarsManager, SharedGui, ContextType>
    where ViewType : class where ContextType : class;

/// <summary>The base of an animated panel's controller that needs no context.</summary>
public abstract class BaseAnimatedController<ViewType> : BaseController<ViewType> where ViewType : class;
