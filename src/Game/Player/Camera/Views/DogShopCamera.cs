namespace App.Player;

/// <summary>Shows the dogs that are for sale.</summary>
public sealed class DogShopCamera : Component
{
    public Transform? initPosition;

    protected override void OnEnabled() => Transform.SnapTo(initPosition);
}
