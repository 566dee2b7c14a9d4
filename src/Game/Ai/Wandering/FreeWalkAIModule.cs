/*
 * Orders a random walk at walking pace whenever the walker isn't already on one for this module.
 */
namespace App.AI;

/// <summary>Strolls from place to place.</summary>
public class FreeWalkAIModule : AbstractAIScript
{
    protected NavmeshWalker Walker { get; private set; } = null!;

    protected override void OnCreated() => Walker = this.GetComponentSafe<NavmeshWalker>()!;

    protected override void OnFrame()
    {
        // Without this check every frame would order a new walk.
        if (!Walker.CompareCommand(this, NavmeshWalkerState.RandomWalk))
            Walker.GoRandom(this, NavmeshWalkerSpeed.Walk);
    }

    protected override void OnDisabled() => Walker.Stop();
}
