/*
 * Chooses each frame between chasing and shooting. While the scanner finds the target not
 * shootable, or it is more than 17 metres away, the walker follows it and the trigger stays
 * released. Otherwise the walker stops, the body turns to the target and the gun gets its trigger
 * state. GunType is passed on every frame, so it may change during a fight.
 */
namespace App.AI;

/// <summary>Runs after the target until nothing is in the way, then stands and shoots.</summary>
public sealed class ShotAIModule : AbstractAIScript
{
    /// <summary>Metres.</summary>
    public const float ShootableDistance = 17;

    /// <summary>Seconds between two shots of a gun that is no automatic.</summary>
    public float shotInterval = 1;

    readonly DurationTimer shotTimer = new();
    PlayerModel player = null!;
    ShotController? shotController;
    NavmeshWalker walker = null!;
    AIScanner scanner = null!;
    ITargetManager? targetManager;

    /// <summary>The gun of this life.</summary>
    public GunType GunType { get; set; }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        shotController = ComponentsRoot.GetComponentSafe<ShotController>();
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        scanner = this.GetComponentSafe<AIScanner>()!;
        targetManager = Find<ITargetManager>();
    }

    protected override void OnFirstFrame()
    {
        if (shotController.Exists())
            foreach (var weapon in shotController.GetAllWeapons())
                weapon.SetAmmoReserve(int.MaxValue);
    }

    protected override void OnEnabled()
    {
        if (!shotController.Exists())
            return;
        shotController.GunType = GunType;
        shotController.Run();
        if (GetTarget().OrNull() is { } target)
            walker.FollowTransform(this, target.Transform, NavmeshWalkerSpeed.Run);
        // The timer counts as run out, so the first shot needn't wait a whole interval.
        shotTimer.FakeDone(shotInterval);
    }

    protected override void OnDisabled()
    {
        shotController.OrNull()?.Stop();
        walker.Stop();
    }

    protected override void OnFrame()
    {
        if (!shotController.Exists() || GetTarget().OrNull() is not { } target)
            return;
        shotController.GunType = GunType;
        // A toxic cloud makes people drop what they are doing.
        if (!shotController.Running())
            shotController.Run();
        var place = target.Whereabouts;
        if (!scanner.Shootable || Vector3.Distance(ComponentsRoot.Position, place) > ShootableDistance)
        {
            // A pursuit that already runs isn't ordered anew each frame.
            if (walker.TargetTransform != target.Transform)
                walker.FollowTransform(this, target.Transform, NavmeshWalkerSpeed.Run);
            shotController.Control(attackPressed: false, attackDownPressed: false);
            return;
        }
        walker.Stop();
        ComponentsRoot.LookAt(place with { Y = ComponentsRoot.Position.Y });
        var isPressed = shotTimer.Done();
        var holdsFire = target == player.HeroObject && player.FightController.Exists() && player.FightController.RunningCustomMovement;
        // The first argument keeps the trigger held on every frame, the second is a fresh pull
        // once per interval.
        shotController.Control(!holdsFire, !holdsFire && isPressed);
        // Restarts even while he holds fire, so the next pull may come up to an interval after the
        // hero's custom movement.
        if (isPressed)
            shotTimer.Run(shotInterval);
    }

    /// <summary>
    /// When a target manager exists but names nobody, the hero doesn't step in.
    /// </summary>
    SceneObject? GetTarget() => targetManager.Exists() ? targetManager.GetTarget() : player.HeroObject;
}
