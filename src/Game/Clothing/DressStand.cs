namespace App.Clothing;

/// <summary>Where the hero stands while he tries things on.</summary>
public sealed class DressStand : Component
{
    public Transform? headCameraPosition, wholeBodyCameraPosition;
}
