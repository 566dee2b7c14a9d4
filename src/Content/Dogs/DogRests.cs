using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>What dogs do when nothing happens.</summary>
static class DogRests
{
    /// <summary>Degrees by which the last bone of a leg leans that lies flat on the ground, its paw ahead.</summary>
    const float Flat = -84;

    public static PartClip Sniff(DogBuild dog) => Posed("Dog sniffs", 4,
        ("DogBody", FromRest((0.2f, Shift(-0.03f, 8)), (0.8f, Shift(-0.03f, 8)))),
        ("DogNeck", FromRest((0.2f, Turn(66)), (0.35f, Turn(62, 24)), (0.55f, Turn(66, -22)), (0.7f, Turn(62, 8)), (0.85f, Turn(-14)))),
        ("DogHead", FromRest((0.2f, Turn(-14)), (0.3f, Turn(-6)), (0.4f, Turn(-16)), (0.5f, Turn(-6)), (0.6f, Turn(-16)),
            (0.85f, Turn(-10, 0, 12)))),
        ("DogTail", FromRest((0.2f, Turn(20, 14)), (0.4f, Turn(20, -14)), (0.6f, Turn(20, 14)), (0.8f, Turn(20, -14))))).Stepping(dog);

    public static PartClip Sit(DogBuild dog) => Flowing("Dog sits", 5, loop: false,
    [
        ("DogBody", _ => Seated(dog)), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 4 * Wave(t * 2), 26 * Wave(t))),
        ("DogHead", static t => Turn(0, 0, 13 * Wave(t, 0.3f))), ("DogJaw", static t => Turn(15 + 7 * Wave(t * 16))),
        ("DogTail", static t => Turn(-5, 32 * Wave(t * 10))),
    ]).Stepping(dog, (leg, _) => leg.IsFront ? default : Folded(dog));

    /// <summary>A hind foot behind the ear.</summary>
    public static PartClip Scratch(DogBuild dog) => Flowing("Dog scratches itself", 2.4f, loop: false,
    [
        ("DogBody", _ => Seated(dog)), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 16, -34 + 3 * Wave(t * 14))),
        ("DogHead", static t => Turn(0, 0, 26 + 4 * Wave(t * 14))), ("DogJaw", static _ => Turn(6)), ("DogTail", static _ => Turn(-5)),
    ]).Stepping(dog, (leg, t) => leg.IsFront ? default : leg.Name == "BR" ? Folded(dog)
        : new(dog.Leg * 0.8f, dog.Leg * (0.66f + 0.08f * Wave(t * 14)), -110 + 14 * Wave(t * 14)));

    public static PartClip Lie(DogBuild dog) => Flowing("Dog lies", 14, loop: false,
    [
        ("DogBody", t => Shift(dog.Chest * 1.1f - dog.Height + 0.004f * Wave(t * 7))),
        ("DogNeck", static t => Turn(22 + 14 * Wave(t, 0.25f), 20 * Wave(t * 2))), ("DogHead", static t => Turn(-6, 0, 6 * Wave(t * 2))),
        ("DogJaw", static t => Turn(7 + 5 * Wave(t * 40))),
        ("DogTail", static t => Turn(-6, 22 * Wave(t * 12) * MathF.Max(0, Wave(t * 2)))),
    ]).Stepping(dog, (leg, _) => leg.IsFront ? new(dog.Leg * 0.5f, 0, Flat) : Folded(dog));

    /// <summary>The rump on the ground and the chest over straight forelegs.</summary>
    static PartPose Seated(DogBuild dog)
    {
        var pitch = SitPitch(dog);
        return Shift(Rump(dog) + dog.Length * 0.8f * MathF.Sin(pitch * Maths.DegreesToRadians) - dog.Height, -pitch);
    }

    /// <summary>Of a hind leg under a dog that sits or lies.</summary>
    static DogLeg.Paw Folded(DogBuild dog) => new(dog.Leg * 0.6f, 0, Flat);

    /// <summary>Degrees by which the trunk of a sitting dog rises: short legs don't let it rise far.</summary>
    static float SitPitch(DogBuild dog) =>
        MathF.Asin(Math.Clamp((dog.Height - Rump(dog)) / (dog.Length * 0.8f + dog.Legs[0].Root.X), 0, 0.7f)) / Maths.DegreesToRadians;

    /// <summary>From its middle down to what one sits on.</summary>
    static float Rump(DogBuild dog) => dog.Waist * 1.05f;
}
