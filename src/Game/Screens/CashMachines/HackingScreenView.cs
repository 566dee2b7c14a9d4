/*
 * Draws the hacking puzzle and passes picks on, without knowing its rules. The controller supplies
 * the value lists, the pictures through GetGraphics and the callbacks. OnShow creates as many
 * controls as the lists need; a refresh then redraws the row or the heap, but only where its flag
 * was raised, and lowers both flags. Clock, bar and lights follow their variables through bindings
 * instead.
 */
namespace App.GUI;

/// <summary>A row of symbols to be found, a heap to pick them from, and a clock.</summary>
public sealed class HackingScreenView : BaseView
{
    public readonly StringVar minutesText = new(), secondsText = new(), milisecondsText = new();
    public readonly ColorVar criticalColor = new(), progressColor = new();

    /// <summary>Part of the time that is left.</summary>
    public readonly FloatVar progress = new();

    /// <summary>Time is nearly up; the last pick was wrong.</summary>
    public readonly BoolVar isWarningIndicator = new(), isErrorIndicator = new();

    public HackingItemControl itemTemplate = null!;
    public Button? buttonCancel;
    public HorizontalLayout puzzleList = null!;
    public GridLayout solutionsList = null!;
    public Image[] blinkIndicators = [];
    public Image progressIndicator = null!;
    public Label textMinutes = null!, textSeconds = null!, textMiliseconds = null!;

    /// <summary>
    /// Both grow to the largest count needed so far and are used again at each show; Draw hides
    /// those left over. A control's place in its list equals the place of its value.
    /// </summary>
    readonly List<HackingItemControl> puzzleControls = new(8), solutionControls = new(8);
    Image imagePuzzleBG = null!;
    Color colorPuzzleBG;
    float maxProgressWith;

    /// <summary>Asks for the row or the heap to be drawn again.</summary>
    public bool RefreshPuzzle { get; set; }

    public bool RefreshSolutions { get; set; }

    public List<int> PuzzleValues { get; set; } = [];

    public List<int> SolutionValues { get; set; } = [];

    public Func<int, Picture?>? GetGraphics { get; set; }

    /// <summary>Takes the place in the heap.</summary>
    public Action<int>? PickSolution { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.HackingScreen;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        imagePuzzleBG = puzzleList.Transform.FindComponentDeep<Image>("BG")!;
        colorPuzzleBG = imagePuzzleBG.color;
        // The width found at the start counts as the full bar and has to be read before the
        // progress binding changes it: 400 wide at a part of 0.25 gives 100.
        maxProgressWith = progressIndicator.Find<UiRect>()!.sizeDelta.X;
        Bind(criticalColor, color => Array.ForEach(blinkIndicators, lamp => lamp.color = color));
        Bind(buttonCancel, () => Close);
        Bind(textMinutes, minutesText);
        Bind(textSeconds, secondsText);
        Bind(textMiliseconds, milisecondsText);
        Bind(progress, part => progressIndicator.Find<UiRect>()!.sizeDelta =
            progressIndicator.Find<UiRect>()!.sizeDelta with { X = maxProgressWith * part });
        Bind(progressColor, color => progressIndicator.color = color);
        Bind(isWarningIndicator, isOn => Array.ForEach(blinkIndicators, lamp => lamp.Enabled = isOn));
        // The critical colour is read when the flag changes, so a colour set later shows only from
        // the next change on.
        Bind(isErrorIndicator, isOn => imagePuzzleBG.color = isOn ? criticalColor.Value : colorPuzzleBG);
    }

    protected override void OnShow(bool resume)
    {
        // The lists must be filled by now, because Draw walks the controls: a value beyond their
        // number would not be shown.
        Provide(solutionControls, SolutionValues.Count, solutionsList.Object, isReadOnly: false);
        Provide(puzzleControls, PuzzleValues.Count, puzzleList.Object, isReadOnly: true);
    }

    protected override void OnRefresh(bool force)
    {
        if (RefreshPuzzle)
            Draw(puzzleControls, PuzzleValues);
        if (RefreshSolutions)
            Draw(solutionControls, SolutionValues);
        RefreshPuzzle = RefreshSolutions = false;
    }

    void Provide(List<HackingItemControl> controls, int count, SceneObject list, bool isReadOnly)
    {
        // With 5 controls there and 8 needed, 3 are added; with 8 there and 5 needed, nothing
        // happens.
        while (controls.Count < count)
        {
            var control = itemTemplate.Object.Instantiate(list).Find<HackingItemControl>()!;
            control.Initialize(isReadOnly);
            // Controls of the row get the handler too, but Initialize has disabled their buttons.
            control.Click = OnItemClicked;
            controls.Add(control);
        }
    }

    /// <summary>A symbol that was found leaves a gap.</summary>
    void Draw(List<HackingItemControl> controls, List<int> values)
    {
        for (var i = 0; i < controls.Count; i++)
        {
            controls[i].Object.Active = i < values.Count;
            // A value for which GetGraphics has no picture gives null: the control stays active
            // with its image off, and that is the gap. Controls beyond the end of the list are
            // inactive altogether.
            controls[i].Sprite = i < values.Count ? GetGraphics?.Invoke(values[i]) : null;
        }
    }

    /// <summary>
    /// IndexOf gives the place in the heap, which the controller uses as an index into the game's
    /// solutions. For a control of the row it would be -1.
    /// </summary>
    void OnItemClicked(HackingItemControl control) => PickSolution?.Invoke(solutionControls.IndexOf(control));
}
