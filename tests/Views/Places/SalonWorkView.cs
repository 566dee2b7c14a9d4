/*
 * Serves one customer by keys, from the guide to getting up. Most waiting is for a state, not a
 * time: a customer exists, is near the chair, then is seated. The player is moved beside the chair
 * or to the barber's place in between.
 */
using App.Minigames.HairDressing;

namespace Views.Places;

/// <summary>One customer from the door to the stars.</summary>
public sealed class SalonWorkView : View
{
    public override string Scene => "HairdressingSaloon";

    /// <summary>
    /// Needs a customer in the world, so the steps await one before they ask.
    /// </summary>
    static bool IsNearChair =>
        Vector3.Distance(World.Find<Customer>()!.Transform.Position, World.Find<Customer>()!.Chair.StayPosition) < 1.2f;

    static Customer? Seated => World.FindAll<Customer>().Find(static customer => customer.IsWaiting);

    /// <summary>
    /// Places that depend on a customer are read inside a stage lambda, when the step runs; while
    /// the list is being built there may be no customer yet.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Press(Key.F1),
        Wait(0.3f),
        Picture("guide"),
        Press(Key.Escape),
        Await(static () => World.Find<Customer>().Exists(), 5),
        stage => Put(World.Find<Customer>()!.Chair.StayPosition + new Vector3(-1.7f, 0.1f, 0.3f))(stage),
        Face(70),
        Await(static () => IsNearChair, 30),
        Film("sittingDown", frames: 16, secondsBetween: 0.2f),
        Await(static () => Seated.Exists(), 10),
        stage => Put(((BarberChair)Seated!.Chair).BarberPosition with { Y = 0.1f })(stage),
        Face(0),
        Wait(0.5f),
        Picture("offer"),
        Press(Key.E),
        Wait(3),
        Picture("wish"),
        .. Enumerable.Range(1, 6).SelectMany(static number => new[] { Press(Key.D), Wait(0.3f), Picture($"haircut{number}") }),
        // What he has on his head already is no haircut.
        Press(Key.Enter),
        Press(Key.D),
        Press(Key.Enter),
        Wait(0.5f),
        Picture("stars"),
        stage => Put(World.Find<Customer>()!.Chair.StayPosition + new Vector3(-1.7f, 0.1f, 0.3f))(stage),
        Press(Key.Enter),
        Film("gettingUp", frames: 16, secondsBetween: 0.15f),
    ];
}
