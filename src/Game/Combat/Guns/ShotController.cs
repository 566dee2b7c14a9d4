namespace App.Weapons;

/// <summary>A person with a gun in his hands. All his guns hang on him at all times; the chosen one is shown.</summary>
public sealed class ShotController : Component, ICharacterModeController, IWeaponController
{
    public GunType gunType;
    public FightType defaultFightType;

    /// <summary>What he carries when no gun is chosen, such as a hammer.</summary>
    public SceneObject? defaultWeapon;
    public string[] targetTags = [Tags.Enemy];

    /// <summary>Seconds in which the gun is raised and lowered.</summary>
    public float layerBlendDuration = 0.25f;

    /// <summary>Turns towards the aim point before a shot.</summary>
    public bool aimOnVirtualTarget = true;
    public GunIKMappingsAsset? ikMappings;
    public Transform? rightHandIkTarget;

    public CharacterMode CharacterMode => CharacterMode.Gun;

    public GunType GunType { get => gunType; set => gunType = value; }

    public GunType[] GunTypes { get; private set; } = [];

    public bool Debugging { get; set; }

    public bool HasGuns => GunTypes.Length > 0; // open

    public void Initialize() => GunTypes = []; // open

    public bool Running() => false; // open

    public void Run() { } // open

    public void Stop() { } // open

    public void Control(bool attackPressed, bool attackDownPressed) { } // open

    public IWeapon? GetWeapon() => GetWeapon(gunType);

    public IWeapon? GetWeapon(GunType type) => null; // open

    public IWeapon[] GetAllWeapons() => []; // open

    public void DisableWeapons() { } // open

    public bool WeaponNonActive() => true; // open

    public void HideDefaultWeapon() { } // open

    public void ShowDefaultWeapon() { } // open
}
