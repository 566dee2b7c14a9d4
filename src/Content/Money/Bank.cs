using App.Settings.CurrencyExchange;
using Content.City.Ground;
using Content.City.Plan;
using Content.Screens.Money;
using Content.Ui;

namespace Content.Money;

/// <summary>Who keeps and changes the player's money.</summary>
static class Bank
{
    /// <summary>Metres: in front of it, and not from behind the next corner.</summary>
    const float Reach = 2.2f;

    public static SceneObject Of(SceneType scene) => scene switch
    {
        SceneType.Game => new("Stock market")
        {
            Components = { new StockExchangeManager { defaultStockObjects = Companies.All } },
        },
        SceneType.CasinoMiniGame or SceneType.RouletteMiniGame or SceneType.BlackJackMiniGame => Exchange(),
        // A step of a scene has to bring something.
        _ => new("No bank"),
    };

    /// <summary>Changes cash into chips.</summary>
    static SceneObject Exchange() => new("Exchange")
    {
        Components =
        {
            new CurrencyExchangeManager
            {
                currencyExchangeManagerSettings = new()
                {
                    currencyExchangeRateSettings = [Chips(CurrencyType.RouletteMoney), Chips(CurrencyType.BlackJackMoney)],
                    shopSoundsSettings = new() { buyAudioClip = MoneySounds.Cash, noMoneyAudioClip = MoneySounds.Failed },
                },
            },
        },
    };

    /// <summary>What can be used before the machines that stand in the streets.</summary>
    public static SceneObject CashMachines() => new("Cash machines")
    {
        Components = { new ATMManager() },
        Children = { CityLayout.Places.Where(place => place.Kind == PlaceKind.CashMachine).Select(Terminal) },
    };

    static SceneObject Terminal(Place place)
    {
        var terminal = new SceneObject(place.Name)
        {
            Components =
            {
                new ATMInteractiveObject
                {
                    icon = UiKit.Icon("Coin"), captionID = 25200, interactionDistance = Reach,
                    // Empty after the first time.
                    hackSettings = { MinReward = Economy.HackedMachine, MaxReward = Economy.HackedMachine },
                },
            },
        };
        terminal.Transform.SetLocalPose(place.Position with { Y = BlockSlab.Height }, Maths.Euler(0, place.Yaw));
        return terminal;
    }

    /// <summary>Ten for a coin; a video is worth a hundred coins.</summary>
    static CurrencyExchangeRateSettings Chips(CurrencyType currency) => new()
    {
        currencyType = currency, currencyQuantityPerDollar = 10, adsRewardMultiplyOfCurrencyQuantity = 100,
        currencyImage = UiKit.Icon("Dice"),
    };
}
