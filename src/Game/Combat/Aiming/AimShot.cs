namespace App.Weapons;

/// <summary>Aims the muzzle of a gun in the hands of somebody who is not the player.</summary>
public sealed class AimShot : Component
{
    /// <summary>How much worse he shoots than the gun.</summary>
    const float ExtraSpread = 4;

    /// <summary>
    /// Metres above the feet of a target that doesn't say where it wants to be hit. Whoever lies there hears most shots pass over him.
    /// </summary>
    const float ChestHeight = 1;

    /// <summary>Seconds between two looks at the target.</summary>
    public float AimLate = 0.3f;

    Transform projectileOuter = null!;
    SceneObject? player, lastTarget;
    ITargetManager? targetManager;
    ITarget? target;
    float time;

    protected override void OnFirstFrame()
    {
        if (Object.Root.Tag == Tags.Player || !TryFind(out WeaponLauncher? launcher) || launcher.MissileOuter.Length == 0)
        {
            Enabled = false;
            return;
        }
        player = ServiceLocator.GetPlayerModel().HeroObject;
        projectileOuter = launcher.MissileOuter[0];
        launcher.Spread += ExtraSpread;
        targetManager = launcher.Owner.OrNull()?.FindBelow<ITargetManager>();
        time = AimLate;
    }

    protected override void OnFrame()
    {
        time -= Time.Delta;
        if (time > 0)
            return;
        time = AimLate;
        var wanted = targetManager.Exists() ? targetManager.GetTarget() : player;
        if (wanted != lastTarget)
            target = wanted.OrNull()?.Find<ITarget>();
        lastTarget = wanted;
        if (target.Exists())
            projectileOuter.LookAt(target.TargetPosition);
        else if (wanted.Exists())
            projectileOuter.LookAt(wanted.Whereabouts + Vector3.UnitY * ChestHeight);
    }
}
