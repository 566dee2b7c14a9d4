namespace App.Weapons;

/// <summary>A swung weapon that can be chosen like a gun: it has a place in the hand and attacks, and no ammunition.</summary>
public abstract class HeldBlade : Blade, IWeapon, IMeleeWeapon
{
    /// <summary>The name that players read.</summary>
    public string gunName = "";
    public GunType gunType;

    /// <summary>The variants of the attacks.</summary>
    public int animationCountBaseAttack = 1, animationCountExtraAttack = 1;

    /// <summary>In metres.</summary>
    public float maxDistance = 4;
    public Transform? leftHandPosition;
    public Transform? idleGrip, runGrip, attackGrip;

    /// <summary>The impulse given to what is hit.</summary>
    public float weaponRigidBodyForce = 20;

    public float Range => maxDistance;

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => gunType;

    public bool IsAutomat() => false;

    public Transform? GetLeftHandPosition() => leftHandPosition;

    public string GetGunName() => gunName;

    public bool Shooting() => false;

    public void SetOwner(SceneObject owner) => Owner = owner;

    // There is nothing to fire and nothing to load.
    public void Shoot() { }
    public void FocusMissileOuterTo(Vector3 point) { }
    public void RegisterOnShot(Action handler) { }
    public void UnregisterOnShot(Action handler) { }
    public void RegisterOnReload(Action handler) { }
    public void UnregisterOnReload(Action handler) { }
    public int GetAmmo() => 0;
    public void SetAmmo(int ammo) { }
    public void SetAmmoReserve(int reserve) { }
    public int GetAmmoReserve() => 0;
    public int GetAmmoCommonReserve() => 0;

    public float GetMaxDistance() => maxDistance;

    public void BaseAttack() => PlaySwing();

    public void ExtraAttack() => PlaySwing();

    public void GroundAttack() => PlaySwing();

    public void RemoteAttack() { }

    public int GetAnimationCountBaseAttack() => animationCountBaseAttack;

    public int GetAnimationCountExtraAttack() => animationCountExtraAttack;

    public bool CanUseMeleeAttack() => true;

    public bool CanUseRemoteAttack() => false;

    public bool CanUseOnlyAgainstLiveEnemy() => false;

    public float GetWeaponRigidBodyForce() => weaponRigidBodyForce;

    public int GetTargetLayerMask() => targetMask;

    public Transform? GetIdleGrip() => idleGrip;

    public Transform? GetRunGrip() => runGrip;

    public Transform? GetAttackGrip() => attackGrip;

    public Transform? GetRemoteAttackGrip() => null;

    public abstract Transform? GetWeaponModel();

    public Collider[] GetWeaponCollider() => weaponMeshCollider;
}
