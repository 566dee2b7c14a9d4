using App.Minigames.HairDressing;

namespace Views.Places;

/// <summary>One customer from the door to the stars.</summary>
public sealed class SalonWorkView : View
{
    public override string Scene => "HairdressingSaloon";

    static Customer? Seated => World.FindAll<Customer>().Find(static customer => customer.IsWaiting);

    public override IReadOnlyList<Step> Steps =>
    [
        Await(static () => World.Find<Customer>().Exists(), 5),
        Put(new(0, 0.1f, -3)),
        Face(0),
        Wait(8),
        Film("coming", frames: 8, secondsBetween: 1),
        Await(static () => Seated.Exists(), 30),
        Picture("seated"),
        stage => Put(Seated!.Transform.Position with { Y = 0.1f, Z = 2.4f })(stage),
        Wait(0.5f),
        Picture("offer"),
        Press(Key.E),
        Wait(2.5f),
        Picture("wish"),
        Press(Key.D),
        Wait(0.3f),
        Film("haircuts", frames: 1, secondsBetween: 0.1f),
        Press(Key.D),
        Wait(0.3f),
        Picture("second"),
        Press(Key.Enter),
        Wait(0.5f),
        Picture("stars"),
        Press(Key.Enter),
        Wait(0.2f),
        Film("leaving", frames: 8, secondsBetween: 0.4f),
    ];
}
