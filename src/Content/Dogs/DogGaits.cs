using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>How dogs stand, trot and gallop.</summary>
static class DogGaits
{
    static readonly string[] legs = ["FL", "FR", "BL", "BR"];

    public static PartClip Stand() => Flowing("Dog stands", 3, loop: true,
        ("DogBody", static t => Shift(0.006f * Wave(t * 2))), ("DogNeck", static t => Turn(3 * Wave(t), 12 * Wave(t))),
        ("DogHead", static t => Turn(0, 0, 7 * Wave(t, 0.2f))), ("DogJaw", static t => Turn(10 + 5 * Wave(t * 9))),
        ("DogTail", static t => Turn(8, 26 * Wave(t * 6))), ("DogTailTip", static t => Turn(0, 18 * Wave(t * 6, -0.1f))),
        ("DogEarL", static t => Turn(0, 0, 6 * Wave(t * 3))), ("DogEarR", static t => Turn(0, 0, 6 * Wave(t * 3, 0.3f))));

    /// <summary>The legs that stand across from each other go together.</summary>
    public static PartClip Trot(DogBuild dog) => Running("Dog trots", 0.5f, swing: 25, bend: 48, nod: 2, [0, 0.5f, 0.5f, 0],
        t => 0.02f * dog.Leg / 0.42f * Wave(t * 2, 0.2f));

    /// <summary>The forelegs reach out together, and the hind legs push.</summary>
    public static PartClip Gallop(DogBuild dog) => Running("Dog gallops", 0.36f, swing: 46, bend: 70, nod: 9, [0, 0.1f, 0.42f, 0.52f],
        t => 0.055f * dog.Leg / 0.42f * Wave(t, 0.2f));

    /// <param name="swing">Of the legs, in degrees; so are the others.</param>
    /// <param name="phases">The part of a round by which each leg is ahead.</param>
    /// <param name="rise">Of the trunk, in metres.</param>
    static PartClip Running(string name, float seconds, float swing, float bend, float nod, float[] phases, Func<float, float> rise) =>
        Flowing(name, seconds, loop: true,
        [
            ("DogBody", t => Shift(rise(t), nod * Wave(t))), ("DogNeck", t => Turn(8 - nod * 1.3f * Wave(t))),
            ("DogJaw", static t => Turn(14 + 5 * Wave(t))), ("DogTail", static t => Turn(14, 10 * Wave(t))),
            .. Both("DogEar", static t => Turn(-22 + 9 * Wave(t))),
            .. legs.SelectMany((leg, i) => new (string, Func<float, PartPose>)[]
            {
                ("DogLeg" + leg, t => Turn(swing * Wave(t, phases[i]))),
                ("DogShin" + leg, t => Turn(bend * MathF.Max(0, Wave(t, phases[i] - 0.25f)))),
            }),
        ]);
}
