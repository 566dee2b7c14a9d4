namespace App.Powers;

/// <summary>Breaks out by itself around a hero who fights with his fists, and lasts while it finds somebody alive.</summary>
public sealed class LightningStormAbility : StormBase, ICombatMovementListener, IStormAnimationListener
{
    /// <summary>Seconds.</summary>
    const float LifeCheckIntrval = 0.5f;

    /// <summary>How often a storm breaks out when all else is given.</summary>
    const float Chances = 0.5f;

    static readonly int people = Layers.Mask(Layers.Enemy);
    static readonly Collider[] around = new Collider[256];

    /// <summary>Movements that can set it off.</summary>
    public string[] combatMoveIDs = [];

    /// <summary>So many have to stand around him.</summary>
    public int fewestPeople = 1;

    /// <summary>Share of a person's full health that a second costs.</summary>
    public float DamagePercent = 0.25f;
    public SceneObject? effect;

    readonly DurationTimer lifeCheckTimer = new(useFixedTime: true);
    AdvancedFightController? fight;
    bool hasTarget;

    /// <summary>Whoever comes into a place fights with his own hands at first: the first storm that would break out doesn't.</summary>
    bool hasPassedOver;

    public bool CanReactOnCombatMove(string movementID) => combatMoveIDs.Contains(movementID);

    /// <summary>The hero has raised his arms.</summary>
    public void AnimationReady()
    {
        if (!IsRunning)
            return;
        effect.SetActiveSafe(true);
        hasTarget = false;
        lifeCheckTimer.Run(LifeCheckIntrval);
        IsRaging = true;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        fight = Owner.Find<AdvancedFightController>();
        effect.SetActiveSafe(false);
    }

    protected override void OnActivated(Vector3 position)
    {
        base.OnActivated(position);
        effect.SetActiveSafe(false);
        fight.OrNull()?.Stop();
    }

    /// <summary>Whoever goes on fighting never gets his arms up.</summary>
    protected override void OnCastingFinished()
    {
        if (!IsRaging)
            AnimationReady();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        effect.SetActiveSafe(false);
        lifeCheckTimer.Stop();
    }

    protected override bool OnHasValidConditions() =>
        IsRunning || fight.Exists() && fight.Running() && !fight.RunningCustomMovement;

    protected override bool CanActivate()
    {
        if (!InputUtils.Attack.IsPressed || !base.CanActivate() || Chance.Value > Chances || CountPeople() < fewestPeople)
            return false;
        if (hasPassedOver)
            return true;
        hasPassedOver = true;
        BeginRest();
        return false;
    }

    /// <summary>Each by the one collider that is his whole body.</summary>
    int CountPeople()
    {
        var (found, count) = (PhysicsQuery.OverlapSphere(Owner.Transform.Position, GetFinalRadius(), around, people), 0);
        for (var i = 0; i < found; i++)
            if (around[i].Object.Tag == Tags.Enemy)
                count++;
        Array.Clear(around, 0, found);
        return count;
    }

    protected override float DamageTo(Health person) => person.MaxHealth * DamagePercent;

    protected override void ReportTarget(Health? health) => hasTarget |= health.Exists() && !health.Dead();

    protected override void OnLateFrame()
    {
        if (!IsRunning || !IsRaging || !lifeCheckTimer.Done())
            return;
        if (!hasTarget)
        {
            Deactivate();
            return;
        }
        lifeCheckTimer.Run(LifeCheckIntrval);
        hasTarget = false;
    }
}
