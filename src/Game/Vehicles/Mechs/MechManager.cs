namespace App.Vehicles;

/// <summary>Hands a mech over to its driver, who is out of sight meanwhile.</summary>
public sealed class MechManager : Component
{
    MechController mech = null!;
    MechCabinRotator? cabin;
    Vector3 ownerScale;

    /// <summary>Who sits in it.</summary>
    public SceneObject? Owner { get; private set; }

    public bool IsActive => Owner.Exists();

    protected override void OnCreated()
    {
        mech = this.GetComponentSafe<MechController>()!;
        cabin = FindBelow<MechCabinRotator>();
    }

    public void Activate(SceneObject owner)
    {
        ownerScale = owner.Transform.LocalScale;
        owner.Transform.LocalScale = Vector3.Zero;
        mech.SetIsActive(true);
        Owner = owner;
        cabin.OrNull()?.Type = MechCabinRotator.ControlType.PlayerControl;
    }

    public void Deactivate()
    {
        if (!IsActive)
            return;
        ExitVehicle();
        mech.SetIsActive(false);
        Owner = null;
        cabin.OrNull()?.Type = MechCabinRotator.ControlType.Stay;
    }

    /// <summary>The driver is seen again.</summary>
    public void ExitVehicle() => Owner.OrNull()?.Transform.LocalScale = ownerScale;
}
