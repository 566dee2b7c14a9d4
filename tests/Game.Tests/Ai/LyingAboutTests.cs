/*
 * Checks that the dead and wrecks whose time is up stay for as long as the camera sees them. The
 * constructor places that camera at eye height before each test; the tests then move the body, a
 * wall or the view.
 */
namespace Game.Tests.Ai;

/// <summary>The player looks along z. The dead and wrecks have lain there long enough after 45 s.</summary>
public sealed class LyingAboutTests : StreetLifeTest
{
    /// <summary>
    /// Three seconds more than they need, so whatever is still there afterwards is there because it
    /// is seen.
    /// </summary>
    const float Long = 48;

    readonly SceneObject eye;

    public LyingAboutTests() => eye = World.Place(new SceneObject("Eye")
    {
        Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 1.6f, 0) }, Components = { new Camera() },
    });

    [Theory]
    [InlineData(-6, 14, true)]
    [InlineData(6, -14, false)]
    public void The_dead_stay_while_the_player_sees_where_they_lie_not_where_they_were_hit(float hitAt, float speed, bool stays)
    {
        var victim = Citizen("Civilian", new(0, 0, hitAt));
        victim.Find<Health>()!.ApplyDamage(1000, DamageTypes.HitByVehicle, null);
        RunUntil(() => victim.Find<RagdollHelper>()!.VeryRagdolled);
        // Only a ragdoll can be thrown, hence the wait. Hit at z = -6 behind the player, he flies
        // forward into view; hit at 6, he flies back out of it.
        victim.Find<RagdollHelper>()!.SetRagdollVelocity(new(0, 5, speed));
        Run(Long);
        Assert.Equal(stays, victim.ActiveInHierarchy);

        eye.Transform.Rotation = Maths.Euler(0, 180, 0);
        Run(0.1f);
        Assert.False(victim.ActiveInHierarchy);
    }

    /// <summary>Across the view, with its middle behind a wall.</summary>
    [Theory]
    [InlineData(1.2f, true)]
    [InlineData(4, false)]
    public void A_wreck_stays_while_an_end_of_it_shows_beside_a_wall(float wallEnds, bool stays)
    {
        const float left = -20;
        // The wall reaches from x = -20 to wallEnds, 3 m before the wreck, which lies along x with
        // its middle at 0. Ending at 1.2, it hides the middle but not the right end; ending at 4,
        // it hides everything.
        World.Place(new SceneObject("House")
        {
            Transform = { LocalPosition = new((left + wallEnds) / 2, 5, 26) },
            Components = { new BoxCollider { size = new(wallEnds - left, 10, 0.3f) } },
        });
        var wreck = Resources.Load<SceneObject>("Vehicles/saloon")!.Find<VehicleExplosion>()!.burnedVehiclePrefab!
            .Instantiate(new(0, 0.05f, 29), Maths.Euler(0, 90));
        Run(Long);
        Assert.Equal(stays, wreck.Exists());
    }
}
