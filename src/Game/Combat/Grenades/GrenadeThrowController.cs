namespace App.Weapons;

/// <summary>The hero throws grenades.</summary>
public sealed class GrenadeThrowController : Component, ICharacterModeController
{
    /// <summary>The kind that is thrown next.</summary>
    public GunType grenadeType;
    public float throwForce = 100;

    public CharacterMode CharacterMode => CharacterMode.Grenade;

    public bool Runnable() => false; // open

    public GunSaveEntity? GetGrenadeSave() => null; // open

    public void Run() { } // open

    public bool Running() => false; // open

    public void Stop() { } // open

    public void HideActiveGrenadeMesh() { } // open

    public void OnThrowGrenade() { } // open
}
