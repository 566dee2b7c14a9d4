namespace App.Weapons;

/// <summary>What a swung weapon offers to the one who holds it.</summary>
public interface IMeleeWeapon : IEngineObject
{
    /// <summary>In metres.</summary>
    float GetMaxDistance();

    /// <summary>The first blow, when the button goes down.</summary>
    void BaseAttack();

    /// <summary>Each further one while the button is held.</summary>
    void ExtraAttack();

    /// <summary>Against somebody who lies.</summary>
    void GroundAttack();

    /// <summary>A throw.</summary>
    void RemoteAttack();

    /// <summary>How many ways there are to strike; one is drawn each time.</summary>
    int GetAnimationCountBaseAttack();
    int GetAnimationCountExtraAttack();
    bool CanUseMeleeAttack();
    bool CanUseRemoteAttack();
    bool CanUseOnlyAgainstLiveEnemy();

    /// <summary>The impulse given to what is hit.</summary>
    float GetWeaponRigidBodyForce();
    int GetTargetLayerMask();
    Transform? GetIdleGrip();
    Transform? GetRunGrip();
    Transform? GetAttackGrip();
    Transform? GetRemoteAttackGrip();

    /// <summary>The visible part, moved from grip to grip.</summary>
    Transform? GetWeaponModel();

    /// <summary>On only during attacks.</summary>
    Collider[] GetWeaponCollider();
}
