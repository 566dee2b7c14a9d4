namespace App.Weapons;

/// <summary>A person with a swung weapon in his hands.</summary>
public sealed class MeleeWeaponController : Component, ICharacterModeController, IWeaponController
{
    public GunType gunType;
    public FightType defaultFightType;

    /// <summary>What he carries when no weapon is chosen, such as his own katanas.</summary>
    public SceneObject? defaultWeapon;
    public int koAnimationCount = 2;

    /// <summary>Swinging counts as holding a gun wherever modes are gated.</summary>
    public CharacterMode CharacterMode => CharacterMode.Gun;

    public GunType GunType { get => gunType; set => gunType = value; }

    public GunType[] GunTypes { get; private set; } = [];

    /// <summary>The movement may turn the holder.</summary>
    public bool IsPossibleRotation => false; // open

    /// <summary>The blade is sharp: an attack plays.</summary>
    public bool CanApplyHit => false; // open

    public bool isUnarmed => gunType == GunType.Unknown;

    public bool Running() => false; // open

    public void Run() => GunTypes = []; // open

    public void Stop() { } // open

    public void Control(bool attackPressed, bool attackDownPressed) { } // open

    public IWeapon? GetWeapon() => GetWeapon(gunType);

    public IWeapon? GetWeapon(GunType type) => null; // open

    public IMeleeWeapon? GetMeleeWeapon() => null; // open

    public IWeapon[] GetIWeapons() => []; // open

    public void ShowDefaultWeapon() { } // open

    public void HideDefaultWeapon() { } // open

    public bool WeaponNonActive() => true; // open

    public void TryDoScream(Health health) { } // open

    public void TryDoLongScream(Health health, AudioSource audioSource) { } // open

    public void TryDoKOFall(PlayerAnimatorHandler? victim) { } // open

    public void CrawlTarget(SceneObject target) { } // open
}
