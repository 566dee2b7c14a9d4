using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>What dogs do when nothing happens.</summary>
static class DogRests
{
    public static PartClip Sniff() => Posed("Dog sniffs", 4,
        ("DogBody", FromRest((0.2f, Shift(-0.03f, 8)), (0.8f, Shift(-0.03f, 8)))),
        ("DogNeck", FromRest((0.2f, Turn(66)), (0.35f, Turn(62, 24)), (0.55f, Turn(66, -22)), (0.7f, Turn(62, 8)), (0.85f, Turn(-14)))),
        ("DogHead", FromRest((0.2f, Turn(-14)), (0.3f, Turn(-6)), (0.4f, Turn(-16)), (0.5f, Turn(-6)), (0.6f, Turn(-16)),
            (0.85f, Turn(-10, 0, 12)))),
        ("DogTail", FromRest((0.2f, Turn(20, 14)), (0.4f, Turn(20, -14)), (0.6f, Turn(20, 14)), (0.8f, Turn(20, -14)))));

    public static PartClip Sit(DogBuild dog) => Flowing("Dog sits", 5, loop: false,
    [
        .. Seated(dog, static _ => 0), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 4 * Wave(t * 2), 26 * Wave(t))),
        ("DogHead", static t => Turn(0, 0, 13 * Wave(t, 0.3f))), ("DogJaw", static t => Turn(15 + 7 * Wave(t * 16))),
        ("DogTail", static t => Turn(-5, 32 * Wave(t * 10))),
    ]);

    /// <summary>A hind foot behind the ear.</summary>
    public static PartClip Scratch(DogBuild dog) => Flowing("Dog scratches itself", 2.4f, loop: false,
    [
        .. Seated(dog, static t => -42 + 16 * Wave(t * 14)), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 16, -34 + 3 * Wave(t * 14))),
        ("DogHead", static t => Turn(0, 0, 26 + 4 * Wave(t * 14))), ("DogJaw", static _ => Turn(6)), ("DogTail", static _ => Turn(-5)),
    ]);

    public static PartClip Lie(DogBuild dog) => Flowing("Dog lies", 14, loop: false,
    [
        ("DogBody", t => Shift(-dog.Leg + 0.1f + 0.004f * Wave(t * 7))),
        ("DogNeck", static t => Turn(22 + 14 * Wave(t, 0.25f), 20 * Wave(t * 2))), ("DogHead", static t => Turn(-6, 0, 6 * Wave(t * 2))),
        ("DogJaw", static t => Turn(7 + 5 * Wave(t * 40))),
        ("DogTail", static t => Turn(-6, 22 * Wave(t * 12) * MathF.Max(0, Wave(t * 2)))),
        .. Both("DogLegF", static _ => Turn(-84)), .. Both("DogShinF", static _ => Turn(-3)),
        .. Both("DogLegB", static _ => Turn(-76)), .. Both("DogShinB", static _ => Turn(150)),
    ]);

    /// <summary>Upright on straight forelegs, the rump on the ground and the hind legs folded.</summary>
    /// <param name="raised">Degrees by which it lifts the left one.</param>
    static (string, Func<float, PartPose>)[] Seated(DogBuild dog, Func<float, float> raised)
    {
        var pitch = SitPitch(dog);
        return
        [
            ("DogBody", _ => Shift(-dog.Reach * MathF.Sin(pitch * Maths.DegreesToRadians), -pitch)), .. Both("DogLegF", _ => Turn(pitch)),
            ("DogLegBL", t => Turn(pitch - 84 + raised(t))), ("DogLegBR", _ => Turn(pitch - 84)),
            .. Both("DogShinB", static _ => Turn(143)),
        ];
    }

    /// <summary>Degrees by which the trunk of a sitting dog rises: short legs don't let it rise far.</summary>
    static float SitPitch(DogBuild dog) => MathF.Asin(MathF.Min(0.7f, (dog.Leg - 0.13f) / (2 * dog.Reach))) / Maths.DegreesToRadians;
}
