/*
 * Checks whom a single strike hurts: each test places opponents round the hero with At, strikes
 * once through Strike and compares their health with the 1000 they began with.
 */
namespace Game.Tests.Combat;

public sealed class ReachTests : CombatTest
{
    [Theory]
    [InlineData(0.5f, 180)]
    [InlineData(0.7f, 150)]
    [InlineData(1, -90)]
    [InlineData(1, 120)]
    [InlineData(1.3f, 60)]
    public void One_blow_reaches_somebody_who_stands_aside(float distance, float angle)
    {
        Meet();
        var other = Opponent(At(distance, angle), health: 1000);
        Run(0.3f);

        Strike();

        Assert.True(HealthOf(other) < 1000);
    }

    /// <summary>The hero looks ahead, with somebody close behind him.</summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(Key.S, false)]
    public void A_blow_is_for_whom_the_player_looks_at_or_turns_to(Key? steps, bool isForTheOneAhead)
    {
        Meet();
        Eye.Transform.SetPose(new(0, 1.8f, -4), Quaternion.Identity);
        var (ahead, behind) = (Opponent(At(1.1f, 0), health: 1000), Opponent(At(0.9f, 180), health: 1000));
        Run(0.3f);

        if (steps is { } key)
            Hands.Hold(key);
        // The quickest blows land before anybody has turned round.
        Run(0.2f);
        Strike();

        // Exactly one of the two may be hurt, so a blow that reached both would fail here as
        // surely as one that missed.
        Assert.Equal(isForTheOneAhead, HealthOf(ahead) < 1000);
        Assert.Equal(!isForTheOneAhead, HealthOf(behind) < 1000);
    }

    void Strike()
    {
        Press(Key.MouseLeft);
        Run(0.8f);
    }

    /// <summary>
    /// Angle 0 is straight ahead on +Z, and the angle turns about the vertical: At(0.9f, 180) gives
    /// (0, 0, -0.9), right behind.
    /// </summary>
    static Vector3 At(float distance, float angle) => Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, angle)) * distance;
}
