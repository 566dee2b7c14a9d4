namespace App.Core;

/// <summary>
/// Lets parts of the game talk without knowing each other: whoever subscribed to an id is called at once, in the order
/// of subscription. An owner holds one subscription an id, until he ends it or is destroyed.
/// </summary>
public sealed class Messages
{
    readonly Dictionary<string, Audience> audiences = [];

    public void Subscribe(string messageID, object owner, Action<object?, object?> onMessageReceived)
    {
        if (!audiences.TryGetValue(messageID, out var audience))
            audiences[messageID] = audience = new Audience();
        audience.Add(owner, onMessageReceived);
    }

    /// <summary>
    /// Everyone subscribed is called once, those who join meanwhile included. An exception of one ends the sending.
    /// </summary>
    public void Send(string messageID, object? sender, object? param)
    {
        if (audiences.TryGetValue(messageID, out var audience))
            audience.Tell(sender, param);
    }

    public void Unsubscribe(string messageID, object subscriber, Action<object?, object?> onMessageReceived)
    {
        if (audiences.TryGetValue(messageID, out var audience))
            audience.Remove(subscriber, onMessageReceived);
    }
}
