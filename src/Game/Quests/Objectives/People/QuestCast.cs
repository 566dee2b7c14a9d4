namespace App.Quests;

/// <summary>
/// Whoever and whatever belongs to one quest. Whenever it begins they are there anew: those of the last time have died, broken, or gone
/// their way into the city.
/// </summary>
public sealed class QuestCast : Component
{
    /// <summary>The very list that the objectives about them have. What stands in it at first is the pattern for all that come.</summary>
    public SceneObject?[] members = [];

    SceneObject?[]? patterns;

    protected override void OnEnabled()
    {
        patterns ??= [.. members];
        for (var i = 0; i < members.Length; i++)
        {
            if (members[i] != patterns[i] && members[i].Exists() && members[i]!.IsBelow(Object))
                members[i]!.Destroy();
            members[i] = patterns[i]!.Instantiate(patterns[i]!.Transform.Position, patterns[i]!.Transform.Rotation, Object);
        }
    }
}
