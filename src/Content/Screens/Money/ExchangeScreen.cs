/*
 * Builds the counter where one currency is exchanged for another. Build sets the texts, the
 * quantity and the buttons on a sheet and gives them to the view; Quantity makes the row that sets
 * the number, together with the control that runs it, and Held makes the two buttons in it that
 * can be kept pressed.
 */
using App.GUI.Controls.Buttons;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>The casino's counter.</summary>
static class ExchangeScreen
{
    public static SceneObject Build()
    {
        // These begin empty and reach the view as labels, since what they say depends on the
        // direction, which the switch button changes.
        var (what, rate, costs) = (Title(""), Caption(""), Heading(""));
        var quantity = Quantity();
        var turn = Answer(290041, "Restart");
        var exchange = TextButton("", UiStyle.Primary, "Check").Saying(290042);
        var back = Answer(31207, "Back", key: "Back");
        var sheet = Sheet(600, what, rate, quantity, costs, turn, Row(exchange.Growing(), back.Growing()));
        return Waiting(Screen("Exchange", Veil(0.3f), sheet.At(0.5f, 0.5f)))
            .With(new CurrencyExchangeScreenView
            {
                quantityControl = quantity.Find<QuantityControl>()!, buyButton = exchange.Find<Button>()!,
                cancelButton = back.Find<Button>()!, switchButton = turn.Find<Button>()!, exchangeText = what.Find<Label>()!,
                exchangeRateText = rate.Find<Label>()!, costsText = costs.Find<Label>()!,
            })
            .With(new CurrencyExchangeScreenViewController()).With(new ScreenKeys { first = exchange.Find<Button>() });
    }

    /// <summary>None, less, a number, more, all.</summary>
    static SceneObject Quantity()
    {
        // The first says 0 and is the control's minButton; the other is its maxButton and takes
        // its word from the texts.
        var (none, all) = (TextButton("0").Sized(64), TextButton("").Saying(290043).Sized(84));
        var (less, more) = (Held("Minus"), Held("Plus"));
        var number = Title("");
        number.Find<Label>()!.alignment = new(0.5f, 0.5f);
        // The control sits on the card with its own AudioSource and click sound. The step
        // durations run from 0.35 down to 0.02, which is five and a half decrements of 0.06, so a
        // sixth would pass the lower limit.
        return Card(Row(none, less, number.Growing(), more, all)).With(new QuantityControl
        {
            minButton = none.Find<Button>(), maxButton = all.Find<Button>(), minusButton = less.Find<ButtonWithStateIndicator>()!,
            plusButton = more.Find<ButtonWithStateIndicator>()!, quantityText = number.Find<Label>()!,
            stepRepeat = 1, maxStepDuration = 0.35f, minStepDuration = 0.02f, stepDurationDecrement = 0.06f,
            clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click"),
        }).With(new AudioSource());
    }

    /// <summary>Goes on for as long as it is held.</summary>
    static SceneObject Held(string icon)
    {
        // Has a ButtonWithStateIndicator in place of the usual Button, as QuantityControl asks for
        // that type. It gets no Sounding, because the control has the click sound.
        var button = Piece(icon, new UiRect(), new Image { picture = UiStyle.ButtonPanel, color = UiStyle.Secondary },
            new ButtonWithStateIndicator { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors })
            .Sized(UiStyle.ControlHeight, UiStyle.ControlHeight);
        button.Children.Add(Picture(icon, 24).At(0.5f, 0.5f));
        return button;
    }
}
