namespace App.GUI;

/// <summary>The base of every screen's view.</summary>
public abstract class BaseView : AbstractView<GlobalVars, SharedGui>;
