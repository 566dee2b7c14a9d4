namespace Engine.Scenes;

/// <summary>A scene on its way. Progress climbs to 0.9 and waits there until the scene may take over.</summary>
public sealed class SceneLoading
{
    const float BuiltProgress = 0.9f;

    readonly IReadOnlyList<Func<SceneObject>> steps;
    readonly List<SceneObject> roots = [];
    volatile int built;
    Task? work;

    internal SceneLoading(SceneInfo scene, IReadOnlyList<Func<SceneObject>> steps, bool joins)
    {
        Scene = scene;
        Joins = joins;
        this.steps = steps;
    }

    public SceneInfo Scene { get; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : steps.Count == 0 ? BuiltProgress : BuiltProgress * built / steps.Count;

    /// <summary>The scene is added to what is there instead of replacing it.</summary>
    internal bool Joins { get; }

    internal bool IsBuilt => work is { IsCompleted: true };

    internal IReadOnlyList<SceneObject> Roots => roots;

    internal void BuildInBackground() => work = Task.Run(Build);

    internal void BuildNow()
    {
        Build();
        work = Task.CompletedTask;
    }

    internal void Finish() => IsDone = true;

    void Build()
    {
        foreach (var step in steps)
        {
            try
            {
                roots.Add(step());
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Scene '{Scene.Name}', {step.Method.Name}");
            }
            built++;
        }
        NavigationSurface.Prepare(Scene.Name, roots);
    }
}
