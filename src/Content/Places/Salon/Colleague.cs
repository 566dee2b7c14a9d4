/*
 * Builds the hairdresser who stands snipping at the first chair: a staff figure with scissors in
 * hand and a looping sound around her. Build hands SalonPeople the clip to play, and that clip is
 * put together here from two base poses, one for each side of the head. Snip derives the closing
 * of the scissors from whichever pose it is given. The static fields lean on each other in the
 * order in which they are written.
 */
using Content.Bystanders;
using Content.People;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>The hairdresser at the first chair, who never finishes.</summary>
static class Colleague
{
    /// <summary>One round of snipping and looking.</summary>
    public const float Seconds = 4;

    /// <summary>
    /// The scissors' sound is fully spatial and starts by itself, so nothing has to trigger it
    /// along with the clip.
    /// </summary>
    public static SceneObject Build() => SalonPeople
        .Staff("Colleague", Physique.Woman, 1, WildHair.Cloud(Palette.Orange)).Doing(Solo.Of(cutting))
        .Holding(new SceneObject("Scissors") { Components = { new MeshRenderer { mesh = Tools.Scissors } } }
            .At(0, -0.1f, 0.02f, yaw: 90))
        .With(new AudioSource
        {
            clip = Resources.Load<AudioClip>("Sounds/Salon/Scissors"), loop = true, playOnEnable = true,
            spatialBlend = 1, minDistance = 1.5f, maxDistance = 12,
        });

    static readonly Pose ready = new()
    {
        Torso = new(10, -2), Head = new(16, 0, 4), Legs = new(0, 6, 2, 0, 10),
        LeftArm = new(62, 16, 46, -24), RightArm = new(66, 14, 52, -18),
    };

    /// <summary>The other side of the head.</summary>
    static readonly Pose aside = ready with
    {
        Move = new(0.05f, 0, 0), Torso = new(12, 10, 6), Head = new(18, 8, 10),
        LeftArm = ready.LeftArm with { Forward = 70 }, RightArm = ready.RightArm with { Forward = 74, Twist = -4 },
    };

    /// <summary>
    /// Reads ready and aside while the class is initialised, which runs from top to bottom, so it
    /// must stay below both.
    /// </summary>
    static readonly AnimationClip cutting = new PoseClip("Cutting", Seconds)
    {
        loop = true,
        Keys =
        {
            { 0, ready }, { 0.075f, Snip(ready) }, { 0.13f, ready }, { 0.175f, Snip(ready) }, { 0.23f, ready },
            { 0.275f, Snip(ready) }, { 0.34f, ready }, { 0.42f, ready with { Torso = new(2), Head = new(8, 0, -12) } },
            { 0.52f, aside }, { 0.575f, Snip(aside) }, { 0.62f, aside }, { 0.675f, Snip(aside) }, { 0.74f, aside },
            { 0.86f, ready with { Torso = new(0), Head = new(6, 0, 14) } },
        },
    };

    /// <summary>
    /// Changes only elbow and wrist of the right arm. Snip(aside) therefore keeps Forward 74 and
    /// Twist -4, and the rest of the body stays still while the blades close.
    /// </summary>
    static Pose Snip(Pose pose) => pose with { RightArm = pose.RightArm with { Elbow = 59, Wrist = 14 } };
}
