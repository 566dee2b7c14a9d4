namespace App.GUI;

public sealed class VarsManager : AbstractVarsManager<MvcApp, GlobalVars, SharedGui, VarsManager>
{
    protected override void OnRefresh() { } // open
}
