using System.Runtime.CompilerServices;
using App.Core;

namespace Views.Boot;

/// <summary>From the menu to the first moment in the city.</summary>
public sealed class LoadingView : View
{
    public override string Scene => "Menu";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Press(Key.Enter),
        Until(() => LoadingScreen.Instance!.Progress > 0.6f),
        Picture("halfway"),
        Until(() => !LoadingScreen.Instance!.Object.Active),
        Picture("there"),
    ];

    /// <summary>The city is built at its own speed, whatever the clock of the game says.</summary>
    static Step Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string awaited = "") =>
        stage => stage.PlayUntil(condition, awaited);
}
