namespace App.GUI;

/// <summary>One shared part of the display, whatever it is made of.</summary>
public sealed class AnyGuiItem : AbstractGuiItem
{
    public Transform? uiTransform;

    bool snippetInitialized;
    object? snippet;

    /// <summary>A component of the element, looked for once.</summary>
    public T? GetSnippet<T>() where T : class
    {
        if (!snippetInitialized)
            (snippet, snippetInitialized) = (uiTransform.OrNull()?.Find<T>(), true);
        return snippet as T;
    }

    protected override SceneObject? GetGameObject() => uiTransform.OrNull()?.Object;
}
