/*
 * Lets a person with a Ragdoll fall onto real ground and get up again, with physics and animation
 * running together in a TestWorld. Stand builds the scene, Fall hands the bones to their bodies,
 * and StandUp hands them back to the Animator in the state that fits how the person lies.
 * AssertHoldsTogether checks the skeleton during the fall. Positions are noted before StandUp,
 * because the rise has to begin from them.
 */
namespace Engine.Tests.Animation;

public sealed class RagdollTests
{
    static readonly Pose onBack = new() { Move = new(0, -0.82f, 0), Hips = new(-90), Arms = new(0, 30), Legs = new(0, 6) };
    static readonly Pose onBelly = new() { Move = new(0, -0.82f, 0), Hips = new(90), Arms = new(0, 30), Legs = new(0, 6) };

    /// <summary>
    /// Goes from the lying pose to the default upright one in 1.5 s; key times are shares of that
    /// length.
    /// </summary>
    static AnimationClip Rise(string name, Pose lying) => new PoseClip(name, 1.5f)
    {
        feetFree = true, Keys = { { 0, lying }, { 1, new() } },
    };

    /// <summary>
    /// The transition names no condition, so either rise leads to Idle when it ends.
    /// </summary>
    static readonly AnimatorController controller = new("Faller")
    {
        Layers =
        {
            new("Base Layer")
            {
                States =
                {
                    new("Idle", SampleClips.Idle), new("StandUpFromBack", Rise("Back", onBack)),
                    new("StandUpFromBelly", Rise("Belly", onBelly)),
                },
                Transitions = { new("StandUp*", "Idle") },
            },
        },
    };

    /// <summary>
    /// A negative push throws the person backwards onto the back, a positive one onto the belly.
    /// The row with heading 140 shows that the choice follows the body and not the axes of the
    /// world.
    /// </summary>
    [Theory]
    [InlineData(0, -3, "Base Layer.StandUpFromBack")]
    [InlineData(140, -3, "Base Layer.StandUpFromBack")]
    [InlineData(0, 3, "Base Layer.StandUpFromBelly")]
    public void A_person_falls_like_a_body_and_gets_up_where_it_lies(float heading, float push, string rise)
    {
        using var world = new TestWorld();
        var (person, ragdoll, animator) = Stand(heading);
        world.Seconds(0.2f);
        var hips = animator.GetBone(HumanBone.Hips)!;
        var head = animator.GetBone(HumanBone.Head)!;

        ragdoll.Fall(person.Transform.Forward * push);
        // The head gets a push of its own on top of the one from Fall, so the upper body leads and
        // the person topples.
        head.Object.Find<Body>()!.Velocity += person.Transform.Forward * push;
        // Checked in each frame, since a joint may tear in the impact and be whole again at rest.
        for (var i = 0; i < 200; i++)
        {
            world.Frames();
            AssertHoldsTogether(animator);
        }

        Assert.InRange(hips.Position.Y, 0.05f, 0.25f);
        Assert.InRange(head.Position.Y, 0.02f, 0.3f);
        Assert.True(hips.Object.Find<Body>()!.Velocity.Length() < 0.1f, "Comes to rest.");
        var (lay, headLay) = (hips.Position, head.Position);

        ragdoll.StandUp();
        // Read before another frame runs: StandUp picks the state within the call.
        Assert.Equal(rise, animator.GetState().Path);
        world.Frames();
        // One frame into the rise the bones must still be near where physics left them, or the
        // person would jump.
        Assert.True(Vector3.Distance(lay, hips.Position) < 0.05f && Vector3.Distance(headLay, head.Position) < 0.1f,
            "Rises from where it lay.");
        // Long enough for the rise of 1.5 s and the fade into Idle.
        world.Seconds(2);

        Assert.Equal("Base Layer.Idle", animator.GetState().Path);
        Assert.Equal(0.95f, hips.Position.Y, 0.03f);
        Assert.True(Maths.Flat(hips.Position - lay).Length() < 0.3f);
        Assert.Equal(0, person.Transform.Position.Y, 0.02f);
    }

    [Fact]
    public void Nobody_is_thrown_like_a_statue()
    {
        using var world = new TestWorld();
        var (_, ragdoll, animator) = Stand(0);
        world.Seconds(0.2f);
        var arm = animator.GetBone(HumanBone.LeftUpperArm)!;
        var hanging = arm.LocalRotation;

        ragdoll.Fall(new(0, 3, -6));
        world.Seconds(0.4f);

        AssertHoldsTogether(animator);
        // The person faces +Z and is thrown towards -Z. A hip axis leaning that way by at least
        // 0.4 means the body tips over and does not fly upright.
        Assert.InRange(Vector3.Dot(animator.GetBone(HumanBone.Hips)!.Up, -Vector3.UnitZ), 0.4f, 1);
        Assert.True(Maths.Angle(hanging, arm.LocalRotation) > 10, $"{Maths.Angle(hanging, arm.LocalRotation)}°");
    }

    static (SceneObject, Ragdoll, Animator) Stand(float heading)
    {
        var (ragdoll, animator) = (new Ragdoll(), new Animator { controller = controller });
        // One unit thick with its centre at -0.5, so the top lies at height 0, where the person's
        // capsule also ends.
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { size = new(60, 1, 60),
            center = new(0, -0.5f, 0) } } });
        var person = World.Place(new SceneObject("Person")
        {
            Transform = { LocalPosition = new(3, 0, 2), LocalRotation = Maths.Euler(0, heading) },
            Components = { animator, ragdoll, new Body { mass = 70 },
                new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f } },
            Children = { RagdollParts.AddTo(HumanSkeleton.Build()) },
        });
        return (person, ragdoll, animator);
    }

    /// <summary>No rubber: bones keep their length, knees and elbows bend one way, within what a body can do.</summary>
    static void AssertHoldsTogether(Animator animator)
    {
        // The first bone is the root. It travels with the body and has no fixed offset, so it is
        // skipped.
        foreach (var bone in HumanSkeleton.ParentsFirst.Skip(1))
            Assert.True(Vector3.Distance(animator.GetBone(bone)!.LocalPosition, HumanSkeleton.Offset(bone)) < 0.04f,
                $"{bone} is torn off.");
        // Knees and elbows fold in opposite directions about X; the sign lets one range serve
        // both.
        foreach (var (bone, sign) in new[] { (HumanBone.LeftLowerLeg, 1), (HumanBone.RightLowerLeg, 1),
            (HumanBone.LeftLowerArm, -1), (HumanBone.RightLowerArm, -1) })
        {
            var lower = animator.GetBone(bone)!.LocalRotation;
            // Twice the arc tangent of X over W is the turn about X alone. An elbow folded by 90
            // has X = -0.707 and W = 0.707, which gives -90, and the sign makes it 90. A bend of
            // up to 25 the wrong way is allowed.
            Assert.InRange(2 * MathF.Atan2(lower.X, lower.W) * Maths.RadiansToDegrees * sign, -25, 160);
        }
    }
}
