using System.Reflection;

namespace Engine.Scenes;

/// <summary>
/// What the engine knows of one component class, and its instances: all live ones for look-ups, and the awake ones in a
/// packed list from which the frame callbacks are called.
/// </summary>
internal sealed class ComponentClass
{
    static readonly Dictionary<Type, ComponentClass> known = [];
    static volatile ComponentClass[] all = [];
    static ComponentClass[] ticking = [];

    public readonly Callbacks Callbacks;
    public readonly int Order;
    public readonly bool IsScenery;
    public readonly HashSet<Component> Live = [];

    readonly Type type;
    Component?[] awake = new Component?[8];
    int count;
    int gaps;
    bool dispatching, takesTurns;

    ComponentClass(Type type)
    {
        this.type = type;
        Order = type.GetCustomAttribute<CreationOrderAttribute>(inherit: true)?.Order ?? 0;
        IsScenery = type.IsDefined(typeof(SceneryAttribute), inherit: true);
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic))
            if (method.IsVirtual && method.DeclaringType != typeof(Component) && method.Name.StartsWith("On")
                && method.GetBaseDefinition().DeclaringType == typeof(Component)
                && Enum.TryParse(method.Name.AsSpan(2), out Callbacks callback))
                Callbacks |= callback;
    }

    /// <summary>Scenes in the making add to them on other threads, so each addition is a new list.</summary>
    public static ComponentClass[] All => all;

    public static ComponentClass Of(Type type)
    {
        lock (known)
        {
            if (known.TryGetValue(type, out var found))
                return found;
            found = known[type] = new ComponentClass(type);
            all = [.. all, found];
            return found;
        }
    }

    /// <summary>Ends all instances. Classes take their turns anew.</summary>
    public static void Reset()
    {
        foreach (var kind in all)
            kind.Clear();
        ticking = [];
    }

    public bool Is<T>() => typeof(T).IsAssignableFrom(type);

    /// <summary>Calls one frame callback on every awake component, class by class, lower creation order first.</summary>
    public static void Call(Callbacks callback)
    {
        // Classes that turn up during the round make a new list.
        foreach (var kind in ticking)
            if ((kind.Callbacks & callback) != 0 && kind.count > 0)
                kind.Dispatch(callback);
    }

    /// <summary>
    /// One of its components enters the world. Classes take their turns in the order in which they first came there, whatever was
    /// built or played before.
    /// </summary>
    public void Enter(Component component)
    {
        // What they share is there then, and not only with the first fall or flight.
        if (Live.Count == 0)
            FirstUse.Prepare(type);
        Live.Add(component);
        if ((Callbacks & Callbacks.EveryFrame) == 0)
            return;
        // Whoever wakes later, in a busy street, finds his place, also when he fell asleep in the same frame and left a gap.
        if (awake.Length < Live.Count * 2)
            Array.Resize(ref awake, awake.Length * 2);
        if (takesTurns)
            return;
        takesTurns = true;
        ticking = [.. ticking.Append(this).OrderBy(one => one.Order)];
    }

    public void Wake(Component component)
    {
        if ((Callbacks & Callbacks.EveryFrame) == 0 || component.AwakeIndex >= 0)
            return;
        if (count == awake.Length)
            Array.Resize(ref awake, count * 2);
        component.AwakeIndex = count;
        awake[count++] = component;
    }

    public void Sleep(Component component)
    {
        if (component.AwakeIndex < 0)
            return;
        awake[component.AwakeIndex] = null;
        component.AwakeIndex = -1;
        gaps++;
    }

    void Clear()
    {
        Live.Clear();
        Array.Clear(awake);
        count = gaps = 0;
        dispatching = takesTurns = false;
    }

    void Dispatch(Callbacks callback)
    {
        if (gaps > 0 && !dispatching)
            CloseGaps();
        dispatching = true;
        // Who wakes during the round joins in the next one.
        var end = count;
        for (var next = 0; next < end;)
        {
            try
            {
                CallFrom(ref next, end, callback);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, awake[next]);
                next++;
            }
        }
        dispatching = false;
    }

    void CallFrom(ref int next, int end, Callbacks callback)
    {
        switch (callback)
        {
            case Callbacks.PhysicsStep:
                for (; next < end; next++)
                    awake[next]?.CallPhysicsStep();
                break;
            case Callbacks.Frame:
                for (; next < end; next++)
                    awake[next]?.CallFrame();
                break;
            case Callbacks.LateFrame:
                for (; next < end; next++)
                    awake[next]?.CallLateFrame();
                break;
            default:
                for (; next < end; next++)
                    awake[next]?.CallEndOfFrame();
                break;
        }
    }

    void CloseGaps()
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
            if (awake[i] is { } component)
            {
                component.AwakeIndex = kept;
                awake[kept++] = component;
            }
        Array.Clear(awake, kept, count - kept);
        count = kept;
        gaps = 0;
    }
}
