namespace Engine.Ui;

/// <summary>
/// Calls its listeners in the order in which they were added. They may add and remove listeners meanwhile; one that fails is
/// logged and stops nobody.
/// </summary>
public sealed class Signal
{
    Action[] listeners = [];

    public void Add(Action listener) => listeners = [.. listeners, listener];

    public void Remove(Action listener) => listeners = Signal<int>.Without(listeners, listener);

    public void Clear() => listeners = [];

    public void Raise()
    {
        foreach (var listener in listeners)
            try
            {
                listener();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, listener.Target);
            }
    }
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T>
{
    Action<T>[] listeners = [];

    public void Add(Action<T> listener) => listeners = [.. listeners, listener];

    public void Remove(Action<T> listener) => listeners = Without(listeners, listener);

    public void Clear() => listeners = [];

    public void Raise(T value)
    {
        foreach (var listener in listeners)
            try
            {
                listener(value);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, listener.Target);
            }
    }

    internal static TListener[] Without<TListener>(TListener[] from, TListener listener)
    {
        var at = Array.IndexOf(from, listener);
        return at < 0 ? from : [.. from[..at], .. from[(at + 1)..]];
    }
}
