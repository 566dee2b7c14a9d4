namespace App.Quests;

/// <summary>
/// Whoever and whatever belongs to one quest. Whenever it begins they are there anew: those of the last time have died, broken, or gone
/// their way into the city.
/// </summary>
public sealed class QuestCast : Component
{
    /// <summary>The very list that the objectives about them have. What stands in it at first is the pattern for all that come.</summary>
    public SceneObject?[] members = [];

    /// <summary>Metres from its old place at which one of the last time would stand in the new one's way.</summary>
    const float SamePlace = 1;

    SceneObject?[]? patterns;

    protected override void OnEnabled()
    {
        patterns ??= [.. members];
        for (var i = 0; i < members.Length; i++)
        {
            if (members[i] != patterns[i] && members[i].OrNull() is { } old && (old.IsBelow(Object)
                || Vector3.Distance(old.Transform.Position, patterns[i]!.Transform.Position) < SamePlace))
                old.Destroy();
            members[i] = patterns[i]!.Instantiate(patterns[i]!.Transform.Position, patterns[i]!.Transform.Rotation, Object);
        }
    }

    /// <summary>
    /// The quest is over, however it ended. What was made to linger leaves when the hero has gone; men who were sent to fight go at once.
    /// </summary>
    public void LetGo()
    {
        foreach (var member in members)
            if (member.OrNull() is { ActiveInHierarchy: true } one && one.IsBelow(Object)
                && one.Find<DestroyGameObject>().OrNull() is { human: false })
                LeaveToCity(one);
    }

    /// <summary>It leaves like everybody else: when the hero is far away.</summary>
    public static void LeaveToCity(SceneObject one)
    {
        // Nobody's child stays when the quest is over.
        one.SetParent(null);
        // No light leads to a thing any more. A person may burn, and goes on with that.
        if (!one.TryFind(out Health? _))
            one.FindBelow<GameplayEffect>().OrNull()?.Object.Active = false;
        one.BelongsToTraffic = true;
    }
}
