/*
 * Gives a swung weapon one optional cutting edge and fills in its animation counts, damage and
 * push force.
 */
namespace App.Weapons;

/// <summary>A weapon with one blade, such as the chainsaw.</summary>
public sealed class MeleeWeaponBase : HeldBlade
{
    public MeleeWeaponTrigger? weaponCollider;

    /// <summary>The visible part.</summary>
    public Transform? weaponModel;

    public MeleeWeaponBase()
    {
        (animationCountBaseAttack, animationCountExtraAttack) = (5, 3);
        (damage, weaponRigidBodyForce) = (66, 35);
    }

    protected override IEnumerable<MeleeWeaponTrigger> Edges => weaponCollider.Exists() ? [weaponCollider] : [];

    protected override float KnockOutChance => 0.5f;

    public override Transform? GetWeaponModel() => weaponModel;

    /// <summary>
    /// The edge is left out of the key: with one blade there is nothing to tell apart by it.
    /// </summary>
    protected override Collider KeyOf(Collider touched, Collider edge) => touched;
}
