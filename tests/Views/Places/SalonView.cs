/*
 * Looks around the salon without serving anybody. It waits for a first customer, tries the door on
 * foot, and then jumps to the mirrors, to the cutting and to the view of the street.
 */
using App.Minigames.HairDressing;

namespace Views.Places;

public sealed class SalonView : View
{
    public override string Scene => "HairdressingSaloon";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("start"),
        Await(static () => World.FindAll<Customer>().Exists(static customer => customer.IsWaiting), 30),
        Wait(0.5f),
        Picture("somebody waits"),

        // The door opens, but not for somebody in a costume.
        Face(180),
        Hold(Key.W),
        Wait(3),
        Release(Key.W),
        Picture("door"),

        Put(new(-3.2f, 0.1f, 4.6f)),
        Face(0),
        Picture("mirrors"),

        Put(new(-5.8f, 0.1f, 2.4f), yaw: 30),
        Wait(0.5f),
        Film("cutting", frames: 4, secondsBetween: 0.3f),

        Put(new(2.5f, 0.1f, -1)),
        Face(180),
        Wait(0.5f),
        Picture("street"),
    ];
}
