using Content.Screens.Money;

namespace Content.Shops;

/// <summary>All counters and garages of the city, and what they share.</summary>
static class Trade
{
    public static SceneObject Build() => new("Trade")
    {
        Components =
        {
            new ControlZoneProvider(), new AudioSource(),
            new ShopSounds
            {
                slideSound = Resources.Load<AudioClip>("Sounds/Interface/Click"), buySound = MoneySounds.Cash, NoMoneySound = MoneySounds.Failed,
            },
        },
        Children = { WeaponShop.Build(), SkateStand.Build(), GarageRooms.Build() },
    };
}
