namespace Engine.Scenes;

/// <summary>Wakes a whole scene bit by bit, in the order in which it would wake at once: everything
/// is created before anything is enabled.</summary>
sealed class Awakening
{
    readonly List<Component> sleeping = [];
    int created, enabled;

    public Awakening(IEnumerable<SceneObject> roots) => Life.CollectSleeping(roots, sleeping);

    /// <summary>Answers whether all of it is awake.</summary>
    public bool Advance(double milliseconds)
    {
        var allowance = new Allowance(milliseconds);
        while (created < sleeping.Count && allowance.AllowsMore())
            Life.Create(sleeping[created++]);
        while (created == sleeping.Count && enabled < sleeping.Count && allowance.AllowsMore())
            Life.EnableCreated(sleeping[enabled++]);
        return enabled == sleeping.Count;
    }
}
