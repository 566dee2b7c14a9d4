/*
 * Places one person for each entry of the losses, cuts off the listed parts at once, and films
 * what follows from a fixed camera.
 */
using App.AI;
using App.Core;

namespace Views.Effects;

/// <summary>People who lose a head, an arm, a leg, and everything at once.</summary>
public sealed class LimbsView : View
{
    /// <summary>
    /// One inner array for each person, standing 1.7 apart from x = 628 to 633.1. The camera's x of
    /// 630.5 is about the middle of four, so another entry would call for moving it.
    /// </summary>
    static readonly HumanBone[][] losses =
    [
        [HumanBone.Head], [HumanBone.RightLowerArm], [HumanBone.LeftLowerLeg],
        [HumanBone.Head, HumanBone.LeftLowerArm, HumanBone.RightLowerArm, HumanBone.LeftLowerLeg, HumanBone.RightLowerLeg],
    ];

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(0.5f), Do(Cut), Wait(0.1f), Film("after", 6, 0.45f)];

    static void Cut()
    {
        for (var i = 0; i < losses.Length; i++)
        {
            // The third one, who loses a lower leg, is an officer; the others are civilians.
            var man = Resources.Load<SceneObject>(i == 2
                ? "Citizens/Officer" : "Citizens/Civilian")!.Instantiate(new(628 + i * 1.7f, 0.15f, 690), Maths.Euler(0, 180));
            foreach (var bone in losses[i])
                man.Find<LimbController>()!.CutBonePart(bone, null, new(0, 8, -4), playFleshGroundHitSounds: true, displayBoneBlood: true);
        }
        Watching.From(new(630.5f, 1.9f, 686.6f), yaw: 0, pitch: 18);
    }
}
