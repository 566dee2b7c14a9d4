/*
 * Follows the power that turns the hero and those around him to stone, from the cast through the
 * shattering to the recovery. Most tests cast it with Use, let a fraction of a second pass so that
 * the stone has set, then disturb the statue with a blow, a vehicle, fire or a key press. What
 * counts is the state afterwards: health, animator, materials and rubble must be as if the stone
 * had never been there, save for the harm it does.
 */
using App.Player;
using App.Player.SkeletonEffect;
using App.Powers;
using App.Vehicles;

namespace Game.Tests.Powers;

public sealed class StoneTests : TrialTest
{
    [Fact]
    public void People_turn_to_stone_and_shatter_while_the_hero_only_takes_harm()
    {
        var victim = Opponent(new(0, 0, 4));
        Run(0.2f);
        var skin = victim.FindBelow<SkinnedMeshRenderer>()!;
        // Both are taken before the cast, as the yardstick for what must return and for how much
        // the hero has lost.
        var (own, health) = (skin.materials, HealthOf(Hero));

        Use("turnToStone", default);
        Run(0.2f);
        Assert.True(skin.material.covers);
        Assert.False(victim.Find<Animator>()!.Enabled);
        // Stone alone costs the victim nothing yet; the harm comes when it shatters.
        Assert.Equal(100, HealthOf(victim));

        RunUntil(() => HealthOf(victim) == 0);
        Assert.Equal(DamageTypes.Internal, victim.Find<Health>()!.DeathDamageType);
        RunUntil(() => skin.materials == own);
        Assert.InRange(HealthOf(Hero), 1, health - 1);
        Assert.True(Of<Animator>(Hero).Enabled);
    }

    [Fact]
    public void The_first_blow_frees_a_petrified_hero()
    {
        Use("turnToStone", default);
        Run(0.2f);
        // Read after the cast, so that the difference at the end is the blow's alone: from 100 it
        // must be 99, without the harm that shattering does.
        var health = HealthOf(Hero);

        Of<Health>(Hero).ApplyDamage(1, 0, null);
        Run(4);

        Assert.True(Of<Animator>(Hero).Enabled);
        Assert.Equal(health - 1, HealthOf(Hero), tolerance: 0.5f);
    }

    [Fact]
    public void A_hero_who_gets_on_a_bicycle_as_a_statue_stays_on_it()
    {
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new(0, 0.1f, 2), Quaternion.Identity);
        Use("turnToStone", default);
        Run(0.2f);

        // Seats him at once, without the walk to the bicycle, so that he is still a statue as he
        // mounts. The five seconds then cover his recovery.
        Of<BicycleDriver>(Hero).RunDirectlySitting(bicycle.Find<VehicleComponents>()!);
        Run(5);

        Assert.InRange(Vector3.Distance(Hero.Transform.Position, bicycle.Transform.Position), 0, 2);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    public void Whoever_wants_to_get_into_a_vehicle_of_stone_does_not_burst_with_it(string vehicle)
    {
        InputMap.Buttons["Vehicle"] = [Key.E];
        Resources.Load<SceneObject>("Vehicles/" + vehicle)!.Instantiate(new(2, 0.2f, 0.6f), Quaternion.Identity);
        Run(0.5f);
        Use("turnToStone", default);
        Run(1);

        Press(Key.E);
        Run(4);

        Assert.False(Of<Health>(Hero).Dead());
    }

    [Fact]
    public void The_hero_shatters_anew_each_time()
    {
        var power = Use("turnToStone", default);
        var rubble = Hero.FindBelow<TurnableToStone>()!.shatterFX!;
        RunUntil(() => rubble.Active);
        RunUntil(() => !power.IsResting, 12);

        // Activates the same power again instead of calling Use, which would put it into the slot
        // once more; that is why its rest had to be waited for.
        power.Activate(default);
        Run(0.5f);
        // Without this, rubble left over from the first time would satisfy the last wait at once.
        Assert.False(rubble.Active);

        RunUntil(() => rubble.Active);
    }

    [Fact]
    public void Whoever_burnt_as_he_turned_to_stone_does_not_stay_charred()
    {
        var skin = Hero.FindBelow<SkinnedMeshRenderer>()!;
        var own = skin.materials;
        Of<HumanFireManager>(Hero).StartFire(null, acidType: true);
        Run(0.5f);
        // Makes sure that he is charred before the stone comes. Were the charred materials kept as
        // his own, he would get them back at the end.
        Assert.NotEqual(own, skin.materials);

        Use("turnToStone", default);
        Run(0.5f);
        Of<HumanFireManager>(Hero).StopFire();
        Run(4);

        Assert.Equal(own, skin.materials);
    }

    [Fact]
    public void A_hero_of_stone_casts_nothing_and_his_eyes_do_not_burn()
    {
        InputMap.Buttons["Laser"] = [Key.MouseRight];
        Powers.SetAbility("toxicCloud", 1);
        Use("turnToStone", default);
        Run(1);
        // The keys below prove something only while he is still stone.
        Assert.True(Statue.Is(Hero));

        Press(Key.Digit2);
        Hands.Hold(Key.MouseRight);
        Run(0.3f);

        Assert.False(Powers.Secondary!.IsRunning || Of<LaserEyesController>(Hero).Running);
    }
}
