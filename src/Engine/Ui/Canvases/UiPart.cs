namespace Engine.Ui;

/// <summary>A component that a canvas watches: after a change to it the canvas is laid out and drawn anew.</summary>
public abstract class UiPart : Component
{
    internal int Version { get; private set; }

    /// <summary>The rectangle on the same object.</summary>
    public UiRect Rect => field.Exists() ? field : field = Find<UiRect>().OrNull()
        ?? throw new InvalidOperationException($"'{Object.Name}' needs a {nameof(UiRect)} for its {GetType().Name}.");

    /// <summary>To be called when something that shows has changed.</summary>
    protected void Redraw() => Version++;

    protected bool Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Version++;
        return true;
    }
}
