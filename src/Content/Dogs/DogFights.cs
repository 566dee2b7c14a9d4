/*
 * Makes the clips for a dog's bite and its death out of keyed turns and shifts of the joints that
 * DogBody names, with times as shares of the clip. Bite leaves the legs to Stepping, which places
 * the paws; Die turns the legs itself, as the paws leave the ground.
 */
using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>How dogs bite, and how they fall.</summary>
static class DogFights
{
    /// <summary>Leaps off its hind legs, snaps, and shakes what it has got.</summary>
    public static PartClip Bite(DogBuild dog) => Posed("Dog bites", 0.62f,
    [
        ("DogBody", FromRest((0.18f, Shift(0.1f, -14, 0, 0, 0.22f)), (0.5f, Shift(0.06f, -8, 0, 0, 0.18f)))),
        ("DogNeck", FromRest((0.1f, Turn(-20)), (0.2f, Turn(16)), (0.35f, Turn(12, 20)), (0.5f, Turn(12, -20)), (0.65f, Turn(10, 14)))),
        ("DogJaw", [(0, Turn(12)), (0.1f, Turn(48)), (0.2f, Turn(2)), (0.65f, Turn(2)), (0.8f, Turn(24)), (1, Turn(10))]),
        .. Both("DogEar", FromRest((0.2f, Turn(-30)))),
    ]).Stepping(dog, (leg, t) => t is 0 or 1 ? default
        : leg.IsFront ? new(dog.Leg * 0.9f, dog.Leg * 0.5f, 25) : new(dog.Leg * 0.1f, 0, 30));

    /// <summary>Onto its side.</summary>
    public static PartClip Die(DogBuild dog)
    {
        // Lying on its side, the trunk has its middle half a width above the ground: for the
        // shepherd 0.165 - 0.45 = -0.285 m from where it stood.
        var down = dog.Chest - dog.Height;
        // The trunk lands at 0.6, rebounds by 2 cm at 0.7, and then settles.
        return Posed("Dog dies", 1.3f,
        [
            ("DogBody", [(0, Turn(0)), (0.25f, Shift(0.03f, -12)), (0.6f, Shift(down, 0, 0, 84)), (0.7f, Shift(down + 0.02f, 0, 0, 78)),
                (1, Shift(down, 0, 0, 88))]),
            ("DogNeck", [(0, Turn(0)), (0.25f, Turn(-24)), (0.7f, Turn(20)), (1, Turn(26))]),
            ("DogJaw", [(0, Turn(0)), (0.25f, Turn(34)), (1, Turn(16))]), ("DogTail", [(0, Turn(0)), (1, Turn(-8))]),
            .. Both("DogLegF", (0, Turn(0)), (0.4f, Turn(-30)), (1, Turn(-14))),
            .. Both("DogLegB", (0, Turn(0)), (0.4f, Turn(30)), (1, Turn(16))),
            .. Both("DogFootF", (0, Turn(0)), (1, Turn(35))), .. Both("DogFootB", (0, Turn(0)), (1, Turn(12))),
        ]);
    }
}
