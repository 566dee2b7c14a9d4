/*
 * Plays a fixed list of steps that unlocks the console in the menu, enters the city and clicks
 * through its buttons, taking a picture after what they do. Try makes the steps for one action,
 * and Choose makes the click inside it. The order matters, as the steps work on one running game:
 * what an action changes is still there for the next ones.
 */
using App.Core;
using App.Save;

namespace Views.Boot;

/// <summary>
/// Somebody who tests the game unlocks the console in the menu, goes into the city and tries everything there with his mouse.
/// </summary>
public sealed class CheatsView : View
{
    public override string Scene => "Menu";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), .. ConsoleView.Unlock, Press(Key.Enter), Arrive(SceneNames.GameScene), Do(WithoutBreaks), Wait(1), Picture("01 city"),
        Press(Key.Escape), Wait(0.2f), Choose("Add the numbers"), Choose("Health and armour"), Choose("All weapons"), Picture("02 open"),
        Choose("Type a code"), Picture("03 typing"), Press(Key.Escape), Wait(0.5f), Picture("04 richer"),
        Press(Key.P), Wait(0.6f), Picture("05 pause"), Press(Key.P), Wait(0.6f),
        Press(Key.Tab), Wait(1.5f), Picture("06 armed"), Press(Key.Tab), Wait(0.5f),
        .. Try("Fall or stand", 0.6f, "07 fallen"), .. Try("Fall or stand", 3, "08 up again"),
        .. Try("Most wanted", 5, "09 wanted"), .. Try("Not wanted", 1, "10 forgotten"),
        .. Try("Be arrested", 3, "11 arrested"), Press(Key.Enter), Wait(2), Picture("12 free"),
        .. Try("Die", 6, "13 dead"), Press(Key.Enter), Wait(2), Picture("14 alive"), .. Try("Immortal", 0.5f, "15 immortal"),
    ];

    /// <summary>
    /// Needs the SaveEntities of the loaded scene, so it comes after Arrive.
    /// </summary>
    static void WithoutBreaks() => World.Find<SaveEntities>()!.SettingsSave.reklamy = 1;

    /// <summary>
    /// The second Escape closes the console before the wait, so the seconds given are time for the
    /// action to show in the city.
    /// </summary>
    static Step[] Try(string action, float seconds, string picture) =>
        [Press(Key.Escape), Wait(0.2f), Choose(action), Press(Key.Escape), Wait(seconds), Picture(picture)];

    /// <summary>
    /// The button is looked up when the step is played, not when the list is made, so it has to
    /// exist only then. The middle of its area, turned into world coordinates, serves as the place
    /// of the mouse. The 0.1 seconds before the click let the game notice the mouse there, those
    /// after it let the click take effect.
    /// </summary>
    static Step Choose(string button) => stage =>
    {
        var rect = World.FindByName(button)!.Find<UiRect>()!;
        var middle = rect.Transform.TransformPoint(new(rect.Area.Center, 0));
        stage.Hands.MoveMouse(new(middle.X, middle.Y));
        stage.Play(0.1f);
        Press(Key.MouseLeft)(stage);
        stage.Play(0.1f);
    };
}
