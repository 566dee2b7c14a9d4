/*
 * Sends the walker running to a random place as soon as the module is enabled, and again whenever
 * a timer of 3, 4 or 5 seconds has run out, until disabling stops him.
 */
namespace App.AI;

/// <summary>Runs about while on fire.</summary>
public sealed class BurningAIModule : AbstractAIScript
{
    /// <summary>Whole seconds until the next change of mind, the end not included.</summary>
    const int ShortestRun = 3, LongestRunEnd = 6;

    readonly DurationTimer findPositionTimer = new();
    NavmeshWalker walker = null!;
    NavigationAgent? agent;

    protected override void OnCreated()
    {
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
    }

    protected override void OnEnabled() => RunSomewhere();

    protected override void OnFrame()
    {
        // Without an enabled agent he gets no new goal, even when the time is up.
        if (agent.Exists() && agent.Enabled && findPositionTimer.Done())
            RunSomewhere();
    }

    protected override void OnDisabled() => walker.Stop();

    void RunSomewhere()
    {
        walker.GoRandom(this, NavmeshWalkerSpeed.RunFast);
        findPositionTimer.Run(Chance.Range(ShortestRun, LongestRunEnd));
    }
}
