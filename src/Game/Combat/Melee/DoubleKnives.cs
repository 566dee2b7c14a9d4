namespace App.Weapons;

/// <summary>A blade in each hand.</summary>
public class DoubleKnives : HeldBlade
{
    /// <summary>The blades dent what can be dented.</summary>
    public bool doImpactDeform;

    /// <summary>One a blade.</summary>
    public MeleeWeaponTrigger[] weaponCollider = [];
    public Transform? weaponModelRightHand, weaponModelLeftHand;

    /// <summary>Below the bone of the left hand.</summary>
    public string LeftHandWeaponSlotName = SecondBlade.SlotName;

    public DoubleKnives() => (gunName, gunType) = ("Double Knives", GunType.DoubleKnives);

    protected override IEnumerable<MeleeWeaponTrigger> Edges => weaponCollider;

    protected override float KnockOutChance => 0.25f;

    public override Transform? GetWeaponModel() => weaponModelRightHand;

    /// <summary>Puts the second blade into the left hand; from there on it keeps in step with this one.</summary>
    public void SetLeftHand(bool Visible)
    {
        if (Visible)
            SecondBlade.PutIntoHand(weaponModelLeftHand, Holder.OrNull()?.GetOwner(), LeftHandWeaponSlotName, Object);
    }

    protected override void OnEnabled() => SetLeftHand(true);

    protected override void OnFrame()
    {
        if (weaponModelLeftHand.Exists() && weaponModelLeftHand.Object.Parent == Object)
            SetLeftHand(true);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        weaponModelLeftHand.OrNull()?.Object.Destroy();
    }

    protected override void Dent(Collider other)
    {
        if (doImpactDeform && other.TryFind(out ImpactDeformable? sheet))
            sheet.Deform(sheet.Transform.Position, Maths.SafeNormalize(sheet.Transform.Position - Transform.Position));
    }
}
