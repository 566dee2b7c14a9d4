namespace App.Weapons;

/// <summary>A way of moving and fighting that holds a weapon.</summary>
public interface IWeaponController : IEngineObject
{
    /// <summary>The weapon in hand, <see cref="GunType.Unknown"/> for none.</summary>
    GunType GunType { get; }
}
