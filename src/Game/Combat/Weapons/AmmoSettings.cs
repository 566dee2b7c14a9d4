namespace App.Weapons;

/// <summary>What a weapon brings when its finder already owns it.</summary>
public sealed class AmmoSettings
{
    public int ammo;
}
