namespace Bots;

/// <summary>What to tell of somebody who looked wrong: enough to find out why.</summary>
static class Account
{
    public static string Of(SceneObject thing) => $"{thing.Name} at {thing.Transform.Position:0.0} after {Time.Now:0.0} s"
        + (SceneLoader.ActiveScene.Name == SceneNames.GameScene ? "" : $" in {SceneLoader.ActiveScene.Name}");

    /// <summary>What a person has in mind, how his legs take it, and how he looks.</summary>
    public static string Doing(SceneObject person) => string.Join(" ", person.FindAllBelow<AbstractAIScript>()
        .Where(static module => module.IsActiveAndEnabled && module.GetType().Name.EndsWith("Module", StringComparison.Ordinal))
        .Select(static module => module.GetType().Name)) + $" {person.FindBelow<NavmeshWalker>().OrNull()?.State}"
        + $" settled {person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled} {person.FindBelow<Animator>().OrNull()?.GetState().Path}";
}
