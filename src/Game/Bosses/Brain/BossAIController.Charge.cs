namespace App.Bosses;

/// <summary>Running people down, until a wall is in the way.</summary>
public sealed partial class BossAIController
{
    /// <summary>Metres from the nearest ground: from where on he is off it, and from where he still comes back.</summary>
    const float OffGround = 1, WayBack = 60;

    void OnChargeEnter(int id)
    {
        isCharge = true;
        var charge = charges[id];
        Prepare(charge.ChargeHitType, chargeAreaDamagePoint);
        var heading = Maths.Flat((CurrentTarget.OrNull() ?? Boss.Player.Object).Transform.Position - Transform.Position);
        if (heading != default)
            Transform.Rotation = Maths.LookRotation(heading);
        Boss.NavMeshAgent.IsStopped = true;
        Boss.Rigidbody.isKinematic = false;
        Boss.Rigidbody.Velocity = Transform.Forward * charge.ChargeVelocityForce + Vector3.UnitY * charge.ChargeYvelocity;
        Boss.PlayAttackSound();
        Show(chargeEffects, true);
    }

    void OnChargeUpdate(int id) => chargeAreaDamagePoint.HitNow(Object);

    void OnChargeEnded(int id) => ResetSpecialAttackTimer();

    void OnChargeExit(int id)
    {
        Boss.Rigidbody.isKinematic = true;
        FindGround();
        if (Boss.NavMeshAgent.IsActiveAndEnabled)
            Boss.NavMeshAgent.IsStopped = false;
        ResetSpecialAttackTimer();
        isCharge = false;
        Show(chargeEffects, false);
    }

    /// <summary>No quay stops him, and beyond it he would hang in the air.</summary>
    void FindGround()
    {
        if (NavigationMesh.SamplePosition(Transform.Position, WayBack, Boss.NavMeshAgent.areaMask, out var ground)
            && Vector3.Distance(ground.Position, Transform.Position) > OffGround)
            Boss.NavMeshAgent.Warp(ground.Position);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (isCharge && collision.OtherObject.Layer != Layers.Ground)
            ResetSpecialAttackTimer();
    }
}
