namespace Engine.Scenes;

/// <summary>A scene on its way. Progress climbs to 0.9 and waits there until the scene may take over.</summary>
public sealed class SceneLoading
{
    const float BuiltProgress = 0.9f;
    const float MostProgressAFrame = 0.3f;

    readonly IReadOnlyList<Func<SceneObject>> steps;
    readonly List<SceneObject> roots = [];
    volatile int built;
    Task? work;
    bool inBackground;
    SceneryChange? scenery;

    internal SceneLoading(SceneInfo scene, IReadOnlyList<Func<SceneObject>> steps, bool joins)
    {
        Scene = scene;
        Joins = joins;
        this.steps = steps;
    }

    public SceneInfo Scene { get; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; private set; }

    public float Progress { get; private set; }

    /// <summary>The scene is added to what is there instead of replacing it.</summary>
    internal bool Joins { get; }

    /// <summary>Its beginning is spread over several frames.</summary>
    internal bool ComesSlowly => inBackground && !Joins;

    /// <summary>What stood in the scene before this one; null until it begins to end.</summary>
    internal SceneEnding? Former { get; set; }

    /// <summary>What was destroyed before this scene took over.</summary>
    internal Departed? Departed { get; set; }

    /// <summary>Under way once the scene has taken over, if it comes slowly.</summary>
    internal Awakening? Awakening { get; set; }

    internal bool IsBuilt => work is { IsCompleted: true } && Progress >= BuiltProgress;

    internal IReadOnlyList<SceneObject> Roots => roots;

    internal void BuildInBackground()
    {
        inBackground = true;
        work = Task.Run(Build);
    }

    internal void BuildNow()
    {
        Build();
        work = Task.CompletedTask;
        Progress = BuiltProgress;
    }

    /// <summary>Once a frame. A scene that is built in no time still shows the player a few steps.</summary>
    internal void Climb()
    {
        if (Time.IsScripted)
            work?.Wait();
        Progress = MathF.Min(Progress + MostProgressAFrame, BuiltProgress * (steps.Count == 0 ? 1 : (float)built / steps.Count));
    }

    /// <summary>
    /// A scene that was built in the background comes in without a jolt, too. Answers whether its scenery is there.
    /// </summary>
    internal bool ChangeScenery() => Joins || !inBackground || (scenery ??= new(roots)).Advance();

    /// <summary>Answers whether all that stands among the scenery is awake.</summary>
    internal bool FinishScenery(double milliseconds) => scenery?.Finish(milliseconds) ?? true;

    internal bool HasBrought(SceneObject root) => scenery?.HasBrought(root) ?? false;

    internal void Finish()
    {
        IsDone = true;
        Progress = 1;
    }

    void Build()
    {
        foreach (var step in steps)
        {
            Try(() => roots.Add(Known(step())), step.Method.Name);
            built++;
        }
        Try(() => NavigationSurface.Prepare(Scene.Name, roots), nameof(NavigationSurface));
    }

    /// <summary>The engine gets to know new component classes here, in the background, and not when they wake.</summary>
    static SceneObject Known(SceneObject root)
    {
        foreach (var component in root.Components)
            _ = component.Class;
        foreach (var child in root.Children)
            Known(child);
        return root;
    }

    void Try(Action work, string name)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Scene '{Scene.Name}', {name}");
        }
    }
}
