/*
 * Builds the man with the microphone and the pose clip that he loops while he stands there. Build
 * dresses a figure, puts the microphone in his hand, gives him the speech as his only action and
 * hangs the loudspeakers on him. Those pair an audio source with the announcer from RingCalls, so
 * the voice comes from that object, while the gestures run on their own clock and don't follow the
 * words.
 */
using Content.Bystanders;
using Content.People;

namespace Content.Places.RingHall.Fighters;

/// <summary>Stands beside the ring with a microphone and tells the hall what it sees.</summary>
static class RingAnnouncer
{
    public static SceneObject Build()
    {
        // Face and hair are made from the same two colours, so that brows and beard can't differ
        // from what is on the head.
        var (skin, hair) = (Palette.Skins[0], Palette.Ink);
        var look = new Figure(Physique.Man, skin, 1.01f, Faces.Man(skin, hair), Hair.Quiff(hair),
            Tops.Jacket(Palette.Violet, Palette.Chalk), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Ink));
        // The mesh is modelled upright with its head at the top; the local pose set below tilts it
        // by 70 degrees and shifts it a little to sit in the hand.
        var microphone = new SceneObject("Microphone") { Components = { new MeshRenderer { mesh = Microphone() } } };
        microphone.Transform.SetLocalPose(new(-0.01f, -0.08f, 0.02f), Maths.Euler(70, 0));
        return look.Build("Announcer").Alive(Tags.Enemy, Layers.Enemy, "Animators/Human")
            .Vulnerable().Firm().Doing(Solo.Of(speech)).Holding(microphone)
            .With(new Glance { distance = 12 }).With(Loudspeakers());
    }

    /// <summary>Heard everywhere in the hall.</summary>
    static SceneObject Loudspeakers() => new("Loudspeakers") { Components = { new AudioSource { volume = 0.8f }, RingCalls.Build() } };

    /// <summary>
    /// The stance from which each key of the speech starts. The keys replace only torso, head and
    /// left arm, so the legs and the right arm stay as given here throughout. Static fields are
    /// filled in the order in which they are written, so this one has to stand above the speech
    /// that reads it.
    /// </summary>
    static readonly Pose speaks = new()
    {
        Torso = new(-3, 4), Head = new(2, 4), Legs = new(0, 7, 3, 0, 12),
        LeftArm = new(6, 12, 24), RightArm = new(34, 14, 138, -34, 0, 10),
    };

    /// <summary>To the left, to the right, and at last: you there.</summary>
    static readonly AnimationClip speech = new PoseClip("Speech", 9)
    {
        loop = true,
        Keys =
        {
            { 0, speaks }, { 0.08f, speaks with { Torso = new(0, -26), Head = new(0, -24), LeftArm = new(78, 52, 14, 0, 40) } },
            { 0.24f, speaks with { Torso = new(-2, -34), Head = new(-4, -28), LeftArm = new(84, 62, 8, 0, 40) } },
            { 0.36f, speaks with { Torso = new(4, 20), Head = new(0, 26), LeftArm = new(70, 0, 40) } },
            { 0.5f, speaks with { Torso = new(-6, 8), Head = new(-12, 4), LeftArm = new(158, 22, 14, Shrug: 10) } },
            { 0.6f, speaks with { Torso = new(-8, 4), Head = new(-14, 2), LeftArm = new(164, 18, 20, Shrug: 10) } },
            { 0.7f, speaks with { Torso = new(12, 12), Head = new(-8), LeftArm = new(84, 6, 4, Shrug: 6) } },
            { 0.78f, speaks with { Torso = new(12, 12), Head = new(-8), LeftArm = new(74, 6, 70, 0, 0, 40) } },
            { 0.85f, speaks with { Torso = new(12, 12), Head = new(-8), LeftArm = new(84, 6, 10, 0, 0, 0, 6) } },
            { 0.92f, speaks with { Torso = new(6, 8), Head = new(-4), LeftArm = new(66, 6, 76, 0, 0, 40) } },
        },
    };

    /// <summary>Its head is up.</summary>
    static Mesh Microphone() => Shapes.Combine(Shapes.Cylinder(0.016f, 0.17f, 8, 0.022f).Tinted(Palette.Ink),
        Shapes.Sphere(0.036f, 8).Moved(0, 0.11f, 0).Tinted(Palette.Steel));
}
