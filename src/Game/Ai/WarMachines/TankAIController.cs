namespace App.AI;

/// <summary>The brain of an enemy tank: drives until the player is in reach, turns its turret to him and fires.</summary>
public sealed class TankAIController : WarMachineController
{
    /// <summary>Metres, for tanks whose weapons don't say how far they reach.</summary>
    const float DEFAULT_WEAPON_RANGE = 20;

    /// <summary>Degrees between turret and target within which it fires, and by which a gun turns on its own.</summary>
    const float TurretTolerance = 10, GunFreedom = 30;

    /// <summary>The share of a turn that the hull makes in a second.</summary>
    const float HullTurn = 0.7f;

    /// <summary>The share of its speed at which it turns.</summary>
    const float TurningShare = 0.15f;

    TankTowerControl tankTower = null!;
    TankController tankController = null!;
    float velocity, rotation;

    protected override float DefaultWeaponRange => DEFAULT_WEAPON_RANGE;

    protected override void OnInitialize()
    {
        tankTower = this.GetComponentInChildrenSafe<TankTowerControl>()!;
        tankController = this.GetComponentSafe<TankController>()!;
        tankTower.SetState(TankTowerState.Target);
        base.OnInitialize();
        Find<TankManager>().OrNull()?.Active = true;
    }

    protected override AIStateMachine CreateStateMachine() => new TankAIStateMachine(this);

    protected override void OnThought()
    {
        tankController.MoveAI(velocity, rotation);
        velocity = rotation = 0;
    }

    /// <summary>First the hull turns, then it rolls.</summary>
    public override void Move(Vector3 direction)
    {
        if (GetVisibleTarget(GetWeaponRange()).OrNull() is { } target)
            tankTower.RotateToTarget(target.Transform.Position);
        else
            tankTower.SetState(TankTowerState.Home);
        var heading = Maths.Flat(direction);
        var aligned = 1f;
        if (heading != Vector3.Zero)
        {
            var course = Maths.LookRotation(heading);
            aligned = MathF.Max(TurningShare, Vector3.Dot(Transform.Forward, Maths.SafeNormalize(heading)));
            // A level course has none: the tracks only show how fast it rolls.
            rotation = Maths.EulerOf(course).X;
            velocity = 1;
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, course, MathF.Min(1, Time.Delta * HullTurn));
        }
        NavMeshAgent.OrNull()?.speed = tankController.maxSpeed / Maths.KilometresPerHour * aligned * aligned;
    }

    public override void RotateTo(Vector3 position) => tankTower.RotateToTarget(position);

    /// <summary>Rockets aim at the feet.</summary>
    public override void Attack(SceneObject target)
    {
        var way = target.Transform.Position - Transform.Position;
        if (MathF.Abs(Maths.SignedAngle(Maths.Flat(tankTower.Transform.Forward), Maths.Flat(way), Vector3.UnitY)) > TurretTolerance)
            return;
        foreach (var weapon in weaponControllers)
            Fire(weapon, target,
                weapon.GetCurrentWeapon().OrNull()?.GetGunType() == GunType.Rpg ? 0 : PLAYER_VERTICAL_OFFSET, GunFreedom);
    }
}
