/*
 * Makes the clips for holding, firing and reloading guns out of four ways to hold one. Idle, Shot,
 * Loop and Reload each give Held a recipe; Held runs it once for each hold and spreads the four
 * clips over the gun types in a blend. Stand is apart from this: a single clip that also sets hips
 * and legs. The poses come first in the text because the recipes run during static initialisation.
 */
namespace Content.Clips.Fighting;

/// <summary>
/// How guns are held; for the upper body only. Hands and gun are led to their exact places by the rules, the poses tell how
/// shoulders and elbows lie.
/// </summary>
static class Aiming
{
    /// <summary>
    /// Like the other holds it sets only torso, head and arms. The head turns back what the torso
    /// turns, 10 against -10, to look along the barrel.
    /// </summary>
    static readonly Pose pistol = new()
    {
        Torso = new(5, 10), Head = new(-3, -10), RightArm = new(80, -4, 16, -10), LeftArm = new(68, -14, 40, -16),
    };

    static readonly Pose rifle = new()
    {
        Torso = new(6, 30), Head = new(4, -28, 8), RightArm = new(40, 34, 110, -16, Shrug: 6), LeftArm = new(70, -16, 50, -20),
    };

    static readonly Pose hip = new()
    {
        Torso = new(8, 26), Head = new(-4, -24), RightArm = new(-6, 20, 80, -6), LeftArm = new(40, -8, 60, -20),
    };

    static readonly Pose shoulder = new()
    {
        Torso = new(2, 18), Head = new(0, -16, -6), RightArm = new(48, 18, 120, -14), LeftArm = new(74, -10, 70, -30),
    };

    /// <summary>
    /// The turns cancel out here too: 20 - 12 - 8 = 0.
    /// </summary>
    static readonly Pose steady = new()
    {
        Move = new(0, -0.05f, 0), Hips = new(0, 20), Torso = new(3, -12), Head = new(0, -8), LeftLeg = new(20, 12, 16),
        RightLeg = new(-8, 13, 18, 0, 20), Arms = new(4, 10, 24),
    };

    /// <summary>The legs below it, ready for the blow of a shot.</summary>
    public static AnimationClip Stand { get; } = new PoseClip("ArmedStand", 2.4f)
    {
        loop = true, ownPace = true, Keys = { { 0, steady }, { 0.5f, steady with { Move = new(0, -0.058f, 0), Torso = new(4.5f, -12) } } },
    };

    /// <summary>
    /// The torso sways 1.5 degrees forward and back; Pistol goes from 5 to 6.5.
    /// </summary>
    public static Motion Idle { get; } = Held(pose => new(pose.Name, 2.4f)
    {
        loop = true, ownPace = true,
        Keys = { { 0, pose.Pose }, { 0.5f, pose.Pose with { Torso = pose.Pose.Torso with { Forward = pose.Pose.Torso.Forward + 1.5f } } } },
    });

    /// <summary>The blow of the shot goes through the shoulders.</summary>
    public static Motion Shot { get; } = Held(pose => new(pose.Name + "Shot", 0.2f)
    {
        Keys = { { 0, pose.Pose }, { 0.2f, Struck(pose.Pose, 1), Ease.Strike }, { 1, pose.Pose } },
    });

    /// <summary>
    /// Swings between 0.3 and 0.7 of the blow and never comes back to rest, so steady fire shakes
    /// instead of starting anew with each round.
    /// </summary>
    public static Motion Loop { get; } = Held(pose => new(pose.Name + "Loop", 0.1f)
    {
        loop = true, Keys = { { 0, Struck(pose.Pose, 0.3f) }, { 0.5f, Struck(pose.Pose, 0.7f) } },
    });

    /// <summary>Looks at what the left hand does.</summary>
    public static Motion Reload { get; } = Held(pose => new(pose.Name + "Reload", 1)
    {
        Keys =
        {
            { 0, pose.Pose },
            { 0.2f, Looking(pose.Pose, 1) },
            { 0.72f, Looking(pose.Pose, 0.9f) },
            { 0.86f, Struck(pose.Pose, 0.6f) },
            { 1, pose.Pose },
        },
    });

    /// <summary>
    /// Throws the torso back and around while the head nods against it. Pistol at strength 1: torso
    /// (5, 10) becomes (-2, 14), head forward -3 becomes 1.
    /// </summary>
    static Pose Struck(Pose pose, float strength) => pose with
    {
        Torso = new(pose.Torso.Forward - 7 * strength, pose.Torso.Turn + 4 * strength),
        Head = pose.Head with { Forward = pose.Head.Forward + 4 * strength },
    };

    /// <summary>
    /// Bends torso and head down to the left hand. Pistol at share 1: torso forward 13, head (19,
    /// -18).
    /// </summary>
    static Pose Looking(Pose pose, float share) => pose with
    {
        Torso = pose.Torso with { Forward = pose.Torso.Forward + 8 * share },
        Head = new(pose.Head.Forward + 22 * share, pose.Head.Turn - 8 * share, pose.Head.Lean),
    };

    /// <summary>By the number of the gun in hand.</summary>
    static Blend Held(Func<(string Name, Pose Pose), PoseClip> make)
    {
        // One call for each hold, so guns held alike share one clip.
        var (one, two, low, high) =
            (make(("Pistol", pistol)), make(("Rifle", rifle)), make(("Hip", hip)), make(("Shoulder", shoulder)));
        // The key is the enum's number, so the blend has to be fed the GunType of the gun in hand.
        // A new gun type needs its own entry here.
        return new("Gun")
        {
            { (float)GunType.Pistol, one }, { (float)GunType.Cq16, two }, { (float)GunType.Rpg, high }, { (float)GunType.Revolver, one },
            { (float)GunType.Carbine, two }, { (float)GunType.Qk47, two }, { (float)GunType.Minigun, low }, { (float)GunType.Shotgun, two },
            { (float)GunType.Flamethrower, low }, { (float)GunType.SnowGun, low },
        };
    }
}
