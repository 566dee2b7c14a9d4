/*
 * Checks what an Animator writes to the bones of a person: blending of layers, goals for hands and
 * feet, a change of skeleton, and when a pose is held back. Most tests build a controller from the
 * two clips below, run an AnimatorFixture for some seconds and read a bone through Angle. Bones
 * are posed while frames run, so weights, scales and components are set before Run and measured
 * after it. The last test does the same for a ClipPlayer, which moves plain objects and not a
 * skeleton.
 */
namespace Engine.Tests.Animation;

public sealed class PosedBodyTests
{
    /// <summary>
    /// One key at 0 makes the pose the same at any moment of the clip, so tests need not care when
    /// they measure. Arms and head turn by different angles, which tells a masked bone from a moved
    /// one.
    /// </summary>
    static readonly AnimationClip armUp = new PoseClip("ArmUp", 1) { feetFree = true,
        Keys = { { 0, new() { Arms = new(90), Head = new(30) } } } };
    static readonly AnimationClip still = new PoseClip("Still", 1) { loop = true, feetFree = true, Keys = { { 0, new() } } };

    /// <summary>
    /// The second layer gets index 1, the number SetLayerWeight takes; layer 0 keeps everything at
    /// rest beneath it.
    /// </summary>
    static AnimatorController TwoLayers(AnimatorLayer second)
    {
        var controller = AnimatorFixture.Controller([new("Still", still)]);
        controller.Layers.Add(second);
        return controller;
    }

    /// <summary>
    /// Half the weight gives half the turn, 0.5 * 90 = 45. The head stays at 0 in each row although
    /// armUp bends it, because the mask lets only the arms through.
    /// </summary>
    [Theory]
    [InlineData(1, 90, 0)]
    [InlineData(0.5f, 45, 0)]
    [InlineData(0, 0, 0)]
    public void A_layer_moves_its_bones_by_its_weight(float weight, float armRaised, float headBent)
    {
        using var test = new AnimatorFixture(TwoLayers(new("Arms") { mask = BodyMask.Arms, States = { new("Up", armUp) } }));
        test.Animator.SetLayerWeight(1, weight);
        test.Run(0.02f);

        Assert.Equal(armRaised, Angle(test, HumanBone.RightUpperArm), 0.1f);
        Assert.Equal(headBent, Angle(test, HumanBone.Head), 0.1f);
    }

    [Fact]
    public void An_additive_layer_adds_to_the_pose_below()
    {
        var controller = AnimatorFixture.Controller([new("Up", armUp)]);
        controller.Layers.Add(new("More") { additive = true, States = { new("Up", armUp) } });
        using var test = new AnimatorFixture(controller);
        test.Run(0.02f);

        // The base layer gives 90 and the additive layer adds its own 90; a layer that replaced
        // the pose would leave 90.
        Assert.Equal(180, Angle(test, HumanBone.RightUpperArm), 0.1f);
    }

    [Fact]
    public void Bone_scale_set_by_code_and_the_pose_of_a_stopped_animator_stay()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Up", armUp), new("Still", still)]));
        var head = test.Animator.GetBone(HumanBone.Head)!;
        head.LocalScale = Vector3.Zero;
        test.Run(0.1f);
        // Switched off before Play, so the new state must not reach the bones: Still would bring
        // the arm from 90 back to 0.
        test.Animator.Enabled = false;
        test.Animator.Play("Still");
        test.Run(0.1f);

        Assert.Equal(Vector3.Zero, head.LocalScale);
        Assert.Equal(90, Angle(test, HumanBone.RightUpperArm), 0.1f);
    }

    [Fact]
    public void A_fist_that_can_hit_moves_behind_the_cameras_back()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Still", still), new("Up", armUp)]));
        RagdollParts.AddTo(test.Person);
        // Turned half round, the camera faces away from the person, and from here on the bones
        // keep their last pose while the states go on.
        World.Place(new("Eye") { Transform = { LocalPosition = new(0, 0, -50), LocalRotation = Maths.Euler(0, 180) },
            Components = { new Camera() } });
        test.Run(0.1f);
        test.Animator.Play("Up");
        test.Run(0.1f);
        Assert.Equal(0, Angle(test, HumanBone.RightUpperArm), 0.1f);

        // An active collider below the hand needs the hand where the animation has it, so the pose
        // is written again and one frame brings the arm to 90.
        var fist = new SceneObject("Fist") { Components = { new SphereCollider { radius = 0.1f, isTrigger = true } } };
        fist.SetParent(test.Animator.GetBone(HumanBone.RightHand)!.Object, keepWorldPose: false);
        test.Run(0.02f);
        Assert.Equal(90, Angle(test, HumanBone.RightUpperArm), 0.1f);

        // Without an active collider the bones rest once more: Still is playing, yet the arm stays
        // at 90.
        fist.Active = false;
        test.Animator.Play("Still");
        test.Run(0.1f);
        Assert.Equal(90, Angle(test, HumanBone.RightUpperArm), 0.1f);
        // Switching off writes the pose that was held back. No frame runs between this line and
        // the check, so it must happen within the setter.
        test.Animator.Enabled = false;
        Assert.Equal(0, Angle(test, HumanBone.RightUpperArm), 0.1f);
    }

    [Fact]
    public void Whoever_was_shrunk_to_nothing_reaches_for_nothing_and_is_whole_again_afterwards()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Still", still)]));
        using var log = new LogRecorder();
        test.Person.Components.Add(new Cyclist());
        // At scale zero all goals fall into one point and no direction can be worked out from
        // them. A division by zero here would leave NaN in the bones, which the check after
        // growing back would find.
        test.Person.Transform.LocalScale = Vector3.Zero;
        test.Run(0.04f);
        test.Person.Transform.LocalScale = Vector3.One;
        test.Run(0.02f);

        Assert.Empty(log.Errors);
        Assert.True(Maths.IsFinite(test.Animator.GetBone(HumanBone.LeftHand)!.Position));
    }

    [Fact]
    public void Hands_and_feet_reach_their_goals()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Still", still)]));
        // Away from the origin and turned, so that mixing up the person's space and the world's
        // makes the goals miss.
        test.Person.Transform.SetPose(new(5, 1, 3), Maths.Euler(0, 120));
        test.Person.Components.Add(new Cyclist());
        test.Run(0.02f);

        foreach (var (bone, place) in Cyclist.Goals)
            Assert.True(Vector3.Distance(test.Person.Transform.TransformPoint(place),
                test.Animator.GetBone(bone)!.Position) < 0.002f, $"{bone}");
        // Measured in the person's own space, where forward is Z whatever the heading.
        var knee = test.Person.Transform.InverseTransformPoint(test.Animator.GetBone(HumanBone.LeftLowerLeg)!.Position);
        Assert.True(knee.Z > 0.1f, "Knees bend forward.");
    }

    [Fact]
    public void Another_skeleton_takes_over_while_the_states_go_on()
    {
        using var test = new AnimatorFixture(AnimatorFixture.Controller([new("Up", armUp)]));
        test.Run(0.5f);
        var old = test.Animator.GetBone(HumanBone.RightUpperArm)!;
        var other = new SceneObject("Giant") { Children = { HumanSkeleton.Build() } };
        other.SetParent(test.Person);
        test.Animator.skeleton = other;
        test.Run(0.02f);

        Assert.NotSame(old, test.Animator.GetBone(HumanBone.RightUpperArm));
        Assert.Equal(90, Angle(test, HumanBone.RightUpperArm), 0.1f);
        // 0.5 s before the change and 0.02 s after it, in a clip of one second: the state was
        // carried over, not started again.
        Assert.Equal(0.52f, test.Animator.GetState().NormalizedTime, 0.001f);
    }

    [Fact]
    public void Rigid_parts_move_against_their_rest()
    {
        using var world = new TestWorld();
        // A rest that is neither at the origin nor unturned shows that the tracks are applied on
        // top of it.
        var lid = new SceneObject("Lid") { Transform = { LocalPosition = new(0, 1, 0), LocalRotation = Maths.Euler(0, 90) } };
        // Key times are shares of the length: key 1 is reached after 0.5 s, so the clip still
        // plays at 0.4 s and is over at 0.6 s.
        var player = new ClipPlayer
        {
            clip = new PartClip("Open",
                0.5f) { Tracks = { ["Lid"] = { { 0, PartPose.Rest }, { 1, new(new(0, 0.2f, 0), new(-60, 0, 0)) } } } },
        };
        World.Place(new SceneObject("Chest") { Components = { player }, Children = { lid } });
        player.Play();
        world.Seconds(0.4f);
        Assert.True(player.IsPlaying);
        world.Seconds(0.2f);

        Assert.False(player.IsPlaying);
        Assert.Equal(1.2f, lid.Transform.LocalPosition.Y, 0.001f);
        // The rest comes first in the product, so the lid opens about its own turned axis. The
        // height adds up likewise, 1 + 0.2 = 1.2.
        Assert.Equal(0, Maths.Angle(lid.Transform.LocalRotation, Maths.Euler(0, 90) * Maths.Euler(-60, 0)), 0.1f);
        player.Show(0);
        Assert.Equal(1, lid.Transform.LocalPosition.Y, 0.001f);
    }

    /// <summary>
    /// Gives the turn away from no local rotation, in degrees of the Pose. The head bone is scaled
    /// up by 1 / 0.6, so a bone turned by 18 counts as 30.
    /// </summary>
    static float Angle(AnimatorFixture test, HumanBone bone) =>
        Maths.Angle(Quaternion.Identity, test.Animator.GetBone(bone)!.LocalRotation) / (bone == HumanBone.Head ? 0.6f : 1);

    sealed class Cyclist : Component
    {
        /// <summary>
        /// Places are in the person's space. The index of a row is cast to BodyGoal, so the rows
        /// must keep the order of that enum.
        /// </summary>
        public static readonly (HumanBone Bone, Vector3 Place)[] Goals =
        [
            (HumanBone.LeftHand, new(-0.25f, 1.1f, 0.4f)), (HumanBone.RightHand, new(0.25f, 1.15f, 0.4f)),
            (HumanBone.LeftFoot, new(-0.1f, 0.5f, 0.3f)), (HumanBone.RightFoot, new(0.1f, 0.2f, 0.1f)),
        ];

        protected override void OnAnimatorGoals(int layer)
        {
            for (var i = 0; i < Goals.Length; i++)
                Find<Animator>()!.SetGoal((BodyGoal)i, Transform.TransformPoint(Goals[i].Place));
        }
    }
}
