namespace App.Powers;

/// <summary>Somebody or something on its way through the ground: held by nothing, touched by nothing.</summary>
sealed class SwallowedBody
{
    readonly List<(Body Body, bool IsKinematic, FrozenAxes Frozen)> bodies = new(12);
    readonly List<Collider> colliders = new(12);

    public SwallowedBody(SceneObject target)
    {
        Target = target;
        target.Find<RagdollHelper>().OrNull()?.ResetInPlace();
        SetNavigating(target, false);
        foreach (var body in target.FindAllBelow<Body>())
        {
            bodies.Add((body, body.isKinematic, body.frozen));
            (body.isKinematic, body.frozen) = (true, FrozenAxes.Position);
        }
        foreach (var collider in target.FindAllBelow<Collider>())
            if (collider.Enabled)
            {
                colliders.Add(collider);
                collider.Enabled = false;
            }
    }

    public SceneObject Target { get; }

    /// <summary>As it was: it may live on in a pool.</summary>
    public void Restore()
    {
        foreach (var (body, isKinematic, frozen) in bodies)
            if (body.Exists())
                (body.isKinematic, body.frozen) = (isKinematic, frozen);
        foreach (var collider in colliders)
            if (collider.Exists())
                collider.Enabled = true;
        if (Target.Exists())
            SetNavigating(Target, true);
    }

    /// <summary>Out of the world. Whoever wanted a vehicle gone, or needed it, hears of it as of any other wreck.</summary>
    public static void Remove(SceneObject target, SceneObject? by)
    {
        // The hero, who is just getting in, isn't taken along.
        if (ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.IsBelow(target) == true)
            return;
        var isVehicle = target.TryFind(out VehicleComponents? vehicle);
        if (isVehicle)
            vehicle!.health.OrNull()?.Kill(deathDamageType: 0, by);
        if (target.TryFind(out IRemovable? removable))
            removable.Remove();
        else if (target.TryFind(out Poolable? poolable))
            poolable.Push();
        // Others of its kind will fall to the same pieces.
        else if (target.Tag == Tags.FragmentableObject)
            target.Active = false;
        else
            target.Destroy();
        // It doesn't blow up in its last frame.
        if (isVehicle)
            target.Active = false;
    }

    public static void SetNavigating(SceneObject target, bool on)
    {
        if (target.TryFind(out NavigationAgent? agent))
            agent.Enabled = on;
        if (target.TryFind(out NavigationObstacle? obstacle))
            obstacle.Enabled = on;
    }
}
