/*
 * Lays chips on the roulette table by clicking things by name, lets a number come up and checks
 * the balance, the stacks, the views and the save. OpenTable starts each test with 1000 chips and
 * the game view open. Some tests call BeginSpin and SetResult themselves to fix the number, others
 * press the spin button. Chips leave the balance as soon as they are laid; a win is back at once
 * after SetResult, but the next bet has to wait for betsEnabled.
 */
using App.CurrencyExchange.Managers;
using RouletteGame;

namespace Game.Tests.Casino;

public sealed class RouletteTests : GameTest
{
    const int Start = 1000;

    [Fact]
    public void A_field_pays_by_the_numbers_it_covers()
    {
        OpenTable();
        foreach (var (field, number, back) in new[]
        {
            ("Straight 17", 17, 360), ("Straight 17", 18, 0), ("Straight 00", -1, 360), ("Split 17 20", 20, 180), ("Street 1 2 3", 2, 120),
            ("Corner 25 26 28 29", 28, 90), ("Line 1 2 3 4 5 6", 6, 60),
            ("Line 0 00 1 2 3", 0, 70), ("1st 12", 12, 30), ("Column 1", 4, 30),
            ("RED", 32, 20), ("RED", 0, 0), ("BLACK", -1, 0), ("EVEN", 0, 0),
        })
        {
            var before = BalanceManager.instance.GetQuantity();
            Tap("orangechip");
            Tap(field);
            Assert.Equal(before - 10, BalanceManager.instance.GetQuantity());
            ResultManager.Instance.BeginSpin();
            ResultManager.Instance.SetResult(number);
            Assert.True(before - 10 + back == BalanceManager.instance.GetQuantity(), $"{field} on {number}");
            // The chips of a win fly to the player, and bring nothing once more.
            RunUntil(() => ResultManager.Instance.betsEnabled);
            BetHistoryManager.instance.ClearBets();
            Assert.Equal(before - 10 + back, BalanceManager.instance.GetQuantity());
        }
    }

    [Fact]
    public void Chips_are_taken_back_the_last_one_first()
    {
        OpenTable();
        Tap("redchip");
        for (var chip = 0; chip < 3; chip++)
            Tap("Straight 17");
        Tap("greenchip");
        Tap("RED");
        // Three red chips of 25 and a green one of 5 make 80.
        Assert.Equal((75, 5, Start - 80), (On("Straight 17"), On("RED"), BalanceManager.instance.GetQuantity()));
        BetHistoryManager.instance.Undo();
        BetHistoryManager.instance.Undo();
        // The first Undo takes the 5 from RED, the second one of the three 25s.
        Assert.Equal((50, 0, Start - 50), (On("Straight 17"), On("RED"), BalanceManager.instance.GetQuantity()));
        BetHistoryManager.instance.ClearBets();
        Assert.Equal((0, Start), (On("Straight 17"), BalanceManager.instance.GetQuantity()));

        // What the last ball has taken cannot be taken back, nor played for again.
        Tap("RED");
        ResultManager.Instance.BeginSpin();
        ResultManager.Instance.SetResult(0);
        RunUntil(static () => ResultManager.Instance.betsEnabled);
        Tap("RED");
        BetHistoryManager.instance.Undo();
        // One Undo removes the only new bet; if the lost one were still in the history, a button
        // would stay usable.
        Assert.False(BetHistoryManager.instance.undoButton.interactable || BetHistoryManager.instance.spinButton.interactable);
    }

    [Fact]
    public void A_ball_that_is_caught_somewhere_is_thrown_again_and_the_table_opens()
    {
        OpenTable();
        var (view, ball) = (World.Find<RouletteCasinoMiniGameView>()!, World.Find<Ball>()!);
        Tap("RED");
        view.spinButton.Clicked.Raise();
        Run(0.5f);
        Assert.False(view.buttons.Active);
        // A kinematic body does not answer to forces, so the ball hangs where it is and cannot
        // roll into a pocket.
        ball.Find<Body>()!.isKinematic = true;
        Run(18);
        // After 18 seconds the spin is still going; the buttons come back only later, together
        // with a result.
        Assert.True(ResultManager.Instance.spinning);
        RunUntil(() => view.buttons.Active);
        Assert.True(ResultManager.Instance.betsEnabled);
        Assert.NotEqual("", view.resultText.text);
    }

    [Fact]
    public void The_ball_goes_round_in_its_pocket_before_the_first_spin_too()
    {
        OpenTable();
        var (ball, wheel) = (World.Find<Ball>()!.Transform, World.Find<AmericanWheel>()!.Transform);
        // The pocket is kept in the wheel's own frame: there the ball must stay within 0.01, while
        // in the world it moves by more than 0.1.
        var (start, pocket) = (ball.Position, wheel.InverseTransformPoint(ball.Position));
        Run(2);
        Assert.True(Vector3.Distance(start, ball.Position) > 0.1f);
        Assert.Equal(0, Vector3.Distance(pocket, wheel.InverseTransformPoint(ball.Position)), 0.01f);
    }

    [Fact]
    public void The_last_number_is_gone_when_one_comes_back_to_the_table()
    {
        OpenTable();
        var (number, views) = (World.Find<RouletteCasinoMiniGameView>()!.resultText, World.Find<ViewsManager>()!);
        number.text = "17";
        views.ShowView(PanelType.Pause);
        Run(0.1f);
        views.ShowView(PanelType.RouletteGame);
        Assert.Equal("", number.text);
    }

    [Theory]
    [InlineData("button", false, Start)]
    [InlineData("button", true, Start - 10)]
    [InlineData("menu", false, Start)]
    [InlineData("window", false, Start)]
    [InlineData("power cut", false, Start)]
    [InlineData("power cut", true, Start - 10)]
    public void Whoever_leaves_takes_his_chips_along_unless_the_ball_runs(string way, bool runs, int owned)
    {
        OpenTable();
        var view = World.Find<RouletteCasinoMiniGameView>()!;
        Tap("orangechip");
        Tap("RED");
        if (runs)
            view.spinButton.Clicked.Raise();
        // A power cut has no branch: nothing is called, so the save must already be right at this
        // moment. The exit button is pressed twice to show that the chips come back only once.
        if (way == "menu")
            World.Find<SceneLoadManager>()!.LoadMainMenu();
        else if (way == "window")
            GameRun.End();
        else if (way == "button")
            for (var time = 0; time < 2; time++)
                view.exitButton.Clicked.Raise();
        var saved = new SaveEntities().PlayerSave.currenciesSaveEntity.Record;
        Assert.Equal(owned, saved.GetCurrencyData(CurrencyType.RouletteMoney).ownedQuantity);
    }

    static void OpenTable()
    {
        SceneLoader.Load(SceneNames.RouletteScene);
        Run(0.1f);
        World.Find<CurrencyExchangeManager>()!.Add(CurrencyType.RouletteMoney, Start);
        // Whoever came without chips has been led to the exchange by then.
        Run(1.5f);
        World.Find<ViewsManager>()!.ShowView(PanelType.RouletteGame);
        Run(0.1f);
    }

    static void Tap(string name)
    {
        // Calls the click handler directly, so neither the mouse nor the camera plays a part.
        var thing = World.FindByName(name)!;
        thing.Find<IPointerClick>()!.OnPointerClick(new());
    }

    static int On(string field) => World.FindByName(field)!.Find<BetSpace>()!.chipStack.value;
}
