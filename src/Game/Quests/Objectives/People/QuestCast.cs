namespace App.Quests;

/// <summary>
/// People who belong to one quest. Whenever it begins they are there anew: those of the last time have died, or gone their way into the
/// city.
/// </summary>
public sealed class QuestCast : Component
{
    /// <summary>The very list that the objectives about them have. What stands in it at first is the pattern for all who come.</summary>
    public SceneObject?[] people = [];

    SceneObject?[]? patterns;

    protected override void OnEnabled()
    {
        patterns ??= [.. people];
        for (var i = 0; i < people.Length; i++)
        {
            if (people[i] != patterns[i] && people[i].Exists() && people[i]!.IsBelow(Object))
                people[i]!.Destroy();
            people[i] = patterns[i]!.Instantiate(patterns[i]!.Transform.Position, patterns[i]!.Transform.Rotation, Object);
        }
    }
}
