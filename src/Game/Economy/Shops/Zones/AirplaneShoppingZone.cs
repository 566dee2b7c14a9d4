namespace App.Shop;

/// <summary>The counter of a hangar: aeroplanes are bought here, and called to the dock.</summary>
public sealed class AirplaneShoppingZone : InteractiveShoppingZone
{
    protected override void OnInitialized()
    {
        base.OnInitialized();
        Register();
    }
}
