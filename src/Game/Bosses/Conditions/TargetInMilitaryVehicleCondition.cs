namespace App.Bosses;

/// <summary>The target sits in a helicopter, a tank or a mech.</summary>
public sealed class TargetInMilitaryVehicleCondition : AttackConditionBase
{
    public override bool ValidateInner(SceneObject? target) => SpecialManager?.SHARED_TargetInMilitaryVehicleCondition
        ?? (target.Exists()
            && TargetManager.TargetVehicle.OrNull()?.type is VehicleType.Helicopter or VehicleType.Tank or VehicleType.Mech);
}
