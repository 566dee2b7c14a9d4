namespace Content.Weapons.Models;

/// <summary>A gun as it lies in the right hand, which is the origin; the muzzle points along z.</summary>
/// <param name="Muzzle">Where the shot leaves.</param>
/// <param name="LeftGrip">Where the left hand holds it.</param>
/// <param name="Shell">Where cases fly out.</param>
/// <param name="Magazine">Comes out at a reload.</param>
/// <param name="Barrels">Turn while it fires.</param>
sealed record GunModel(Mesh Body, Vector3 Muzzle, Vector3 LeftGrip, Vector3 Shell, Mesh? Magazine = null, Mesh? Barrels = null);
