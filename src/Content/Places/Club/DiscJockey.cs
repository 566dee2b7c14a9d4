/*
 * Takes the guest Nova and has her loop a clip of 16 beats made from poses set by hand. Most poses
 * are variations of another one, and Mixing strings them into pairs of low and high, one pair a
 * beat.
 */
using Content.Bystanders;
using static Content.Clips.Dancing;

namespace Content.Places.Club;

/// <summary>One ear in the headphones, one hand on the record, and the whole body in the tune.</summary>
static class DiscJockey
{
    public static SceneObject Build()
    {
        var person = Crowd.Guest("Club/Guests/Nova").Doing(Solo.Of(mixing)).With(new InTime());
        person.Name = "DJ";
        return person;
    }

    /// <summary>
    /// Static fields are set from top to bottom, so each pose has to stand below the one it copies,
    /// and mixing below them all.
    /// </summary>
    static readonly Pose atDesk = new()
    {
        Move = new(0, -0.05f, 0), Torso = new(16), Head = new(8), Legs = new(10, 9, 14, 0, 12), Arms = new(42, 10, 56, -6),
    };

    static readonly Pose listening = atDesk with
    {
        Move = new(0.03f, -0.07f, 0), Torso = new(18, 6, 3), Head = new(14, 4, 14), RightArm = new(118, 66, 140, 6, Shrug: 12),
    };

    static readonly Pose cheering = atDesk with
    {
        Move = new(0, -0.01f, 0), Torso = new(-2), Head = new(-8), LeftArm = new(44, 12, 54, -6),
        RightArm = new(160, 16, 20, Shrug: 14),
    };

    static readonly Pose nodding = listening with { Move = new(0.02f, -0.03f, 0), Torso = new(13, 6, 1), Head = new(4, 4, 10) };
    static readonly Pose upright = atDesk with { Move = new(0, -0.02f, 0) };
    static readonly Pose pumping = cheering with
    {
        Move = new(0, -0.1f, 0), Torso = new(8), RightArm = new(130, 18, 74, Shrug: 8),
    };

    /// <summary>Two bars at the desk, two with the crowd.</summary>
    static readonly AnimationClip mixing = Mixing();

    static PoseClip Mixing()
    {
        const int Beats = 16;
        var clip = new PoseClip("Mixing", Length(Beats)) { loop = true };
        for (var beat = 0; beat < Beats; beat++)
        {
            // Beats 0 to 7 listen and nod, 8 to 11 bend over the desk with the torso's second
            // value at -8 and 8 in turn, 12 to 15 cheer.
            var (low, high) = beat < 8 ? (listening, nodding)
                : beat < 12 ? (atDesk with { Torso = new(22, beat % 2 * 16 - 8), Head = new(16) }, upright)
                : (pumping, cheering);
            // Low on the beat, high halfway to the next: beat 4 gives 0.25 and 0.28125. The cast
            // keeps the whole-number division from giving 0.
            clip.Keys.Add((float)beat / Beats, low);
            clip.Keys.Add((beat + 0.5f) / Beats, high);
        }
        return clip;
    }
}
