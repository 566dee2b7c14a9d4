namespace App.Powers;

/// <summary>What a power holds at present.</summary>
static class GravityTargets
{
    /// <summary>A physics step. Those that were released leave the list.</summary>
    public static void Step(this List<GravityTarget> targets)
    {
        for (var i = targets.Count - 1; i >= 0; i--)
            if (targets[i].IsActive)
                targets[i].Update(Time.PhysicsStep);
            else
                targets.RemoveAt(i);
    }

    /// <summary>Lets go of all of them at once.</summary>
    public static void Release(this List<GravityTarget> targets)
    {
        foreach (var target in targets)
            target.Deactivate();
        targets.Clear();
    }

    public static void Drop(this List<GravityTarget> targets, float seconds)
    {
        foreach (var target in targets)
            target.Fall(seconds);
    }

    public static bool Holds(this List<GravityTarget> targets, SceneObject body)
    {
        foreach (var target in targets)
            if (target.Owner == body)
                return true;
        return false;
    }
}
