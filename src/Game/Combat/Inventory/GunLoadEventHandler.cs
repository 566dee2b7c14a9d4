namespace App.Weapons;

/// <summary>The load was booked into the weapon.</summary>
public delegate void GunLoadEventHandler(GunLoad load, IWeapon weapon);
