namespace App.GUI.Controls.Weapons;

/// <summary>What a weapon's button tells when one points at it.</summary>
public sealed record DescriptionData(Picture? Icon, string Name, string Ammo = "");
