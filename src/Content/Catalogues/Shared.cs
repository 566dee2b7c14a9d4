/*
 * Builds three small settings objects: the icons of the currencies, the interactive actions and
 * the sounds of the shop. The methods share no state, and each stands for the asset path in its
 * attribute.
 */
using Content.Ui;

namespace Content.Catalogues;

/// <summary>Small catalogues that several screens use.</summary>
static class Shared
{
    /// <summary>
    /// One entry for each currency type listed. Cash and deposit share the coin, and the two
    /// gambling currencies share the star, so a changed icon file shows up in both.
    /// </summary>
    [Asset(SettingsManager.CurrencySettingsPath)]
    static CurrencySettings Currencies() => new()
    {
        currencySettings =
        [
            new() { currencyType = CurrencyType.GameMoney, currencySprite = UiKit.Icon("Coin") },
            new() { currencyType = CurrencyType.GameDepositMoney, currencySprite = UiKit.Icon("Coin") },
            new() { currencyType = CurrencyType.RouletteMoney, currencySprite = UiKit.Icon("Star") },
            new() { currencyType = CurrencyType.BlackJackMoney, currencySprite = UiKit.Icon("Star") },
            new() { currencyType = CurrencyType.Q_Coin, currencySprite = UiKit.Icon("Gem") },
        ],
    };

    /// <summary>
    /// An action is tied to its kind by interactiveActionType, while its title is a text number.
    /// </summary>
    [Asset(SettingsManager.InteractiveActionSettingsPath)]
    static InteractiveActionSettings Interactions() => new()
    {
        items =
        [
            new()
            {
                id = "cashMachine",
                interactiveActionType = InteractiveActionType.ATMInteraction,
                titleID = 25200,
                icon = UiKit.Icon("Coin"),
            },
        ],
    };

    /// <summary>
    /// The braces after ShopSettings have no new before them, so the clips are written into the
    /// object that SoundSettings already holds. That object must exist by then.
    /// </summary>
    [Asset(SettingsManager.SoundSettingsPath)]
    static SoundSettings Sounds() => new()
    {
        ShopSettings =
        {
            Buy = Resources.Load<AudioClip>("Sounds/Interface/Coin"),
            NoMoney = Resources.Load<AudioClip>("Sounds/Interface/Back"),
            Slide = Resources.Load<AudioClip>("Sounds/Interface/Click"),
        },
    };
}
