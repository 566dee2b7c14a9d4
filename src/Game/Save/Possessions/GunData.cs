namespace App.Save;

/// <summary>A weapon and what the player has of it.</summary>
public sealed record GunData(GunType Type, GunSaveEntity SaveEntity);
