/*
 * Supplies a view and a controller for tests that need to see or steer the life of a screen. The
 * view notes each show and hide, counts the refreshes that found `Lamp` dirty, and can be made to
 * fail. Both run the callbacks a test has set.
 */
namespace Game.Tests.Screens;

/// <summary>A screen that writes down what happens to it, and does what a test wants meanwhile.</summary>
public sealed class NotedView : BaseView
{
    public PanelType type;
    public bool isPlayed = true;

    /// <summary>
    /// One list for all views, so the order between several screens can be read from it. Nothing
    /// here empties it.
    /// </summary>
    public static List<string> Notes { get; } = [];

    public BoolVar Lamp { get; } = new();

    public int Drawn { get; private set; }

    public bool Breaks { get; set; }

    public Action? WhenShown { get; set; }

    public override PanelType GetViewType() => type;

    public override bool IsGameplayView() => isPlayed;

    protected override void OnShow(bool resume)
    {
        // Noted before the callback runs, so whatever the callback causes is listed after it.
        Notes.Add($"{type} {(resume ? "resumes" : "shows")}");
        WhenShown?.Invoke();
    }

    protected override void OnHide(bool suspend) => Notes.Add($"{type} {(suspend ? "waits" : "hides")}");

    protected override void OnRefresh(bool force)
    {
        // Thrown before `Lamp` is looked at, so a failing refresh never raises `Drawn`.
        if (Breaks)
            throw new InvalidOperationException("A faulty screen");
        if (VarIsDirty(Lamp))
            Drawn++;
    }
}

public sealed class NotedController : BaseController<NotedView, string>
{
    public Action? WhenShown { get; set; }

    public Action? WhenRefreshed { get; set; }

    public string? Told => context;

    protected override void OnShow(bool resume) => WhenShown?.Invoke();

    protected override void OnRefresh(bool force) => WhenRefreshed?.Invoke();
}
