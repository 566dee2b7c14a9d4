/*
 * Tests the control for quantities on the screen where money is changed for chips in the casino.
 * One test holds the plus button by key or by mouse and counts the steps; the other sends pointer
 * events to all four buttons and listens for a sound. Both load the casino and open the view
 * themselves.
 */
using App.CurrencyExchange.DataContexts;

namespace Game.Tests.Money;

public sealed class ChipsTests : GameTest
{
    /// <summary>Whoever has no mouse gets on as well, be it step by step.</summary>
    [Theory]
    [InlineData(Key.Enter, 0.1f, 1)]
    [InlineData(Key.MouseLeft, 26, 1000)]
    public void The_plus_adds_chips_and_ever_faster_while_it_is_held(Key key, float seconds, int steps)
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.2f);
        World.Find<SaveEntities>()!.PlayerSave.score = 5000;
        World.Find<ViewsManager>()!.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(CurrencyType.RouletteMoney));
        // A mouse that has not come to rest yet points at nothing.
        Run(0.4f);
        var amount = World.Find<CurrencyExchangeScreenView>()!.quantityControl;
        amount.Quantity = 0;
        // The middle of the button in its own space, turned into the world's, where it serves
        // directly as the position of the mouse.
        var middle = amount.plusButton.Transform.TransformPoint(new(amount.plusButton.Rect.Area.Center, 0));
        Hands.MoveMouse(new(middle.X, middle.Y));
        Run(0.1f);
        Assert.Equal(amount.plusButton.Object, Selection.Current);

        Hands.Hold(key);
        Run(seconds);
        Hands.Release(key);
        // Counted in increments. A thousand steps in 26 s are more than 38 a second, which asks
        // for the growing speed; the upper bound catches one that runs away.
        Assert.InRange(amount.Quantity / amount.increment, steps, 3000);
    }

    [Fact]
    public void Whoever_counts_his_chips_hears_every_button()
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.2f);
        World.Find<SaveEntities>()!.PlayerSave.score = 30;
        World.Find<ViewsManager>()!.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(CurrencyType.RouletteMoney));
        var picker = World.Find<CurrencyExchangeScreenView>()!.quantityControl;
        foreach (var button in (Button[])[picker.minButton!, picker.plusButton, picker.minusButton, picker.maxButton!])
        {
            // The buttons share one source of sound, so it has to be silent before the next click,
            // or the last button's sound would count for this one.
            RunUntil(() => !IsHeard(), 1);
            button.OnPointerDown(new PointerEvent());
            button.OnPointerUp(new PointerEvent());
            button.OnPointerClick(new PointerEvent());
            Assert.True(IsHeard(), button.Object.Name);
        }

        bool IsHeard() => picker.Find<AudioSource>().OrNull()?.IsPlaying == true;
    }
}
