/*
 * Measures what the animator does to a body on flat ground: speed, sliding feet, the height of
 * blows, jumps, and falling limp and getting up. Each test sets the parameters or plays a state,
 * lets time run, and then reads positions of bones or the name of the state. Times matter, since a
 * state is looked for while it should be under way.
 */
namespace Game.Tests.People;

public sealed class MovementTests : PeopleTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.25f, 0.75f)]
    [InlineData(0.5f, 1.5f)]
    [InlineData(1, 4.2f)]
    [InlineData(2, 7.5f)]
    public void The_stick_decides_the_speed(float forward, float metresASecond)
    {
        var animator = Meet("Man01");
        animator.SetFloat("Forward", forward);
        // He needs this time to get up to speed; the way is measured from here on. At 0.5 he
        // should then go 3 m in two seconds.
        Run(0.5f);
        var start = animator.Transform.Position;
        Run(2);

        Assert.Equal(metresASecond * 2, Maths.Flat(animator.Transform.Position - start).Length(), 0.1f);
    }

    [Theory]
    [InlineData(0.07f)]
    [InlineData(0.2f)]
    [InlineData(0.35f)]
    [InlineData(0.5f)]
    public void Feet_on_the_ground_stay_where_they_are_however_slow_the_walk(float forward)
    {
        const float soleOnGround = 0.03f;
        var animator = Meet("Hero");
        animator.SetFloat("Forward", forward);
        Run(1);

        // NormalizedTime goes up by one with each round of the walk, so the loop below ends two
        // rounds later.
        var (slid, start) = (0f, animator.GetState().NormalizedTime);
        Transform[] feet = [animator.GetBone(HumanBone.LeftToes)!, animator.GetBone(HumanBone.RightToes)!];
        Patience.Play(() => animator.GetState().NormalizedTime >= start + 2, () =>
        {
            var before = Array.ConvertAll(feet, foot => foot.Position);
            Run(Picture);
            // A foot counts as standing if its toes are below 3 cm after the picture. Then
            // whatever it moved sideways or forwards in that picture is sliding.
            for (var side = 0; side < feet.Length; side++)
                if (feet[side].Position.Y < soleOnGround)
                    slid += Maths.Flat(feet[side].Position - before[side]).Length();
        });

        // Two rounds with two feet make four steps, so all the sliding together may come to 32 cm.
        Assert.InRange(slid / 4, 0, 0.08f);
    }

    /// <summary>Low enough for the chin of somebody who stands in his guard, high enough for the belt.</summary>
    [Theory]
    [InlineData("Jab", 0.4f, 1.35f, 1.55f)]
    [InlineData("Cross", 0.44f, 1.35f, 1.55f)]
    [InlineData("Hook", 0.46f, 1.35f, 1.6f)]
    [InlineData("Uppercut", 0.47f, 1.3f, 1.6f)]
    [InlineData("FrontKick", 0.46f, 0.8f, 1.15f)]
    [InlineData("RoundKick", 0.47f, 0.9f, 1.25f)]
    public void A_blow_lands_at_the_height_that_it_is_meant_for(string blow, float at, float lowest, float highest)
    {
        // After a longer one the blow is over.
        PicturesASecond = StepsASecond;
        var animator = Meet("Man01");
        animator.Play(blow, time: at);
        Run(Picture);
        // The hand or foot that reaches farthest forward is taken for the one that strikes, so the
        // data need not name a limb.
        var striking = new[] { HumanBone.LeftHand, HumanBone.RightHand, HumanBone.LeftFoot, HumanBone.RightFoot }
            .Select(limb => animator.GetBone(limb)!.Position - animator.Transform.Position)
            .MaxBy(place => Vector3.Dot(place, animator.Transform.Forward));
        Assert.InRange(striking.Y, lowest, highest);
    }

    [Fact]
    public void A_jump_goes_up_falls_lands_and_ends_on_the_feet()
    {
        var animator = Meet("Hero");
        animator.SetBool("OnGround", false);
        animator.SetFloat("Jump", 5);
        Run(0.2f);
        Assert.Equal("Airborne", State(animator));

        // Landing needs both: he comes down, and there is ground under him again.
        animator.SetFloat("Jump", -5);
        animator.SetBool("OnGround", true);
        Run(0.1f);
        Assert.Equal("Land", State(animator));
        Run(0.6f);
        Assert.Equal("Grounded", State(animator));
    }

    [Fact]
    public void A_front_flip_that_is_still_in_the_air_goes_on_as_a_fall()
    {
        var animator = Meet("Hero");
        animator.SetTrigger("FrontFlip");
        // Without ground under him, the end of the flip has to lead to the fall and not to
        // standing.
        animator.SetBool("OnGround", false);
        animator.SetFloat("Jump", 18);
        Run(0.5f);
        Assert.Equal("FrontFlip", State(animator));
        Assert.True(animator.GetFloat("JumpHeight") > 1.1f, "The capsule is told to draw up with the legs.");
        Run(0.7f);

        Assert.Equal("Airborne", State(animator));
    }

    [Fact]
    public void Who_falls_limp_gets_up_again_and_stands_where_he_lay()
    {
        var animator = Meet("Man04");
        var ragdoll = animator.Find<Ragdoll>()!;
        ragdoll.Fall(new(0, 1, -3));
        Run(3);
        var hips = animator.GetBone(HumanBone.Hips)!;
        Assert.InRange(hips.Position.Y, 0.05f, 0.35f);
        // Kept before he rises, to tell afterwards whether he got up on the spot or was moved
        // elsewhere.
        var lay = hips.Position;

        ragdoll.StandUp();
        Run(0.3f);
        // Just the beginning of the name is compared, so any of the states for getting up will do,
        // however he came to lie.
        Assert.StartsWith("StandUpFrom", State(animator));
        Run(2.5f);

        Assert.Equal("Grounded", State(animator));
        Assert.InRange(hips.Position.Y, 0.88f, 1);
        Assert.InRange(Maths.Flat(hips.Position - lay).Length(), 0, 0.8f);
    }
}
