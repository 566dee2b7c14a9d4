/*
 * Makes a guest into the barkeeper, who loops an eight-beat clip of shaking a drink. Build starts
 * from Crowd.Guest, which already hands over the dancers' controller, and then calls Doing again
 * with the clip from Shaking.
 */
using Content.Bystanders;
using static Content.Clips.Dancing;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Shakes every drink in time.</summary>
static class Barkeeper
{
    public static SceneObject Build()
    {
        var person = Crowd.Guest("People/Man02").Doing(Solo.Of(shaking)).With(new InTime())
            .Holding(new SceneObject("Shaker") { Components = { new MeshRenderer { mesh = shaker, castsShadow = false } } }
                .At(0, -0.09f, 0.03f));
        person.Name = "Barkeeper";
        return person;
    }

    static readonly Mesh shaker = Shapes
        .Lathe([new(0, 0.12f), new(0.025f, 0.12f), new(0.045f, 0.06f), new(0.035f, -0.1f), new(0, -0.1f)], 9)
        .Turned(pitch: 90).Tinted(Palette.Chrome.color);

    /// <summary>
    /// Must stay above shaking: static fields are set in the order they are written, and Shaking
    /// reads this pose.
    /// </summary>
    static readonly Pose ready = new()
    {
        Move = new(0, -0.03f, 0), Torso = new(4, -6), Head = new(2), Legs = new(6, 8, 8, 0, 12),
        LeftArm = new(58, 4, 96, -34), RightArm = new(66, 6, 100, -32),
    };

    /// <summary>Two shakes a beat at the shoulder, then a look at what became of it.</summary>
    static readonly AnimationClip shaking = Shaking();

    static PoseClip Shaking()
    {
        const int Beats = 8, Shakes = 6;
        var clip = new PoseClip("Shaking", Length(Beats)) { loop = true };
        // Twelve keys, half a beat apart, from 0 to 11/16 of the clip. Odd ones raise the arms by
        // 20 and dip the body; aside changes sides after every four keys.
        for (var half = 0; half < Shakes * 2; half++)
        {
            var (up, aside) = (half % 2 * 20, half / 4 % 2 * 0.06f - 0.03f);
            clip.Keys.Add(half / 2f / Beats, ready with
            {
                Move = new(aside, -0.03f - half % 2 * 0.02f, 0), Torso = new(2, -14, aside * 80), Head = new(-2, 10),
                LeftArm = new(52 + up, 4, 112 - up, -36), RightArm = new(60 + up, 12, 116 - up, -30, Shrug: 8),
            });
        }
        // Without the cast, 6 / 8 would be 0 in whole numbers instead of 0.75.
        clip.Keys.Add((float)Shakes / Beats, ready);
        clip.Keys.Add((Shakes + 1f) / Beats, ready with { Torso = new(14), Head = new(20), RightArm = new(74, 8, 70, -20) });
        return clip;
    }
}
