/*
 * Tests the cash machine as a bank and as a target for hacking. Own sets cash and savings, Machine
 * opens its offer, and clicks on the views lead on to the hacking screen and its result. Some
 * tests call Hack or FinishMinigame directly to skip the screens before them.
 */
namespace Game.Tests.Money;

public sealed class CashMachineTests : MoneyTest
{
    static ATMInteractiveObject Machine => World.Find<ATMInteractiveObject>()!;

    static ATMOfferView Offer => World.Find<ATMOfferView>()!;

    [Theory]
    [InlineData(700, 300, 0, 1000)]
    [InlineData(0, 300, 0, 300)]
    [InlineData(700, int.MaxValue - 699, 700, int.MaxValue - 699)] // too much for one account
    public void All_cash_goes_to_the_bank_and_back_or_nothing_does(int cash, int savings, int cashLeft, int savingsThen)
    {
        Own(cash, savings);
        Machine.Interact();
        Run(0.05f);
        Assert.Equal(PanelType.ATMOffer, Shown);
        Click(Offer.buttonDeposit);
        Assert.Equal((cashLeft, savingsThen), (Save.score, Save.bankDeposit));
        Assert.Equal($"${savingsThen}", Offer.textToWithdraw.text);
        Click(Offer.buttonWithdraw);
        // Added as long, since the last row's total doesn't fit an int. Only the total is checked,
        // so nothing may be lost or created on the way back.
        Assert.Equal((long)cash + savings, (long)Save.score + Save.bankDeposit);
    }

    [Fact]
    public void Whoever_finds_the_symbols_in_time_is_paid_and_the_next_hack_is_harder()
    {
        Own(50, 0);
        Machine.Interact();
        Run(0.05f);
        Click(Offer.buttonHack);
        Assert.Equal(PanelType.HackingScreen, Shown);
        var puzzle = World.Find<HackingScreenView>()!;
        // The position of a symbol in SolutionValues is also the position of its button, so both
        // have to keep the same order. The copy guards the loop against changes to the list while
        // buttons are clicked.
        foreach (var symbol in puzzle.PuzzleValues.ToArray())
            Click(puzzle.solutionsList.FindAllBelow<Button>()[puzzle.SolutionValues.IndexOf(symbol)]);

        Assert.Equal(PanelType.HackingResult, Shown);
        Run(0.5f);
        Click(World.Find<HackingResultView>()!.buttonClose);
        Assert.Equal(PanelType.Game, Shown);
        // The 50 he had and 1000 for the first hack.
        Assert.Equal(1050, Save.score);
        Assert.Equal(19.5f, Machine.TimeLimit);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_is_too_slow_or_picks_wrong_too_often_is_wanted_and_whoever_gives_up_is_not()
    {
        Machine.Hack();
        Run(0.05f);
        Click(World.Find<HackingScreenView>()!.buttonCancel);
        Assert.Equal(0, World.Find<CrimeManager>()!.starCount);

        Machine.Hack();
        Run(0.05f);
        var puzzle = World.Find<HackingScreenView>()!;
        // Offers the second symbol of the puzzle over and over, without letting any time pass. The
        // screen is therefore still open after 15 picks and closes only during the 5.2 s that
        // follow.
        for (var wrong = 0; wrong < 15; wrong++)
            puzzle.PickSolution!(puzzle.SolutionValues.IndexOf(puzzle.PuzzleValues[1]));
        Assert.Equal(PanelType.HackingScreen, Shown);
        Run(5.2f);
        Assert.Equal(PanelType.Game, Shown);
        Assert.Equal(1, World.Find<CrimeManager>()!.starCount);
    }

    [Fact]
    public void A_machine_is_empty_after_its_largest_reward()
    {
        // Rewards rise by 500, from 1000 for the first hack to 10000 for the nineteenth. After
        // that the click on the hack button has to leave the offer on the screen.
        for (var hack = 1; hack <= 19; hack++)
        {
            Assert.True(Machine.IsHackAvailable);
            Machine.FinishMinigame(MinigameResult.Completed);
            Assert.Equal(500 + 500 * hack, World.Find<RewardManager>()!.RewardAmount);
        }
        Machine.Interact();
        Open(PanelType.ATMOffer, Machine);
        Click(Offer.buttonHack);
        Assert.Equal(PanelType.ATMOffer, Shown);
    }

    [Fact]
    public void The_clock_of_a_hack_has_two_digits_for_each_of_its_parts()
    {
        // Only between two hundredths three of them appeared.
        PicturesASecond = 300;
        Machine.Hack();
        Run(0.1f);
        var clock = World.Find<HackingScreenView>()!;
        // Looks at every single picture, about 900 of them in three seconds, because a wrong width
        // may show in only one.
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            Assert.Equal((2, 2), (clock.secondsText.Value!.Length, clock.milisecondsText.Value!.Length));
        }
    }
}
