/*
 * Connects the puzzle logic in HackingMinigame with its screen. OnShow sets the limits, starts the
 * game and deals the pictures; each refresh then advances the game and shows the time left, while
 * picks come from the view in between. The game ends through a refresh, a pick or the cancel
 * button, and all three lead to Finish, which returns to gameplay and tells the machine the
 * result.
 */
namespace App.GUI;

/// <summary>Runs the puzzle, which goes on while the world stands still.</summary>
public sealed class HackingScreenViewController : BaseController<HackingScreenView, IHackingMinigameContext>
{
    /// <summary>Seconds for which the row shows a wrong pick.</summary>
    const float ErrorDuration = 0.25f;

    /// <summary>Tells why the police is coming.</summary>
    const int AlarmID = 290016;

    /// <summary>Pictures of symbols, at least as many as there are to choose from.</summary>
    public Picture[] graphics = [];
    /// <summary>
    /// ShowTime tests the critical band before the warning band, so the critical Value has to be
    /// the lower one for both to appear.
    /// </summary>
    public Indication criticalIndication = new(), warningIndication = new(), normalIndication = new();

    /// <summary>Seconds between on and off of the warning lights.</summary>
    public float blinkInterval = 0.5f;
    public AudioClip? clickSound, successSound;

    /// <summary>Seconds for the puzzle, and those that a wrong pick costs, where the machine doesn't say.</summary>
    const float UsualLimit = 20, UsualPenalty = 1;

    readonly HackingConfig config = new() { MaxSolutionsLegth = 8, MaxPuzzleLength = 5 };
    /// <summary>
    /// Leads from a symbol's value to its picture for this game. Row and heap share it, so equal
    /// values look the same in both.
    /// </summary>
    readonly Dictionary<int, Picture> map = new(8);
    readonly HackingMinigame game = new();
    CameraSounds? sounds;
    /// <summary>
    /// Both count down in real time, as the world stands still meanwhile.
    /// </summary>
    float warningTimer, errorTimer;

    protected override void OnInitialize()
    {
        sounds = ServiceLocator.Get<CameraSounds>();
        view.GetGraphics = map.GetValueOrDefault;
        view.PickSolution = PickSolution;
        view.Close = () => Finish(MinigameResult.None);
        view.criticalColor.Value = criticalIndication.Color;
        view.progressColor.Value = normalIndication.Color;
    }

    protected override void OnShow(bool resume)
    {
        // Without a machine the usual values apply. The hero's HackingTime is added to the limit
        // in either case, so 20 seconds and an attribute of 5 make 25.
        config.TimePenalty = context.OrNull()?.Penalization ?? UsualPenalty;
        config.TimeLimit = (context.OrNull()?.TimeLimit ?? UsualLimit)
            + ServiceLocator.GetPlayerModel().Agent.GetAttributeValue(AttributeType.HackingTime);
        game.Start(config);
        // Needs the started game, as the pictures are dealt to its solutions.
        DealSymbols();
        (view.SolutionValues, view.PuzzleValues) = (game.Solutions, game.Puzzle);
        view.RefreshPuzzle = view.RefreshSolutions = true;
        view.isWarningIndicator.Value = view.isErrorIndicator.Value = false;
    }

    protected override void OnRefresh(bool force)
    {
        // Once there is a result, Finish has been called for it; going on would report it to the
        // machine again with each refresh.
        if (game.Result != MinigameResult.None)
            return;
        game.Update();
        // A last step that overshoots the end would otherwise show negative time.
        ShowTime(Math.Max(0, game.TimeLimit), game.MaxTimeLimit);
        if (game.Result != MinigameResult.None)
            Finish(game.Result);
    }

    /// <summary>Others each time.</summary>
    void DealSymbols()
    {
        graphics.Shuffle();
        map.Clear();
        // Zip stops at the shorter side, so values left without a partner have no picture. A value
        // that occurs twice keeps the later picture for both.
        foreach (var (value, picture) in game.Solutions.Zip(graphics))
            map[value] = picture;
    }

    void ShowTime(float left, float limit)
    {
        var part = limit > 0 ? left / limit : 0;
        // For example, 75.25 seconds give 1 minute, 15 seconds and 25 hundredths.
        var minutes = MathF.Floor(left / 60);
        var seconds = MathF.Floor(left - 60 * minutes);
        view.minutesText.Value = minutes.ToString("00");
        view.secondsText.Value = seconds.ToString("00");
        // Two digits, so hundredths.
        view.milisecondsText.Value = ((int)((left - 60 * minutes - seconds) * 100)).ToString("00");
        view.progress.Value = part;
        var band = part < criticalIndication.Value ? criticalIndication
            : part < warningIndication.Value ? warningIndication : normalIndication;
        view.progressColor.Value = band.Color;

        if (band == criticalIndication)
            Blink();
        else
            view.isWarningIndicator.Value = false;
        errorTimer -= Time.RealDelta;
        if (errorTimer <= 0)
            view.isErrorIndicator.Value = false;
    }

    void Blink()
    {
        // Flips the lights each time blinkInterval has run out. A timer already at zero flips them
        // on the first call.
        warningTimer -= Time.RealDelta;
        if (warningTimer <= 0)
            (warningTimer, view.isWarningIndicator.Value) = (blinkInterval, !view.isWarningIndicator.Value);
    }

    void PickSolution(int index)
    {
        sounds.OrNull()?.PlayOneShot(clickSound);
        // The game takes the value, not its place in the heap. A hit has the row redrawn; a miss
        // colours its background until errorTimer runs out in ShowTime.
        if (game.PickItem(game.Solutions[index]))
            view.RefreshPuzzle = true;
        else
            (view.isErrorIndicator.Value, errorTimer) = (true, ErrorDuration);
        if (game.Result == MinigameResult.None)
            return;
        Finish(game.Result);
        sounds.OrNull()?.PlayOneShot(successSound);
    }

    void Finish(MinigameResult result)
    {
        // Taken before the view changes, so that the result goes to the machine this game was
        // played at.
        var machine = context;
        viewsManager.ShowLastGameplayView();
        machine.OrNull()?.FinishMinigame(result);
        // Cancelling passes None, so only a lost game brings up the alarm text.
        if (result == MinigameResult.Failed)
            ServiceLocator.SendMessage(
                MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(AlarmID, TextColor.Red));
    }
}
