/*
 * Makes the animator controller of the shark: a looping circle and three attacks, between which
 * the integer AttackType chooses. Attack takes the key poses of the body, derives from them the
 * track of the victim, and adds jaw, tail and the events that call QvSharkController by method
 * name. Times of keys and events are shares of the clip, and the track names are those of the
 * parts in Shark.Build.
 */
using static Content.Bosses.Limbs;

namespace Content.Sharks;

/// <summary>It circles with its fin out of the water, then comes from below, from behind, or pulls.</summary>
static class SharkMoves
{
    /// <summary>
    /// The back fin reaches about 1.7 above the body's middle, so at 0.75 its tip is at about 2.4,
    /// well over the surface at 1.65.
    /// </summary>
    const float Circle = 5, FinOut = 0.75f;

    /// <summary>The share of an attack after which the jaws close.</summary>
    const float Bite = 0.32f;

    /// <summary>Of a swimmer in its jaws: from his feet to where it holds him, and from its middle to its teeth.</summary>
    static readonly Vector3 waist = new(0, 0.9f, 0), teeth = new(0, -0.3f, 1.8f);

    [Asset("Animators/Shark")]
    static AnimatorController Controller()
    {
        var layer = new AnimatorLayer("Base Layer") { States = { new("Circling", Circling()) } };
        // The order is the numbering: leap is 1, rush 2 and pull 3. Each list needs a key at Bite
        // itself, for the victim's track starts there.
        AnimationClip[] attacks =
        [
            Attack("Shark leap", 2.4f, [(0, Turned(0, -6.5f, -1, -80)), (Bite, Turned(0, -0.9f, 0, -88)),
                (0.5f, Turned(0, 2.6f, 0.8f, -70)), (0.68f, Turned(0, 0.8f, 2.6f, 15)), (1, Turned(0, -5, 5, 50))]),
            Attack("Shark rush", 2.6f,
                [(0, Turned(0, 0.4f, -10, 0)), (Bite, Turned(0, 1.2f, -1.8f, 0)), (0.65f, Turned(0, 0.9f, 5, 5)),
                    (1, Turned(0, -5, 11, 40))]),
            Attack("Shark pull", 2.8f, [(0, Turned(0, -6.5f, 0, -88)), (Bite, Turned(0, -0.9f, 0, -88)),
                (0.45f, Turned(0.5f, -0.5f, 0, -80)), (0.58f, Turned(-0.5f, -0.8f, 0, -80)), (1, Turned(0, -6, 0, -88))]),
        ];
        for (var i = 0; i < attacks.Length; i++)
        {
            layer.States.Add(new(attacks[i].Name, attacks[i]));
            // 0 is kept for circling, hence i + 1.
            layer.Transitions.Add(new("Circling", attacks[i].Name, $"AttackType = {i + 1}", 0.3f));
            layer.Transitions.Add(new(attacks[i].Name, "Circling", "AttackType = 0", 0));
        }
        return new("Shark") { ints = ["AttackType"], Layers = { layer } };
    }

    /// <summary>
    /// The quarter shift between x and z closes the circle, and the yaw, going from 90 to 450,
    /// keeps the nose along it. The tail beats four whole times, so the loop has no jump.
    /// </summary>
    static PartClip Circling() => Flowing("Shark circles", 3.2f, loop: true,
    [
        ("SharkBody", static t => new(new(Circle * Wave(t), FinOut, Circle * Wave(t, 0.25f)), new(0, 90 + 360 * t, -12))),
        ("SharkTail", static t => Turn(0, 22 * Wave(t * 4))), ("SharkJaw", static _ => Turn(4)),
    ]);

    /// <summary>From the bite on, the victim goes where the teeth go.</summary>
    static PartClip Attack(string name, float seconds, (float At, PartPose Pose)[] body)
    {
        // Keys before Bite are dropped for the victim; of the five of the leap, four remain. The
        // jaw is widest at 0.26 and shut by 0.35. The nine tail keys alternate between -25 and 25.
        var clip = Posed(name, seconds, ("SharkBody", body),
            ("CenterPoint", [.. body.Where(static key => key.At >= Bite).Select(static key => (key.At, Held(key.Pose)))]),
            ("SharkJaw", [(0, Turn(5)), (Bite - 0.06f, Turn(48)), (Bite + 0.03f, Turn(12)), (1, Turn(12))]),
            ("SharkTail", [.. Enumerable.Range(0, 9).Select(static i => (i / 8f, Turn(0, i % 2 * 50 - 25)))]));
        clip.Events.Add(0.02f, nameof(QvSharkController.PlaySharkAttackSound));
        clip.Events.Add(0.1f, nameof(QvSharkController.PlayWaterBackgroundParticles));
        // Falls together with the first key of CenterPoint, so that control passes when the track
        // begins.
        clip.Events.Add(Bite, nameof(QvSharkController.SharkControllsPlayer));
        clip.Events.Add(Bite, nameof(QvSharkController.PlayChramstSound));
        clip.Events.Add(Bite, nameof(QvSharkController.PlayBloodParticles));
        clip.Events.Add(Bite, nameof(QvSharkController.PlaySplashWaterSound));
        clip.Events.Add(Bite, nameof(QvSharkController.PlayWaterJetParticles));
        clip.Events.Add(0.98f, nameof(QvSharkController.FinishAttack));
        return clip;
    }

    static PartPose Turned(float x, float y, float z, float pitch) => new(new(x, y, z), new(pitch, 0, 0));

    /// <summary>
    /// Turns the teeth with the body, then goes down from waist to feet. Rush at the bite: (0, 1.2,
    /// -1.8) + (0, -0.3, 1.8) - (0, 0.9, 0) = (0, 0, 0), just where the victim's feet are.
    /// </summary>
    static PartPose Held(PartPose body) =>
        new(body.Move + Vector3.Transform(teeth, Maths.Euler(body.Turn.X, body.Turn.Y, body.Turn.Z)) - waist);
}
