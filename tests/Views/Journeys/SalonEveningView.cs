/*
 * Waits for a customer, opens his wish, leaves it once and returns, then finishes the work and
 * goes out by the door. EveningOutView plays these steps between both arrivals.
 */
using App.Core;
using App.Minigames.HairDressing;

namespace Views.Journeys;

/// <summary>The first customer, whom the hero leaves alone for a moment, and the way out on foot.</summary>
public sealed class SalonEveningView : EveningOutView
{
    protected override SceneType Behind => SceneType.HairDressingMiniGame;

    /// <summary>
    /// The customer gets up to sixty seconds to sit down. The step after that needs him, and his
    /// chair has to be a BarberChair, or the cast throws.
    /// </summary>
    protected override IReadOnlyList<Step> Evening =>
    [
        Wait(2), Press(Key.Escape), Wait(0.6f), Picture("paused"), Press(Key.Escape), Wait(0.5f),
        Await(static () => Seated.Exists(), 60), Picture("customer"),
        stage => Put(((BarberChair)Seated!.Chair).BarberPosition with { Y = 0.1f })(stage), Face(0), Wait(0.5f), Picture("offer"),
        Press(Key.E), Press(Key.E), Wait(1.5f), Picture("wish"), Press(Key.Escape), Wait(1), Picture("thinks again"),
        Press(Key.E), Wait(1.5f), Picture("at it again"),
        Press(Key.D), Wait(0.3f), Press(Key.D), Wait(0.3f), Press(Key.Enter), Wait(0.5f), Picture("stars"), Press(Key.Enter), Wait(0.7f),
        Picture("tip"), WayOut, Hold(Key.S), Wait(0.3f), Release(Key.S), Picture("way out"), Press(Key.E),
    ];

    /// <summary>
    /// Evaluated anew on each use, so it gives null once nobody waits.
    /// </summary>
    static Customer? Seated => World.FindAll<Customer>().Find(static customer => customer.IsWaiting);

    static Step WayOut => stage =>
    {
        var door = World.FindByName("Way to Game")!.Transform;
        // Placed 1.2 metres before the door and just above the floor.
        Put(door.Position + door.Forward * 1.2f + Vector3.UnitY * 0.1f)(stage);
        Face(door.EulerAngles.Y + 180)(stage);
    };
}
