/*
 * Walks in by the door, then jumps from spot to spot and takes a picture at each. Put sets the
 * place and Face the direction, so both come before the picture. The walks are timed, not
 * measured.
 */
using App.GUI;

namespace Views.Places;

/// <summary>Through the door of the casino and along the hall, with a look at everything there is to do.</summary>
public sealed class CasinoView : View
{
    public override string Scene => SceneNames.Casino;

    /// <summary>
    /// W stays down across the picture of the hall, so the first walk lasts 3 + 2.5 seconds.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("door"),
        Hold(Key.W),
        Wait(3),
        Picture("hall"),
        Wait(2.5f),
        Release(Key.W),
        Put(new(-2.6f, 0.1f, -6.5f), yaw: -90),
        Face(-90),
        Picture("roulette"),
        Film("players", frames: 6, secondsBetween: 1.2f),
        Put(new(2.2f, 0.1f, -6.5f), yaw: 90),
        Face(90),
        Picture("blackjack"),
        Put(new(10.8f, 0.1f, -4), yaw: 60),
        Face(60),
        Picture("bar"),
        Put(new(-10.4f, 0.1f, -11), yaw: -25),
        Face(-25),
        Picture("slots"),
        Put(new(0, 0.1f, 5)),
        Face(0),
        Picture("stage"),
        Film("singer", frames: 6, secondsBetween: 0.8f),
        Hold(Key.W),
        Wait(3.2f),
        Release(Key.W),
        Picture("on stage"),
        Face(180),
        Picture("from the stage"),
    ];
}
