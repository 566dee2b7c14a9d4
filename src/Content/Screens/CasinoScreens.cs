using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Screens.ShopScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What lies over the hall and over the tables of the casino.</summary>
static class CasinoScreens
{
    const int LeaveText = 31110, ChipsText = 31111;

    public static SceneObject Hall() => PlayScreens.Played("Casino").With(new CasinoGameView()).With(new CasinoGameViewController());

    public static SceneObject BlackJack()
    {
        var (leave, chips) = (Leave(), Chips());
        return Waiting(Screen("Blackjack", leave, chips), order: 0)
            .With(new BlackJackCasinoMiniGameView
            {
                exitButton = leave.Find<Button>()!, currencyExchangeMoneyControl = chips.Find<CurrencyExchangeMoneyControl>()!,
            })
            .With(new BlackJackCasinoMiniGameViewController());
    }

    static SceneObject Leave() => TextButton("", icon: "Back").Saying(LeaveText).With(Sounding()).Pressed("Interact", "E", UiStyle.Primary)
        .Sized(170).At(0, 1, 24, -70);

    /// <summary>How many the player has, and the way to more.</summary>
    static SceneObject Chips()
    {
        var (sign, number) = (Picture("Dice", 26, UiStyle.Primary), Title(""));
        var exchange = TextButton("", UiStyle.Primary, "Coin").Saying(ChipsText).With(Sounding()).Sized(190);
        number.Find<Label>()!.alignment = new(1, 0.5f);
        return Card(Row(sign, number.Growing()), exchange).Sized(218).At(1, 1, -24, -24).With(new CurrencyExchangeMoneyControl
        {
            icon = sign.Find<Image>(), currencyValue = number.Find<Label>()!, currencyExchangeButton = exchange.Find<Button>(),
        });
    }
}
