using Content.Screens.Money;

namespace Content.Shops;

/// <summary>All counters and garages of the city, and what they share.</summary>
static class Trade
{
    public static SceneObject Build() => new("Trade")
    {
        Components =
        {
            new ControlZoneProvider(), new AudioSource(), Sounds(),
        },
        Children = { ClothesShop.Build(), WeaponShop.Build(), SkateStand.Build(), LuckyCorner.Build(), GarageRooms.Build() },
    };

    /// <summary>Beside an audio source.</summary>
    public static ShopSounds Sounds() => new()
    {
        slideSound = Resources.Load<AudioClip>("Sounds/Interface/Click"), buySound = MoneySounds.Cash, NoMoneySound = MoneySounds.Failed,
    };
}
