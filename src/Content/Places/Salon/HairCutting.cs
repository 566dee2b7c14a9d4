/*
 * Builds the colleague at the first chair and, through Staff, any figure in the shop's clothes.
 * Colleague passes the looping clip to Staff, which dresses the figure and hands it to SalonPeople
 * to be settled with that clip. Only then are the scissors put into the hand, since they need the
 * finished skeleton. The poses below feed the clip and depend on the order in which they are
 * declared.
 */
using Content.Clips;
using Content.People;
using Content.Things;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>The colleague at the first chair, who never finishes.</summary>
static class HairCutting
{
    /// <summary>One round of snipping and looking.</summary>
    public const float Seconds = 4;

    /// <summary>
    /// Staff has to come first, as the hand is looked up in the skeleton it builds.
    /// </summary>
    public static SceneObject Colleague()
    {
        var colleague = Staff("Colleague", cutting, WildHair.Cloud(Palette.Orange), Physique.Woman, Palette.Skins[1])
            .With(new AudioSource
            {
                clip = Resources.Load<AudioClip>("Sounds/Salon/Scissors"), loop = true, playOnEnable = true, spatialBlend = 1,
                minDistance = 1.5f, maxDistance = 12,
            });
        // BonesBelow is indexed by HumanBone. As a child of this bone the scissors follow the arm
        // through every pose, and their offset counts from the hand.
        var hand = HumanSkeleton.BonesBelow(colleague)[(int)HumanBone.RightHand];
        hand.Children.Add(new SceneObject("Scissors") { Components = { new MeshRenderer { mesh = Tools.Scissors } } }
            .At(0, -0.1f, 0.02f, yaw: 90));
        return colleague;
    }

    /// <summary>In the shop's own colours.</summary>
    public static SceneObject Staff(string name, AnimationClip doing, Piece hair, Physique body, Color skin) =>
        SalonPeople.Settled(new Figure(body, skin, 0.98f, body == Physique.Woman ? Faces.Woman(skin, Palette.Brick) : Faces.Man(skin, Palette.Ink),
                hair, Tops.Shirt(Palette.Rose), Bottoms.Trousers(Palette.Ink), Shoes.Sneakers(Palette.Chalk, Palette.Teal)).Build(name)
            .Alive(Tags.Enemy, Layers.Enemy, "Animators/Human"), SalonPeople.Doing(name, doing));

    static readonly Pose ready = new()
    {
        Torso = new(10, -2), Head = new(16, 0, 4), Legs = new(0, 6, 2, 0, 10),
        LeftArm = new(62, 16, 46, -24), RightArm = new(66, 14, 52, -18),
    };

    /// <summary>
    /// Differs from ready only in the elbow and wrist of the right arm, so going back and forth
    /// between the two moves nothing but the scissors.
    /// </summary>
    static readonly Pose snipped = ready with { RightArm = ready.RightArm with { Elbow = 58, Wrist = 14 } };

    /// <summary>
    /// Starts from ready and replaces what it names; elbow and wrist stay as they are there. It
    /// leans the body over to the second side of the head.
    /// </summary>
    static readonly Pose other = ready with
    {
        Move = new(0.05f, 0, 0), Torso = new(12, 10, 6), Head = new(18, 8, 10),
        LeftArm = ready.LeftArm with { Forward = 70 }, RightArm = ready.RightArm with { Forward = 74, Twist = -4 },
    };

    /// <summary>
    /// Three snips on the first side, a look, two on the second and another look, then the loop
    /// begins again at ready. Static fields are initialised from top to bottom, so this must stay
    /// below the poses it reads.
    /// </summary>
    static readonly AnimationClip cutting = new PoseClip("Cutting", Seconds)
    {
        loop = true,
        Keys =
        {
            { 0, ready }, { 0.075f, snipped }, { 0.13f, ready }, { 0.175f, snipped }, { 0.23f, ready }, { 0.275f, snipped },
            { 0.34f, ready }, { 0.42f, ready with { Torso = new(2), Head = new(8, 0, -12) } },
            { 0.52f, other }, { 0.575f, other with { RightArm = other.RightArm with { Elbow = 60, Wrist = 14 } } }, { 0.62f, other },
            { 0.675f, other with { RightArm = other.RightArm with { Elbow = 60, Wrist = 14 } } }, { 0.74f, other },
            { 0.86f, ready with { Torso = new(0), Head = new(6, 0, 14) } },
        },
    };
}
