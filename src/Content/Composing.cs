namespace Content;

/// <summary>For everything that is put together piece by piece, in the world and on the screen.</summary>
static class Composing
{
    public static SceneObject With(this SceneObject piece, Component component)
    {
        piece.Components.Add(component);
        return piece;
    }

    public static SceneObject With(this SceneObject piece, SceneObject part)
    {
        piece.Children.Add(part);
        return piece;
    }

    public static void AddAll(this SceneObject piece, params ReadOnlySpan<Component> components)
    {
        foreach (var component in components)
            piece.Components.Add(component);
    }
}
