namespace Views.Boot;

/// <summary>The developers' console, called up in the menu as its makers do.</summary>
public sealed class ConsoleView : View
{
    public override string Scene => "Menu";

    public override IReadOnlyList<Step> Steps => [Wait(1), .. Unlock, Press(Key.Escape), Wait(0.5f), Picture("open")];

    public static IEnumerable<Step> Unlock =>
    [
        .. Enumerable.Repeat<Step[]>([Press(Key.Escape), Wait(0.1f)], 11).SelectMany(static step => step),
        Press(Key.Escape, 3.2f), Wait(0.2f),
    ];
}
