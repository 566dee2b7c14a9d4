/*
 * Exercises the ice powers: the mine, the bomb, the snow gun, the burst around a nearly dead hero,
 * and the ice block and statue themselves. Tests either cast through Use, lower the hero's health
 * to provoke the burst, or put ice on a victim directly with Freeze. They then wait for a visible
 * sign such as a stopped animator, added materials or lost health, and check what must hold during
 * the ice or after it.
 */
using App.Player;
using App.Powers;
using App.Spawn;
using App.Weapons;
using Content.Clips.Streets;
using Content.Quests;

namespace Game.Tests.Powers;

public sealed class FrostTests : TrialTest
{
    [Fact]
    public void Whoever_is_caught_by_a_mine_stands_in_ice_and_dies_with_it()
    {
        var victim = Opponent(new(0, 0, 6));
        Run(0.2f);
        Use("freezingMine", new(0, 0, 5));

        RunUntil(() => victim.Find<Animator>()!.IsFrozen);
        // Freezing must not kill at once: two seconds into the ice he still has health, and death
        // comes later.
        Run(2);
        Assert.True(HealthOf(victim) > 0);

        RunUntil(() => HealthOf(victim) == 0);
    }

    [Fact]
    public void Whoever_belongs_to_a_place_stops_in_the_ice_and_goes_on_afterwards()
    {
        var nora = Givers.Friends(Meeting.Listen)[0];
        nora.Transform.LocalPosition = new(0, 0, 6);
        World.Place(nora);
        Run(0.2f);
        var (animator, hand) = (nora.Find<Animator>()!, nora.Find<Animator>()!.GetBone(HumanBone.RightHand)!);
        Use("freezingMine", new(0, 0, 5));

        RunUntil(() => animator.IsFrozen);
        // Gives the pose a moment to come to rest before the hand is measured.
        Run(0.2f);
        var place = hand.Position;
        Run(1);
        // Compares the hand itself over a second, so a body that still moves under a stopped
        // animator would be noticed.
        Assert.Equal(0, Vector3.Distance(place, hand.Position), 0.001f);

        RunUntil(() => HealthOf(nora) == 0);
        // Health above zero after having been zero means that she has come back, and the speed
        // shows that she moves again.
        RunUntil(() => HealthOf(nora) > 0 && animator.speed > 0, 15);
    }

    [Fact]
    public void A_car_in_the_ice_stands_until_the_mine_has_melted()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.3f, 7), Quaternion.Identity);
        Run(0.5f);
        // The ice shows as extra materials on the car's renderers. Their total is taken
        // beforehand, rises while the car is iced and must come back to the same number.
        var surfaces = car.Find<VehicleComponents>()!.AllRenderers.Sum(renderer => renderer.materials.Length);
        var power = Use("freezingMine", new(0, 0, 5));

        RunUntil(() => Surfaces() > surfaces);
        RunUntil(() => !power.IsRunning, 12);
        RunUntil(() => Surfaces() == surfaces);

        int Surfaces() => car.Find<VehicleComponents>()!.AllRenderers.Sum(renderer => renderer.materials.Length);
    }

    [Fact]
    public void Ice_bursts_out_around_a_hero_who_is_almost_dead_and_not_alone()
    {
        var enemy = Opponent(new(0, 0, 2), health: 400);
        // At 0.12 the enemy stays unhurt for a second, and at 0.08 he is hurt, so the limit for
        // the burst lies between the two.
        Of<Health>(Hero).ResetHealth(0.12f);
        Run(1);
        Assert.Equal(400, HealthOf(enemy));

        Of<Health>(Hero).ResetHealth(0.08f);

        RunUntil(() => HealthOf(enemy) < 400);
    }

    [Fact]
    public void Ice_bursts_out_where_a_hero_lies_whom_a_blow_has_thrown_away()
    {
        var body = Of<RagdollHelper>(Hero);
        // Keeps the hero down, so that he is still lying where the throw took him when his health
        // drops.
        Of<RagdollInteractor>(Hero).standUpBlocked = true;
        body.Ragdolled = true;
        body.SetRagdollVelocity(new(9, 6, 0));
        Run(3);
        Assert.True(body.Whereabouts.X > 5);
        // The enemy stands 2 beside the body, not beside the starting point. With the body at x 6
        // he is at x 8, so ice bursting at the origin would be 8 away from him.
        var enemy = Opponent(body.Whereabouts with { Y = 0 } + new Vector3(2, 0, 0), health: 400);
        Run(0.2f);

        Of<Health>(Hero).ResetHealth(0.08f);

        RunUntil(() => HealthOf(enemy) < 400, 3);
    }

    [Fact]
    public void No_ice_bursts_out_around_a_hero_who_is_alone_with_his_dog()
    {
        var dog = Resources.Load<SceneObject>("Dogs/Shepherd")!.Instantiate(new(2, 0.02f, 0), Quaternion.Identity);
        // Keeps the dog from acting on its own, so it remains the one creature near the hero.
        dog.Find<DogAIController>()!.Enabled = false;
        Run(0.2f);
        var health = HealthOf(dog);

        Of<Health>(Hero).ResetHealth(0.08f);
        Run(2);

        Assert.Equal(health, HealthOf(dog));
    }

    [Fact]
    public void A_snowball_freezes_whom_it_hits()
    {
        var victim = Opponent(new(0, 0, 8));
        Draw(Hero, GunType.SnowGun).SetAmmo(1);
        Eye.Transform.Rotation = Maths.Euler(5, 0);
        Run(0.2f);

        PullTrigger(0.2f);

        RunUntil(() => victim.Find<Animator>()!.IsFrozen);
    }

    [Fact]
    public void Crystals_grow_where_a_glacier_bursts_and_not_before()
    {
        var power = Use("frostBomb", new(0, 0, 8));
        var blast = power.FindBelow<ProgressiveExplosion>(includeInactive: true)!.Object;
        RunUntil(() => blast.ActiveInHierarchy);
        // The power must have finished both running and resting, or the second activation would
        // not be a fresh cast.
        RunUntil(() => !power.IsRunning && !power.IsResting, 12);

        power.Activate(new(0, 0, 8));
        // The blast was active in the first cast. Half a second into the second it must be hidden
        // again, and appear only when the glacier bursts.
        Run(0.5f);
        Assert.False(blast.ActiveInHierarchy);

        RunUntil(() => blast.ActiveInHierarchy);
    }

    [Fact]
    public void Whoever_froze_through_has_limbs_like_anybody_else_in_his_next_life()
    {
        var victim = Opponent(new(0, 0, 5));
        victim.Components.Add(new Resetor());
        var ice = Resources.Load<SceneObject>("Powers/IceStatue")!.Instantiate().Find<CharacterIce>()!;
        ice.Initialize(victim);
        // Notes which limb colliders are on before the ice touches them. After death and reset the
        // same list, in the same order, must come back.
        var limbs = Of<RagdollHelper>(victim).BodyParts.ConvertAll(part => part.collider!.Enabled);
        ice.TurnToStone();
        RunUntil(() => HealthOf(victim) == 0);
        Run(1);

        Of<Resetor>(victim).ResetStates();

        Assert.Equal(limbs, Of<RagdollHelper>(victim).BodyParts.ConvertAll(part => part.collider!.Enabled));
    }

    [Fact]
    public void No_blow_thaws_whoever_stands_in_ice()
    {
        var victim = Opponent(new(0, 0, 1), health: 400);
        Run(0.2f);
        Use("freezingMine", new(0, 0, 1));
        RunUntil(() => victim.Find<Animator>()!.IsFrozen);
        var health = HealthOf(victim);

        Hands.Hold(Key.MouseLeft);
        // Waits until a blow has really landed, since a miss would prove nothing about thawing.
        RunUntil(() => HealthOf(victim) < health);
        Run(0.5f);

        Assert.Equal(0, victim.Find<Animator>()!.speed);
    }

    /// <param name="lies">He lay there when it caught him, and lies in it.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_block_of_ice_bursts_as_soon_as_somebody_is_thrown_out_of_it(bool lies)
    {
        var victim = Opponent(new(0, 0, 8));
        Run(0.2f);
        if (lies)
            Fell(victim);
        var block = ((IceCrystalAbilityEffect)Freeze(victim)!).crystal!;
        Run(1);
        Assert.True(block.Active);

        Of<RagdollHelper>(victim).Ragdolled = true;
        Run(0.1f);

        // Someone who stood in the block is out of it once he is thrown, so it is gone; someone
        // who was already lying stays in it and the block remains. The expected state therefore
        // equals the parameter.
        Assert.Equal(lies, block.Active);
    }

    [Fact]
    public void Whoever_stands_in_ice_gets_no_second_block_around_him()
    {
        var victim = Opponent(new(0, 0, 8));
        Run(0.2f);

        Assert.True(Freeze(victim).Exists());
        Run(0.5f);

        Assert.False(Freeze(victim).Exists());
    }

    /// <summary>
    /// Passes the effect from the loaded prefab, with the hero as the one who causes it. The result
    /// does not exist when the victim is already in ice, which the test of the second block relies
    /// on.
    /// </summary>
    AbilityEffect? Freeze(SceneObject victim) =>
        IceCoat.Freeze(victim, Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<App.Effects.GameplayEffect>(), Hero);
}
