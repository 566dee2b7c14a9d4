/*
 * Gives a scene's manager its app and variables and runs its hooks. Initialize has to come before
 * Refresh, since both fields are null until then; OnInitialize can already use them.
 */
namespace App.GUI;

/// <summary>Fills the variables of a scene's screens from the game, once a frame.</summary>
public abstract class AbstractVarsManager<AppType, VarsType, SharedGuiType, VarsManagerType> : Component
    where AppType : class where VarsType : class
{
    protected VarsType vars = null!;
    protected AppType app = null!;

    public void Initialize(AppType app, VarsType vars)
    {
        (this.app, this.vars) = (app, vars);
        Guarded.Run(this, false, static (manager, _) => manager.OnInitialize());
    }

    public void Refresh() => Guarded.Run(this, false, static (manager, _) => manager.OnRefresh());

    protected virtual void OnInitialize() { }

    protected virtual void OnRefresh() { }
}
