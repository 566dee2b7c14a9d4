/*
 * Keeps subscribers in calling order for Messages. Places are cut out only while no message is
 * under way; a Remove during a send empties the place instead, and the outermost Tell clears up at
 * its end.
 */
namespace App.Core;

/// <summary>The subscribers of one message id. Whoever is destroyed is forgotten.</summary>
sealed class Audience
{
    readonly List<(object Owner, Action<object?, object?>? Callback)> subscribers = new(4);
    /// <summary>
    /// Depth of nested Tell calls, 2 when a callback sends the same message again; places must not
    /// shift until it is 0.
    /// </summary>
    int running;
    bool hasLeavers;

    public void Add(object owner, Action<object?, object?> callback)
    {
        // Drops destroyed owners before the list would grow, since a message that is never sent
        // gives Tell no chance to.
        if (running == 0 && subscribers.Count == subscribers.Capacity)
            RemoveLeavers();
        var index = subscribers.FindIndex(one => ReferenceEquals(one.Owner, owner));
        // An owner with a live callback keeps it and the new one is ignored; an emptied place is
        // filled again.
        if (index < 0)
            subscribers.Add((owner, callback));
        else if (subscribers[index].Callback is null)
            subscribers[index] = (owner, callback);
    }

    public void Remove(object owner, Action<object?, object?> callback)
    {
        var index = subscribers.FindIndex(one => ReferenceEquals(one.Owner, owner) && one.Callback == callback);
        if (index < 0)
            return;
        if (running == 0)
        {
            subscribers.RemoveAt(index);
            return;
        }
        // While a message is under way the place is only emptied, so that nobody behind it is skipped.
        subscribers[index] = (owner, null);
        hasLeavers = true;
    }

    public void Tell(object? sender, object? param)
    {
        running++;
        try
        {
            for (var i = 0; i < subscribers.Count; i++)
                if (IsGone(subscribers[i].Owner))
                    hasLeavers = true;
                else
                    subscribers[i].Callback?.Invoke(sender, param);
        }
        finally
        {
            // Runs even when a callback throws; otherwise running would stay above 0 and block
            // every later clean-up.
            if (--running == 0 && hasLeavers)
                RemoveLeavers();
        }
    }

    static bool IsGone(object owner) => owner is IEngineObject thing && !thing.Exists();

    void RemoveLeavers()
    {
        subscribers.RemoveAll(static one => one.Callback is null || IsGone(one.Owner));
        hasLeavers = false;
    }
}
