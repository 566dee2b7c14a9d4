namespace App.AI;

/// <summary>The brain of an enemy mech: drops from the sky, walks until the player is in reach, turns its cabin to him and fires.</summary>
public sealed class MechAIController : WarMachineController
{
    /// <summary>Degrees by which its guns turn on their own.</summary>
    public float maxFixAngle = 30;

    /// <summary>Degrees off its way within which it walks straight on.</summary>
    const float Straight = 10;

    /// <summary>Metres from which its cabin follows the player.</summary>
    const float CabinRange = 50;

    MechCabinRotator cabineRotator = null!;
    MechController mechController = null!;
    bool isAirborne;

    protected override void OnInitialize()
    {
        cabineRotator = this.GetComponentInChildrenSafe<MechCabinRotator>()!;
        mechController = this.GetComponentSafe<MechController>()!;
        isAirborne = Find<MechJetpack>().Exists();
        cabineRotator.Type = MechCabinRotator.ControlType.Target;
        base.OnInitialize();
        if (NavMeshAgent.OrNull() is { } agent)
            (agent.Enabled, agent.speed) = (!isAirborne, mechController.MaxForwardSpeed);
        mechController.IsActive = true;
    }

    protected override AIStateMachine CreateStateMachine() => new MechAIStateMachine(this, isAirborne);

    public override void Move(Vector3 direction)
    {
        var angle = direction == Vector3.Zero ? 0 : AngleTo(direction);
        cabineRotator.RotateTo(GetVisibleTarget(CabinRange).OrNull()?.Transform.Position ?? Transform.Position + Transform.Forward);
        mechController.Move(MathF.Abs(angle) > Straight ? MathF.Sign(angle) : 0, direction == Vector3.Zero ? 0 : 1);
    }

    /// <summary>First the cabin turns, and the legs when that isn't enough.</summary>
    public override void RotateTo(Vector3 position)
    {
        var angle = AngleTo(position - Transform.Position);
        cabineRotator.RotateTo(position);
        if (MathF.Abs(angle) >= cabineRotator.maxAngle / 2)
            mechController.Move(MathF.Sign(angle), 0);
    }

    public override void Attack(SceneObject target)
    {
        foreach (var weapon in weaponControllers)
            Fire(weapon, target, PLAYER_VERTICAL_OFFSET, maxFixAngle);
    }

    public override void Paralyze(float seconds)
    {
        base.Paralyze(seconds);
        mechController.Paralyze(seconds);
    }

    float AngleTo(Vector3 way) => Maths.SignedAngle(Maths.Flat(Transform.Forward), Maths.Flat(way), Vector3.UnitY);
}
