/*
 * Plays through the dog menu with keys, one mouse click and typed text, then kills the selected
 * dog to show it hurt. Each press builds on the selection left by the one before, so adding or
 * dropping a key shifts everything after it.
 */
using App;
using App.Core;

namespace Views.Dogs;

/// <summary>Dogs to buy, to take along and to name, in the menu.</summary>
public sealed class KennelView : View
{
    public override string Scene => SceneNames.MenuScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 9000), Wait(0.5f),
        .. Keys(Key.Down, Key.Down, Key.Down, Key.Down), Picture("menu"),
        .. Keys(Key.Enter), Wait(1), Picture("own"), .. Keys(Key.Right), Wait(0.5f), Picture("forsale"),
        .. Keys(Key.Enter, Key.Enter), Picture("places"), .. Keys(Key.Down, Key.Enter), Point(1080, 312), .. Keys(Key.MouseLeft),
        stage => stage.Hands.Type("Crumb"), Wait(0.3f), Picture("name"), .. Keys(Key.Enter), Picture("named"), .. Keys(Key.Right),
        Film("husky", 6, 1.5f),
        Do(Hurt), Wait(2), Picture("hurt"),
    ];

    static void Hurt()
    {
        // The revive time goes to the save called husky, while the kill below hits whichever dog
        // is selected; the two match only if the key presses end on the husky.
        World.Find<SaveEntities>()!.PlayerSave.GetDogSave("husky")!.SetReviveTime(290);
        World.Find<DogShopViewController>()!.SelectedDog!.Health!.Kill(0, null);
    }

    static Step Point(float x, float y) => stage => stage.Hands.MoveMouse(new(x, y));

    /// <summary>
    /// Each key becomes a press and a pause of 0.3 seconds, so two keys give four steps.
    /// </summary>
    static Step[] Keys(params Key[] keys) => [.. keys.SelectMany(static key => new[] { Press(key), Wait(0.3f) })];
}
