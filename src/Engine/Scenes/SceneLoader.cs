namespace Engine.Scenes;

/// <summary>
/// Changes scenes. The old scene's objects are destroyed, then the new one is active, its components are created,
/// "active scene changed" and "scene loaded" are told, and the first frames follow.
/// </summary>
public static class SceneLoader
{
    /// <summary>For the end of the old scene and the beginnings of the new one, in each frame behind the cover.</summary>
    internal const double SettlingMilliseconds = 12;

    static readonly List<(SceneInfo Info, Func<IReadOnlyList<Func<SceneObject>>> Steps)> known = [];
    static readonly List<SceneLoading> underWay = [];

    /// <summary>Has taken over, while parts of it still wait to wake.</summary>
    static SceneLoading? settling;

    static (string Name, IReadOnlyList<Func<SceneObject>> Steps)? prepared;

    public static event Action<SceneInfo>? ActiveSceneChanged;

    public static event Action<SceneInfo>? SceneLoaded;

    public static SceneInfo ActiveScene { get; private set; } = new("", -1);

    /// <summary>All scenes of the build.</summary>
    public static IEnumerable<SceneInfo> Scenes => known.Select(scene => scene.Info);

    public static void Register(string name, int index, Func<IReadOnlyList<Func<SceneObject>>> steps)
    {
        known.RemoveAll(scene => scene.Info.Name == name);
        known.Add((new SceneInfo(name, index), steps));
    }

    public static bool Knows(string name) => known.Exists(scene => scene.Info.Name == name);

    /// <summary>Builds at once and takes over at the start of the next frame; outside of a frame, inside this call.</summary>
    public static SceneLoading? Load(string name, bool joins = false) => Begin(Find(name), name, joins, inBackground: false);

    public static SceneLoading? Load(int index, bool joins = false) => Begin(Find(index), index, joins, inBackground: false);

    public static SceneLoading? LoadAsync(string name, bool joins = false) => Begin(Find(name), name, joins, inBackground: true);

    public static SceneLoading? LoadAsync(int index, bool joins = false) => Begin(Find(index), index, joins, inBackground: true);

    /// <summary>Begins to build a scene that will probably be wanted next, all its steps beside each other.</summary>
    public static void Prepare(string name)
    {
        if (Find(name) is >= 0 and var place)
            prepared = (name, known[place].Steps()
                .Select(step => Task.Run(step))
                .Select<Task<SceneObject>, Func<SceneObject>>(work => () => work.GetAwaiter().GetResult())
                .ToArray());
    }

    /// <summary>The object and all below it survive changes of scene.</summary>
    public static void KeepAcrossScenes(this SceneObject target)
    {
        target.SetParent(null);
        target.IsKept = true;
    }

    /// <summary>Answers whether a scene has taken over.</summary>
    /// <param name="comesSlowly">It was built in the background, and so it shall come to life: without a long frame.</param>
    internal static bool Update(out bool comesSlowly)
    {
        var hasChanged = comesSlowly = false;
        for (var i = 0; i < underWay.Count; i++)
        {
            underWay[i].Climb();
            if (underWay[i] is { IsBuilt: true, AllowActivation: true } ready && ready.ChangeScenery())
            {
                comesSlowly |= ready.ComesSlowly;
                if (ready.ComesSlowly && ready.Former is not { IsOver: true })
                {
                    // Saying goodbye to the old scene has frames of its own.
                    EndFormer(ready, SettlingMilliseconds);
                    continue;
                }
                underWay.RemoveAt(i--);
                TakeOver(ready);
                hasChanged = true;
            }
        }
        return hasChanged;
    }

    /// <summary>
    /// Wakes the new scene, and then what stands among its scenery; it is complete then. Answers whether all of it is awake.
    /// </summary>
    internal static bool Settle(double milliseconds)
    {
        if (settling is not { } loading)
            return true;
        if (!loading.Awakening!.Advance(milliseconds) || !loading.FinishScenery(milliseconds))
            return false;
        settling = null;
        Conclude(loading);
        return true;
    }

    internal static void Reset()
    {
        underWay.Clear();
        settling = null;
        prepared = null;
        ActiveScene = new("", -1);
        ActiveSceneChanged = null;
        SceneLoaded = null;
    }

    static int Find(string name) => known.FindIndex(scene => scene.Info.Name == name);

    static int Find(int index) => known.FindIndex(scene => scene.Info.Index == index && index >= 0);

    static SceneLoading? Begin(int place, object asked, bool joins, bool inBackground)
    {
        if (place < 0)
        {
            Log.Error($"Scene '{asked}' is not part of the build; the present one stays.");
            return null;
        }
        PhysicsWorld.ExpectCrowd();
        var scene = known[place];
        var steps = prepared?.Name == scene.Info.Name ? prepared.Value.Steps : scene.Steps();
        prepared = null;
        var loading = new SceneLoading(scene.Info, steps, joins);
        underWay.Add(loading);
        if (inBackground)
            loading.BuildInBackground();
        else
            loading.BuildNow();
        if (!inBackground && !Loop.InFrame)
            Update(out _);
        return loading;
    }

    static void TakeOver(SceneLoading loading)
    {
        Settle(double.PositiveInfinity);
        EndFormer(loading, double.PositiveInfinity);
        if (!loading.Joins)
            loading.Departed = Departed.Part();
        var previous = ActiveScene;
        ActiveScene = loading.Joins ? previous : loading.Scene;
        foreach (var root in loading.Roots.Where(root => !loading.HasBrought(root)))
        {
            World.RootList.Add(root);
            Life.Enter(root);
        }
        if (!loading.Joins)
            Time.SceneLoaded();
        if (loading.ComesSlowly)
        {
            loading.Awakening = new(loading.Roots);
            settling = loading;
            return;
        }
        Life.WakeTrees(loading.Roots);
        Conclude(loading);
    }

    static void Conclude(SceneLoading loading)
    {
        loading.Finish();
        if (!loading.Joins)
            Tell(ActiveSceneChanged, ActiveScene);
        Tell(SceneLoaded, loading.Scene);
        loading.Departed?.FallApart();
    }

    static void EndFormer(SceneLoading loading, double milliseconds)
    {
        loading.Former ??= new(loading.Joins ? [] : World.Roots.Where(root => !root.IsKept && !loading.HasBrought(root)));
        loading.Former.Advance(milliseconds);
    }

    static void Tell(Action<SceneInfo>? listeners, SceneInfo scene)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(scene);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Scene '{scene.Name}', {listener.Method.Name}");
            }
    }
}
