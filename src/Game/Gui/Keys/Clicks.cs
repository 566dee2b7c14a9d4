namespace App.GUI;

/// <summary>Clicks something as a finger would.</summary>
static class Clicks
{
    static readonly PointerEvent nobody = new();

    public static void Click(SceneObject target)
    {
        // Whoever is clicked may hide or destroy the rest.
        for (var i = 0; i < target.Components.Count; i++)
            if (target.Components[i] is IPointerClick handler && target.Components[i].IsActiveAndEnabled)
                handler.OnPointerClick(nobody);
    }
}
