namespace App.Weapons;

/// <summary>What guns and flying projectiles share: whose they are and whom they are meant for.</summary>
public abstract class WeaponBase : Component
{
    /// <summary>Who fires; he answers for the damage.</summary>
    public SceneObject? Owner;

    /// <summary>What a projectile steers towards.</summary>
    public SceneObject? Target;
    public string[] TargetTag = [Tags.Enemy];

    /// <summary>Tags of what is never hurt.</summary>
    public string[] IgnoreTag = [];

    /// <summary>Projectiles are pushed by force.</summary>
    public bool RigidbodyProjectile;

    /// <summary>Degrees a second by which a shot turns the barrels.</summary>
    public Vector3 TorqueSpeedAxis;
    public SceneObject? TorqueObject;

    public bool DoDamageCheck(SceneObject target) => !IgnoreTag.Contains(target.Tag);
}
