namespace App.Core;

/// <summary>Runs what a scene has to do once at its start.</summary>
public sealed class StartUpCheckerService : Component
{
    public StartUpCheckerServiceData serviceData = new();

    bool isExecuted;

    /// <summary>Those with something to do in this scene; none before it has begun.</summary>
    public List<StartUpCheckerBase> Checkers { get; private set; } = [];

    public T? GetStartUpChecker<T>() where T : StartUpCheckerBase =>
        (T?)Checkers.Find(checker => checker.GetType() == typeof(T));

    protected override void OnFirstFrame()
    {
        Checkers = new(1);
        foreach (var checker in GetCheckers())
        {
            checker.Initialize(serviceData);
            if (checker.IsAllowedExecution())
                Checkers.Add(checker);
        }
    }

    protected override void OnFrame()
    {
        if (isExecuted)
            return;
        isExecuted = true;
        foreach (var checker in Checkers)
        {
            if (!checker.IsExecuted && checker.StartDelay <= Time.SinceSceneLoaded)
                checker.Execute();
            isExecuted &= checker.IsExecuted;
        }
    }

    static IEnumerable<StartUpCheckerBase> GetCheckers()
    {
        yield return new LootRewardStartUpChecker();
    }
}
