namespace App.Weapons;

/// <summary>A grenade in the hand, seen while it is thrown.</summary>
public sealed class GrenadeMesh : Component
{
    public GunType grenadeType;
}
