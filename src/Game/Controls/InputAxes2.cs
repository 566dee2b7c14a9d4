namespace App.Core;

/// <summary>An on-screen stick or pad, with keys or the mouse behind it.</summary>
/// <param name="mergeAxesFreely">Keys count whenever no finger is on it; else only where the game is played without such controls.</param>
public sealed class InputAxes2(string axesName, IAxes2 pcAxesHandler, bool mergeAxesFreely)
{
    IAxes2 axesHandler = new Axes2Handler();

    public Vector2 GetAxes()
    {
        if (InputUtils.HasCursorControl)
            return pcAxesHandler.GetAxes();
        var axes = axesHandler.GetAxes();
        return mergeAxesFreely && axes == Vector2.Zero ? pcAxesHandler.GetAxes() : axes;
    }

    public bool Touched()
    {
        if (InputUtils.HasCursorControl)
            return pcAxesHandler.Touched();
        return axesHandler.Touched() || mergeAxesFreely && pcAxesHandler.Touched();
    }

    public void Initialize(InputContainer container) => axesHandler = container.GetAxes2Handler(axesName);
}
