/*
 * Checks that citizens react to wounds, blows, gas, ice, a tornado and cars even while they are
 * busy with something else. Standing and Guests make people who are occupied, either by playing an
 * animation directly or by settling them at a RestingPlace. A test then does something to them,
 * runs the world and looks at their health, their position or the height of their head, which is
 * at most Lying when they are down. Several tests also wait until the trouble is over, to see that
 * they go back to what they did before.
 */
using App.Butcher;
using App.Fighting;
using App.Player;
using App.Powers;
using App.Weapons;
using Content.Bystanders;
using Content.Clips.Streets;
using Content.Quests;
using static Content.Things.Placing;

namespace Game.Tests.Ai;

/// <summary>Whatever people are busy with, they feel what happens to them.</summary>
public sealed class HelplessPeopleTests : StreetLifeTest
{
    /// <summary>Metres up to which the head of somebody is who lies.</summary>
    const float Lying = 1;

    static readonly Vector3 middle = new(0, 0, 20);

    /// <summary>Nobody looks about him or reads on one leg.</summary>
    [Theory]
    [InlineData("WaitMachine.LookAround")]
    [InlineData("WaitMachine.Talk")]
    [InlineData("StreetMachine.Applaud")]
    public void Whoever_loses_a_leg_drops_whatever_he_was_doing(string pastime)
    {
        var man = Standing(pastime);
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        Run(1);
        Assert.InRange(HeadOf(man), 0, Lying);
    }

    [Theory]
    [InlineData("WaitMachine.LookAround")]
    [InlineData("StreetMachine.Applaud")]
    public void Whoever_is_knocked_out_lies_there_whatever_he_was_doing(string pastime)
    {
        var man = Standing(pastime);
        Hero.Find<MeleeWeaponController>()!.TryDoKOFall(man.Find<PlayerAnimatorHandler>());
        Run(1);
        Assert.InRange(HeadOf(man), 0, Lying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_busy_at_a_place_of_his_own_chokes_to_death_as_others_do(bool sits)
    {
        // Each occupation makes one guest, so a single animation that keeps somebody from choking
        // is enough to fail the test.
        var occupations = sits ? Occupations.Sitting
            : [Occupations.Phone, Occupations.Type, Occupations.Photograph, Occupations.Wait, Occupations.Talk];
        var guests = Guests(middle, isSeat: sits, occupations);
        foreach (var guest in guests)
            guest.Find<PlayerAnimatorHandler>()!.Choke = 101;
        Run(7);
        Assert.All(guests, static guest => Assert.True(guest.Find<Health>()!.Dead()));
    }

    /// <summary>
    /// The guest is free to walk and the other is not, because his module was off before he lost
    /// his breath. Getting air again must not switch it on, so he has to be within 0.2 metres of
    /// where he stood.
    /// </summary>
    [Fact]
    public void Whoever_has_air_again_goes_on_with_his_day_and_whoever_waited_for_somebody_still_waits()
    {
        var (guest, waiting) = (Guests(middle, isSeat: true, Occupations.Sitting[0])[0], Citizen("Civilian", new(8, 0, 20)));
        waiting.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        Run(1);
        var stood = waiting.Transform.Position;
        // First their breath is taken, then it is given back. The guest may walk freely only in
        // the second round.
        foreach (var choke in (int[])[1, 0])
        {
            foreach (var person in (SceneObject[])[guest, waiting])
                person.Find<PlayerAnimatorHandler>()!.Choke = choke;
            Run(4);
            Assert.Equal(choke == 0, Does<FreeWalkAIModule>(guest));
        }
        Run(6);
        Assert.True(Vector3.Distance(guest.Transform.Position, middle) > 2, "He stands there like a statue.");
        Assert.Equal(0, Vector3.Distance(waiting.Transform.Position, stood), 0.2f);
    }

    /// <summary>As when a boss falls.</summary>
    [Fact]
    public void Whoever_had_no_air_when_everybody_calmed_down_walks_on_as_soon_as_he_has()
    {
        // He is made to flee first, so that there is something to calm down from.
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Fearful);
        var (mind, lungs) = (person.FindBelow<AITransitions>()!, person.Find<PlayerAnimatorHandler>()!);
        person.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        RunUntil(() => Does<FleeAIModule>(person), 5);
        lungs.Choke = 1;
        Run(1);
        // Everybody is calmed while he can't breathe, so he can't take up his walk at that moment.
        // If the change were lost, he would stay idle once he has air.
        mind.SetIsStopAggressive(true);
        mind.SetIsStopAggressive(false);
        mind.AggressionTracker.ClearAggresion();
        Run(1);
        lungs.Choke = 0;
        RunUntil(() => Does<FreeWalkAIModule>(person), 5);
    }

    [Fact]
    public void A_frozen_officer_neither_shoots_nor_turns_until_the_ice_melts()
    {
        var officer = Citizen("Officer", new(0, 0, 12));
        officer.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        officer.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);
        RunUntil(() => Does<ShotAIModule>(officer), 5);
        officer.Find<CharacterControl>()!.Paralyze(3);
        Run(0.1f);
        // Health and direction are read just after he froze, so a shot fired earlier doesn't
        // count.
        var (health, looks) = (Hero.Find<Health>()!.GetCurrentHealthNumeric(), officer.Transform.Forward);
        // From the officer's place this is a quarter turn away from where the hero stood, so any
        // turning towards him would show clearly.
        Hero.Transform.Position = new(12, 0.02f, 12);
        // Together with the tenth of a second before, this makes 2.6 of the 3 seconds of ice, so
        // he is still frozen when he is checked.
        Run(2.5f);
        Assert.Equal(health, Hero.Find<Health>()!.GetCurrentHealthNumeric());
        Assert.InRange(Maths.Angle(looks, officer.Transform.Forward), 0, 1);
        RunUntil(() => Does<ShotAIModule>(officer), 5);
    }

    /// <summary>
    /// The driver belongs to the car when it is lifted and no longer does while it is still held.
    /// He must not stay paralyzed because the hold has lost sight of him.
    /// </summary>
    [Fact]
    public void Whoever_has_got_out_of_a_car_that_a_power_holds_soon_moves_again()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.02f, 20), Quaternion.Identity);
        var driver = Citizen("Civilian", new(0, 0.02f, 12));
        driver.SetParent(car);
        var hold = new VehicleGravityTarget([]) { Owner = car };
        hold.Lift(1);
        driver.SetParent(null);
        RunUntil(() =>
        {
            // The hold was made by hand here, so the test has to move it on itself.
            hold.Update(Time.PhysicsStep);
            return !driver.Find<CharacterControl>()!.IsParalyzed;
        }, 5);
    }

    [Fact]
    public void Whoever_is_struck_in_the_ice_does_not_slide_away()
    {
        var man = Citizen("Civilian", new(0, 0, 3));
        man.Find<CharacterControl>()!.Paralyze(3);
        man.Find<HitHandler>()!.HandleHit(new() { power = FightHitPower.Stagger }, Hero.Transform);
        var stood = man.Transform.Position;
        // These 2 seconds end before the 3 seconds of ice do, so he has no reason to move even a
        // step.
        Run(2);
        Assert.Equal(0, Vector3.Distance(man.Transform.Position, stood), 0.1f);
    }

    /// <summary>
    /// The guests sit and stand in two rows, a metre on either side of the tornado's middle. The
    /// onlooker is 12 metres to the side and must still be settled at his place afterwards.
    /// </summary>
    [Fact]
    public void A_tornado_carries_off_those_who_sit_and_lean_about_within_its_reach_and_frightens_nobody_else()
    {
        SceneObject[] guests =
        [
            .. Guests(new(0, 0, 19), isSeat: true, Occupations.Sitting),
            .. Guests(new(0, 0, 21), isSeat: false, Occupations.Phone, Occupations.Read, Occupations.Talk),
        ];
        var onlooker = Assert.Single(Guests(new(12, 0, 20), isSeat: true, Occupations.Sitting[0]));
        var powers = Hero.Find<AbilityManager>()!;
        powers.SetAbility("tornado", 0);
        powers.Primary!.Activate(middle);
        Run(5);
        // The lower limit of 2 metres shows that they are in the air, and the upper one of 40 that
        // they aren't hurled out of the world.
        Assert.All(guests, static guest => Assert.InRange(guest.Find<RagdollHelper>()!.Whereabouts.Y, 2, 40));
        Assert.True(onlooker.FindBelow<PastimeAIModule>()!.IsSettled);
    }

    /// <summary>It hurts him all the same.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_fist_puts_anybody_on_his_feet_who_lies_wounded_or_out_cold(bool isWounded)
    {
        var man = Citizen("Civilian", new(0, 0, 1));
        man.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        // He is put one metre in front of the hero, within reach of his fists.
        man.Transform.Position = Hero.Transform.Position + Hero.Transform.Forward;
        var (blades, fists) = (Hero.Find<MeleeWeaponController>()!, Hero.Find<AdvancedFightController>()!);
        if (isWounded)
            blades.CrawlTarget(man);
        else
            blades.TryDoKOFall(man.Find<PlayerAnimatorHandler>());
        Run(1.3f);
        // His head is checked in each picture, as somebody who gets up for a moment and falls
        // again would not be noticed at the end.
        for (var time = 0f; time < 1; time += Picture)
        {
            fists.Run();
            fists.Control(attackPressed: true, attackPressedDown: true);
            Run(Picture);
            Assert.InRange(HeadOf(man), 0, Lying);
        }
        Assert.True(man.Find<Health>()!.GetCurrentHealth() < 1, "Nothing has struck him.");
    }

    /// <summary>
    /// The car starts 14 metres from her at 14 metres a second, so it is upon her after about a
    /// second. It is stopped by hand as soon as it has reached the place where she stood.
    /// </summary>
    [Theory]
    [InlineData("saloon")]
    [InlineData("bus")]
    public void Whoever_comes_to_himself_where_a_car_has_stopped_stands_beside_it(string id)
    {
        var nora = World.Place(Givers.Friends(Meeting.Listen)[0].At(6, 0.02f, 6));
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new(6, 0.02f, -8), Quaternion.Identity);
        Run(0.5f);
        TakeTheWheel(car);
        car.Find<Body>()!.Velocity = new(0, 0, 14);
        RunUntil(() => car.Transform.Position.Z > 6, 5);
        car.Find<Body>()!.Velocity = Vector3.Zero;
        for (var time = 0f; time < 20; time += Picture)
        {
            Run(Picture);
            // An upright car has 1 here, and 0.97 is a tilt of about 14 degrees. She must not lift
            // or overturn it when she gets up.
            Assert.InRange(car.Transform.Up.Y, 0.97f, 1.01f);
        }
        // She has to be alive, on her feet and outside the car. A warning about a parameter in the
        // log fails the test, too.
        Assert.False(nora.Find<Health>()!.Dead() || nora.Find<RagdollHelper>()!.Ragdolled);
        Assert.False(PhysicsUtils.IsInVehicle(nora.Transform.Position));
        Assert.DoesNotContain(Log.Warnings, static text => text.Contains("parameter"));
    }

    /// <summary>Those who have errands and goods for the hero.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_belongs_to_a_place_feels_fists_and_poisonous_gas(bool isGas)
    {
        var nora = World.Place(Givers.Friends(Meeting.Listen)[0]);
        nora.Transform.SetPose(Hero.Transform.Position + Hero.Transform.Forward, Hero.Transform.Rotation);
        Run(0.5f);
        nora.Find<PlayerAnimatorHandler>()!.Choke = isGas ? 101 : 0;
        var fists = Hero.Find<AdvancedFightController>()!;
        // With gas the fists are never run, so the choking alone must bring her down. Without it,
        // the blows must do so within 5 seconds.
        RunUntil(() =>
        {
            if (!isGas)
                fists.Run();
            fists.Control(attackPressed: true, attackPressedDown: false);
            return nora.Find<RagdollHelper>()!.Ragdolled;
        }, seconds: 5);
    }

    static float HeadOf(SceneObject person) => person.Find<Animator>()!.GetBone(HumanBone.Head)!.Position.Y;

    static SceneObject Standing(string pastime)
    {
        var man = Citizen("Civilian", new(0, 0, 10));
        man.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        Run(0.5f);
        // The state is played directly, so he does it without a place of his own. The half second
        // before lets him come to rest, and the one after lets the animation take hold.
        man.Find<Animator>()!.Play($"Base Layer.{pastime}");
        Run(0.5f);
        return man;
    }

    /// <summary>Side by side, each busy with one of these.</summary>
    static SceneObject[] Guests(Vector3 from, bool isSeat, params Occupation[] occupations)
    {
        var guests = Array.ConvertAll(occupations, occupation =>
        {
            var place = Place(new RestingPlace { isSeat = isSeat, occupations = [occupation] });
            // They are 1.5 metres apart, by the position of their occupation in the list. An
            // occupation given twice would put two guests on the same spot, as only the first
            // match is found.
            place.Transform.Position = from + Vector3.UnitX * (Array.IndexOf(occupations, occupation) * 1.5f);
            var guest = Citizen("Civilian", place.Transform.Position);
            guest.FindBelow<PastimeAIModule>()!.Settle(place);
            return guest;
        });
        // They need these seconds to sit down or begin, so callers get people who are already
        // busy.
        Run(4);
        return guests;
    }
}
