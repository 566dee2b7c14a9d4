namespace App.Ads;

/// <summary>What a network answered. Its listener writes the next answer into the same record.</summary>
public class ResultBase<T>(T resultType, Type listenerType, string? message = null) where T : struct, Enum
{
    public T ResultType { get; private set; } = resultType;

    /// <summary>The class of the listener that speaks for the network.</summary>
    public Type ListenerType { get; private set; } = listenerType;

    public string? Message { get; private set; } = message;

    public void Initialize(T resultType, Type listenerType, string? message = null) =>
        (ResultType, ListenerType, Message) = (resultType, listenerType, message);
}
