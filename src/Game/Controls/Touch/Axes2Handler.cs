namespace App.GUI.InputHandling;

/// <summary>All sticks and pads of one name, as one: the first that is touched counts.</summary>
public sealed class Axes2Handler : IAxes2
{
    readonly List<IAxes2> axes2group = [];

    public void AddAxes(IAxes2 axes)
    {
        if (!axes2group.Contains(axes))
            axes2group.Add(axes);
    }

    public void RemoveAxes(IAxes2 axes) => axes2group.Remove(axes);

    public Vector2 GetAxes()
    {
        foreach (var axes in axes2group)
            if (axes.Touched())
                return axes.GetAxes();
        return Vector2.Zero;
    }

    public bool Touched()
    {
        foreach (var axes in axes2group)
            if (axes.Touched())
                return true;
        return false;
    }
}
