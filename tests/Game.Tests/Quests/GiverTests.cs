/*
 * Checks what becomes of the people who give work when they are beaten, shot, burnt, blown up or
 * find a car on their place. The tests set somebody from Givers or Occasions into an empty scene,
 * let it settle for a moment, do harm through Health or a weapon, and then run the game until the
 * ragdoll is over. What counts afterwards is whether the person is back, where, and after how
 * long.
 */
using Content.Clips.Streets;
using Content.Quests;
using Content.Weapons;
using static Content.Things.Placing;

namespace Game.Tests.Quests;

public sealed class GiverTests : Player.HeroTest
{
    [Fact]
    public void Whoever_has_work_for_the_hero_gets_up_again_after_the_worst_and_offers_none_until_then()
    {
        var nora = Givers.Build()[0];
        nora.Transform.Position = new(0, 0.02f, 4);
        World.Place(nora);
        Run(0.2f);
        var (giver, body) = (nora.Find<QuestProvider>()!, nora.FindBelow<App.Player.RagdollHelper>()!);
        Assert.True(IsThere());
        // The point that IsThere asks about lies 2 m before her place, so the answer changes with
        // her state and not with the distance.
        body.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(1);
        Assert.False(IsThere());

        RunUntil(() => !body.Find<Health>()!.Dead() && IsThere(), 20);

        bool IsThere() => giver.IsInReach(new(0, 0, 2));
    }

    [Fact]
    public void Whoever_is_beaten_on_does_not_spring_up_unhurt_but_dies_and_is_back_after_his_full_rest()
    {
        var nora = World.Place(Givers.Friends(Meeting.Listen)[0]);
        Run(0.2f);
        var (health, body) = (nora.Find<Health>()!, nora.Find<App.Player.RagdollHelper>()!);
        // Before each blow, left holds the health that remained. The health must fall from blow to
        // blow and she must stay down, so getting well or up in the 0.3 s between two blows fails
        // the test.
        for (var left = 1f; !health.Dead(); left = health.GetCurrentHealth())
        {
            health.ApplyDamage(12, DamageTypes.Punch, null);
            Run(0.3f);
            Assert.True(body.Ragdolled && health.GetCurrentHealth() < left);
        }
        // She is still dead after 7 s and has to be up within 2 more, which puts her rest between
        // 7 and 9 s.
        Run(7);
        Assert.True(health.Dead());
        RunUntil(() => !health.Dead() && !body.Ragdolled, seconds: 2);
    }

    [Fact]
    public void Whoever_has_got_up_stands_at_his_place_again_as_firmly_as_before()
    {
        var place = new Vector3(0, 0.02f, 4);
        var nora = Givers.Friends(Meeting.Listen)[0];
        nora.Transform.Position = place;
        nora = World.Place(nora);
        Run(0.2f);
        nora.Find<Health>()!.ApplyDamage(12, DamageTypes.Punch, null);
        RunUntil(() => !nora.Find<App.Player.RagdollHelper>()!.Ragdolled, seconds: 7);
        Run(1.5f);
        // A kinematic body is not moved by forces or collisions, so she cannot be pushed off her
        // place.
        Assert.True(nora.Find<Body>()!.isKinematic);
        Assert.Equal(0, Vector3.Distance(nora.Transform.Position, place), 0.05f);
    }

    /// <summary>Her place belongs to something that is turned.</summary>
    [Theory]
    [InlineData("saloon", 0)]
    [InlineData("tank", 45)]
    public void Whoever_comes_round_beside_the_car_on_his_place_leaves_it_there_and_goes_back_when_it_has_left(string id, float turn)
    {
        var place = new Vector3(0, 0.02f, 4);
        var nora = World.Place(Givers.Build()[0].At(place, 250)).FindBelow<ComesRound>()!;
        Run(0.2f);
        nora.Remove();
        // The car is set on her place before she is active again, so she has to come round where
        // there is no room.
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(place, Maths.Euler(0, turn));
        RunUntil(() => nora.Object.Active, seconds: 10);
        var parked = car.Transform.Position;
        // In 8 s she may neither push the car away nor stand inside it.
        Run(8);
        Assert.Equal(0, Vector3.Distance(car.Transform.Position, parked), 0.1f);
        Assert.False(PhysicsUtils.IsInVehicle(nora.Transform.Position));

        car.Destroy();
        RunUntil(() => Vector3.Distance(nora.Transform.Position, place) < 0.01f, seconds: 4);
    }

    [Fact]
    public void Whoever_is_thrown_off_a_chair_does_not_sit_down_beside_it()
    {
        var rosa = World.Place(Occasions.Rosa());
        Run(0.2f);
        // Her place is read after the scene has settled, so that the comparison starts from where
        // she really sits.
        var (place, body) = (rosa.Transform.Position, rosa.Find<App.Player.RagdollHelper>()!);
        rosa.Find<Health>()!.ApplyDamage(12, DamageTypes.Punch, null);
        Assert.True(body.Ragdolled);
        RunUntil(() => !body.Ragdolled, seconds: 7);
        Run(0.1f);
        Assert.Equal(0, Vector3.Distance(rosa.Transform.Position, place), 0.01f);
    }

    [Theory]
    [InlineData(DamageTypes.Shot)]
    [InlineData(DamageTypes.Laser)]
    public void Whoever_has_work_for_the_hero_falls_when_he_is_shot(int damage)
    {
        var nora = Nora();
        nora.Find<Health>()!.ApplyDamage(10, damage, null);
        Assert.True(nora.Find<App.Player.RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void A_rocket_that_bursts_beside_somebody_who_has_work_for_the_hero_throws_her_away()
    {
        var nora = Nora();
        var rocket = World.Place(Shots.Rocket(220));
        // It bursts 1 m to her left on the X axis, so the blast has to throw her towards greater
        // X. She stands at X 0, and half a metre is the least that counts.
        rocket.Transform.Position = nora.Transform.Position + new Vector3(-1, 0.5f, 0);
        rocket.Find<App.Weapons.Damage>()!.Active(null);
        Run(0.5f);
        Assert.InRange(nora.Find<App.Player.RagdollHelper>()!.Whereabouts.X, 0.5f, 20);
    }

    [Fact]
    public void Whoever_has_work_for_the_hero_burns_like_others_and_gets_up_afterwards()
    {
        var nora = Nora();
        var (fire, body) = (nora.Find<App.Player.SkeletonEffect.HumanFireManager>()!, nora.Find<App.Player.RagdollHelper>()!);
        fire.StartFire(null, acidType: false);
        Run(1);
        Assert.True(body.Ragdolled && fire.IsBurning && nora.Find<Health>()!.GetCurrentHealth() < 1);
        RunUntil(() => !body.Ragdolled && !fire.IsBurning, 20);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Her position is set before she is placed, so that she starts out with it as her own place.
    /// </summary>
    static SceneObject Nora()
    {
        var nora = Givers.Friends(Meeting.Listen)[0];
        nora.Transform.Position = new(0, 0.02f, 4);
        nora = World.Place(nora);
        Run(0.3f);
        return nora;
    }
}
