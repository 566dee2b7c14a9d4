using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>How dogs stand, trot and gallop.</summary>
static class DogGaits
{
    public static PartClip Stand(DogBuild dog) => Flowing("Dog stands", 3, loop: true,
        ("DogBody", static t => Shift(0.006f * Wave(t * 2))), ("DogNeck", static t => Turn(3 * Wave(t), 12 * Wave(t))),
        ("DogHead", static t => Turn(0, 0, 7 * Wave(t, 0.2f))), ("DogJaw", static t => Turn(10 + 5 * Wave(t * 9))),
        ("DogTail", static t => Turn(8, 26 * Wave(t * 6))), ("DogTailTip", static t => Turn(0, 18 * Wave(t * 6, -0.1f))),
        ("DogEarL", static t => Turn(0, 0, 6 * Wave(t * 3))), ("DogEarR", static t => Turn(0, 0, 6 * Wave(t * 3, 0.3f)))).Stepping(dog);

    /// <summary>The legs that stand across from each other go together.</summary>
    public static PartClip Trot(DogBuild dog) => Running(dog, "Dog trots", 0.38f, stride: 0.95f, grounded: 0.36f, lift: 0.26f, nod: 2,
        new() { ["FL"] = 0, ["FR"] = 0.5f, ["BL"] = 0.5f, ["BR"] = 0 }, static t => -0.06f + 0.045f * Wave(t * 2, 0.05f));

    /// <summary>The forelegs reach out one after the other, and the hind legs push.</summary>
    public static PartClip Gallop(DogBuild dog) => Running(dog, "Dog gallops", 0.36f, stride: 1.25f, grounded: 0.24f, lift: 0.36f, nod: 8,
        new() { ["FL"] = 0, ["FR"] = 0.12f, ["BL"] = 0.44f, ["BR"] = 0.54f }, static t => -0.06f + 0.11f * Wave(t, 0.2f));

    /// <param name="stride">Of a paw along the ground, in heights of the legs; so are lift and rise.</param>
    /// <param name="grounded">The part of a round for which a paw is on the ground.</param>
    /// <param name="nod">Of the trunk, in degrees.</param>
    /// <param name="ahead">The part of a round by which each leg is ahead.</param>
    /// <param name="rise">Of the trunk.</param>
    static PartClip Running(DogBuild dog, string name, float seconds, float stride, float grounded, float lift, float nod,
        Dictionary<string, float> ahead, Func<float, float> rise) =>
        Flowing(name, seconds, loop: true,
        [
            ("DogBody", t => Shift(rise(t) * dog.Leg, nod * Wave(t))), ("DogNeck", t => Turn(8 - nod * 1.3f * Wave(t))),
            ("DogJaw", static t => Turn(14 + 5 * Wave(t))), ("DogTail", static t => Turn(14, 10 * Wave(t))),
            .. Both("DogEar", static t => Turn(-22 + 9 * Wave(t))),
        ]).Stepping(dog, (leg, t) => Step(Maths.Repeat(t + ahead[leg.Name], 1), grounded, stride * dog.Leg, lift * dog.Leg));

    /// <summary>Back along the ground, off over the toes, and forwards through the air with a folded foot.</summary>
    static DogLeg.Paw Step(float time, float grounded, float stride, float lift)
    {
        const float Landing = -8, Leaving = 34, Folded = 42;
        if (time < grounded)
        {
            var on = time / grounded;
            return new(stride * (0.5f - on), 0, Maths.Lerp(Landing, Leaving, on * on));
        }
        var (off, arc) = ((time - grounded) / (1 - grounded), MathF.Sin((time - grounded) / (1 - grounded) * MathF.PI));
        return new(stride * (Maths.SmoothStep(off) - 0.5f), lift * arc, Maths.Lerp(Leaving, Landing, off) + Folded * arc);
    }
}
