namespace Engine.Scenes;

/// <summary>Everything that is alive: the roots of the scene tree and the look-ups over all of it.</summary>
public static class World
{
    const int MostRounds = 10;

    static readonly Dictionary<string, HashSet<SceneObject>> tagged = [];
    static readonly List<(EngineObject Target, double At)> doomed = [];

    public static IReadOnlyList<SceneObject> Roots => RootList;

    internal static List<SceneObject> RootList { get; } = [];

    /// <summary>Brings a dormant tree to life in the active scene and answers it.</summary>
    public static SceneObject Place(SceneObject root)
    {
        RootList.Add(root);
        Life.Begin(root);
        return root;
    }

    /// <summary>
    /// The first component of this class or interface on an active object; the component itself may be disabled.
    /// </summary>
    public static T? Find<T>() where T : class
    {
        Component? first = null;
        foreach (var kind in ComponentClass.All)
            if (kind.Live.Count > 0 && kind.Is<T>())
                foreach (var component in kind.Live)
                    if ((first is null || component.Serial < first.Serial) && component.Object.ActiveInHierarchy)
                        first = component;
        return first as T;
    }

    public static List<T> FindAll<T>() where T : class =>
        ComponentClass.All.Where(kind => kind.Is<T>()).SelectMany(kind => kind.Live)
            .Where(component => component.Object.ActiveInHierarchy)
            .OrderBy(component => component.Serial).Cast<T>().ToList();

    public static SceneObject? FindByTag(string tag)
    {
        SceneObject? first = null;
        if (tagged.TryGetValue(tag, out var candidates))
            foreach (var candidate in candidates)
                if ((first is null || candidate.Serial < first.Serial) && candidate.ActiveInHierarchy)
                    first = candidate;
        return first;
    }

    public static List<SceneObject> FindAllByTag(string tag)
    {
        var found = new List<SceneObject>();
        FindAllByTag(tag, found);
        return found;
    }

    /// <summary>Replaces what the list holds, so that whoever asks again and again can keep one.</summary>
    public static void FindAllByTag(string tag, List<SceneObject> into)
    {
        into.Clear();
        if (!tagged.TryGetValue(tag, out var candidates))
            return;
        foreach (var candidate in candidates)
            if (candidate.ActiveInHierarchy)
                into.Add(candidate);
        into.Sort(static (a, b) => a.Serial.CompareTo(b.Serial));
    }

    /// <summary>The first active object of that name, depth first.</summary>
    public static SceneObject? FindByName(string name) => ByName(RootList, name);

    /// <summary>Whoever has come since the last first frames has his at once.</summary>
    public static void RunFirstFrames() => Life.RunFirstFrames();

    /// <summary>Ends everything at once and winds all clocks back: a fresh start for a test.</summary>
    public static void Reset()
    {
        // The last words of some call others to life.
        for (var round = 0; round < MostRounds && RootList.Count > 0; round++)
            EndScene(RootList);
        ComponentClass.Reset();
        RootList.Clear();
        tagged.Clear();
        doomed.Clear();
        Life.Reset();
        RoutineWorld.Reset();
        DelayedCalls.Reset();
        SceneLoader.Reset();
        Loop.Reset();
    }

    /// <summary>Ends these roots at once, and answers them.</summary>
    internal static SceneObject[] EndScene(IEnumerable<SceneObject> roots)
    {
        SceneObject[] ending = [.. roots.OrderBy(root => root.EndsLast)];
        foreach (var root in ending)
            root.DestroyNow();
        return ending;
    }

    internal static void RememberTag(SceneObject item)
    {
        if (item.Tag == "")
            return;
        if (!tagged.TryGetValue(item.Tag, out var same))
            tagged[item.Tag] = same = [];
        same.Add(item);
    }

    internal static void ForgetTag(SceneObject item)
    {
        if (tagged.TryGetValue(item.Tag, out var same))
            same.Remove(item);
    }

    internal static void Doom(EngineObject target, float delay) => doomed.Add((target, delay > 0 ? Time.FrameTime + delay : 0));

    /// <summary>Carries out the destructions that are due, those asked for by the destroyed ones' last words included.</summary>
    internal static void DestroyDoomed()
    {
        for (var i = 0; i < doomed.Count; i++)
            if (doomed[i].At <= Time.FrameTime)
            {
                doomed[i].Target.DestroyNow();
                doomed[i] = default;
            }
        doomed.RemoveAll(static entry => entry.Target is null);
    }

    static SceneObject? ByName(List<SceneObject> siblings, string name)
    {
        foreach (var item in siblings)
        {
            if (!item.Active)
                continue;
            if (item.Name == name)
                return item;
            if (ByName(item.Children.items, name) is { } below)
                return below;
        }
        return null;
    }
}
