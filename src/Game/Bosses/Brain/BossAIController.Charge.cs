namespace App.Bosses;

/// <summary>Running people down, until a wall is in the way.</summary>
public sealed partial class BossAIController
{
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
        if (Boss.NavMeshAgent.IsActiveAndEnabled)
            Boss.NavMeshAgent.IsStopped = false;
        ResetSpecialAttackTimer();
        isCharge = false;
        Show(chargeEffects, false);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (isCharge && collision.OtherObject.Layer != Layers.Ground)
            ResetSpecialAttackTimer();
    }
}
