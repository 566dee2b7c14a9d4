/*
 * Clicks through the showpieces one by one and films each, then turns the view with the right
 * mouse button held and scrolls out.
 */
using App.GUI;
using App.Showpieces;
using Views.Places;

namespace Views.Effects;

/// <summary>Leafs through all the effects on the stage, and walks round one of them.</summary>
public sealed class GalleryView : TableView
{
    /// <summary>
    /// The number of clicks on the next button, and of films, which are named 1 to 16.
    /// </summary>
    const int Effects = 16;

    public override string Scene => SceneNames.Showpieces;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1.2f), Picture("hall"),
        .. Enumerable.Range(1, Effects).SelectMany(static number => (Step[])[Next, Wait(0.6f), Film($"{number}", 3, 0.5f)]),
        Hold(Key.MouseRight), Look(60, 20), Wait(0.1f), Release(Key.MouseRight), Wait(2), Picture("turned"),
        static stage => stage.Hands.Scroll(-3), Wait(0.5f), Picture("outside"),
    ];

    /// <summary>
    /// The button is looked up at each click, not when the list is built.
    /// </summary>
    static Step Next => Click(static () => World.Find<toggleControlSingle>()!.nextButton!);
}
