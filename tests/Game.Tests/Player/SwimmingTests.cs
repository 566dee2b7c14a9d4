/*
 * Puts the hero into a basin high above the floor and checks how he floats, dives, breathes,
 * climbs out and changes between swimming and his other states. Tests wait for SwimController to
 * run before they steer, since the water has to take him first. The camera matters as much as the
 * keys: its pitch decides whether W swims ahead or down. Depths are given from Surface, and
 * because his position is at his feet, a floating hero is found some 1.6 m below it.
 */
using App.Fighting;
using App.Weapons;

namespace Game.Tests.Player;

public sealed class SwimmingTests : HeroTest
{
    const float Surface = 60;

    /// <summary>A basin high above the floor.</summary>
    public SwimmingTests()
    {
        // The bed's top is at Surface - 20, exactly where the water ends below.
        Block(new(0, Surface - 21, 0), new(60, 1, 60));
        // This bank rises to 1 m above the surface and starts at z = 25, at the edge of the water.
        Block(new(0, Surface - 21, 30), new(60, 22, 10));
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, Surface - 10, 0), size = new(50, 20, 50) }, new Water() },
        });
    }

    [Fact]
    public void Who_falls_into_deep_water_floats_swims_and_climbs_out()
    {
        var hero = Meet(new(0, Surface + 3, 0));
        var swim = Of<SwimController>(hero);
        RunUntil(swim.Running);
        Run(4);
        Assert.InRange(hero.Transform.Position.Y, Surface - 2, Surface - 1.4f);
        Assert.False(swim.IsUnderwater());

        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > 10, 20);
        Assert.InRange(hero.Transform.Position.Y, Surface - 2, Surface - 1.3f);
    }

    [Fact]
    public void A_diver_loses_his_breath_and_then_his_life()
    {
        var hero = Meet(new(0, Surface - 1.6f, 0));
        var (swim, health) = (Of<SwimController>(hero), Of<Health>(hero));
        RunUntil(swim.Running);
        Eye.Transform.Rotation = Maths.Euler(70, 0);
        Hands.Hold(Key.W);
        RunUntil(swim.IsUnderwater);
        Run(5);
        // Five seconds under water cost him between 8 and 20 of his 100.
        Assert.InRange(swim.currentOxygen, 80, 92);
        RunUntil(() => swim.currentOxygen == 0, 45);
        var before = health.GetCurrentHealthNumeric();
        // The length of this run belongs to the loss of 20 below; change one and the other no
        // longer fits.
        Run(0.62f);
        Assert.Equal(before - 20, health.GetCurrentHealthNumeric(), 0.1f);

        Eye.Transform.Rotation = Maths.Euler(-70, 0);
        RunUntil(() => !swim.IsUnderwater(), 20);
        // Once he is up, his breath is full again within three seconds.
        RunUntil(() => swim.currentOxygen == 100, 3);
    }

    /// <summary>
    /// The last case looks down by just 18 degrees while swimming ahead, which must not count as
    /// diving; at 60 degrees W would keep him under.
    /// </summary>
    [Theory]
    [InlineData(60, Key.Space)]
    [InlineData(60, Key.None)]
    [InlineData(18, Key.W)]
    public void A_diver_comes_up_unless_he_means_to_go_down(float lookingDown, Key key)
    {
        var hero = Meet(new(0, Surface - 1.6f, -15));
        var swim = Of<SwimController>(hero);
        RunUntil(swim.Running);
        Eye.Transform.Rotation = Maths.Euler(60, 0);
        Hands.Hold(Key.W);
        // He has to be really below before the test begins, or coming up would be no achievement.
        RunUntil(() => swim.DepthUnderwater() > 0.3f);
        Hands.Release(Key.W);

        Eye.Transform.Rotation = Maths.Euler(lookingDown, 0);
        Hands.Hold(key);
        RunUntil(() => !swim.IsUnderwater(), 4);
        // One more second shows that he stays up and has not merely bobbed through the surface.
        Run(1);
        Assert.False(swim.IsUnderwater());
    }

    [Theory]
    [InlineData(Key.A)]
    [InlineData(Key.D)]
    public void Who_swims_along_a_ship_keeps_his_face_out_of_its_side(Key key)
    {
        // The side of the ship is at z = 2, and he starts 0.35 m from it.
        Block(new(0, Surface - 10, 3), new(40, 15, 2), Layers.Climbable);
        var hero = Meet(new(0, Surface - 1.6f, 1.65f));
        // Only who is seen is posed.
        Eye.Transform.Position = new(0, Surface + 1, -8);
        RunUntil(Of<SwimController>(hero).Running);
        Hands.Hold(key);
        for (var time = 0f; time < 2; time += Picture)
        {
            Run(Picture);
            // The head must keep 0.1 m clear of the side in each picture, whichever way the stroke
            // turns it.
            Assert.InRange(Of<Animator>(hero).GetBone(HumanBone.Head)!.Position.Z, 1, 1.9f);
        }
        // A and D lead in opposite directions, so only the distance counts; it shows that he did
        // swim and not merely float.
        Assert.InRange(MathF.Abs(hero.Transform.Position.X), 1, 10);
    }

    [Fact]
    public void A_swimmer_who_is_put_on_land_stands_there()
    {
        Block(new(200, Surface, 0), new(20, 2, 20));
        var hero = Meet(new(0, Surface - 1.6f, 0));
        var swim = Of<SwimController>(hero);
        RunUntil(swim.Running);
        // The move is made by the running game a tenth of a second later, while he swims, and sets
        // him 2 cm above the block's top.
        swim.Invoke(() => hero.Transform.Position = new(200, Surface + 2.02f, 0), 0.1f);
        Run(1);
        Assert.Equal(Surface + 2, hero.Transform.Position.Y, 0.1f);
        Assert.False(swim.Running());
    }

    [Fact]
    public void Whoever_topples_over_with_his_motorbike_in_a_pond_stands_in_it_afterwards()
    {
        // It is held down in every step.
        PicturesASecond = StepsASecond;
        // The water is only 0.7 m deep, so he has to stand in it and not swim.
        World.Place(new SceneObject("Pond")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(100, 0, 0) },
            Components = { new BoxCollider { isTrigger = true, center = new(0, 0.35f, 0), size = new(40, 0.7f, 40) }, new Water() },
        });
        var bike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new Vector3(100, 0.3f, 0), Quaternion.Identity);
        var hero = Meet(new(100, 0.7f, 3));
        Run(0.1f);
        var driver = Of<BikeDriver>(hero);
        driver.RunDirectlySitting(bike.Find<VehicleComponents>()!);
        RunUntil(() =>
        {
            // The condition is asked again and again, and each time it lays the motorbike back on
            // its side until the rider has come off.
            bike.Transform.SetPose(new(100, 0.3f, 0), Maths.Euler(0, 0, 85));
            return !driver.Running();
        });
        Run(3);
        Assert.InRange(hero.Transform.Up.Y, 0.98f, 1);
        Assert.False(Of<SwimController>(hero).Running() || hero.Transform.Position.Y < -0.1f);
    }

    [Theory]
    [InlineData(GunType.Pistol)]
    [InlineData(GunType.DoubleKnives)]
    public void Whoever_comes_out_of_the_water_holds_again_what_he_put_away(GunType weapon)
    {
        var hero = Meet(new(0, Surface + 3, 0));
        Run(0.1f);
        Of<WeaponInventory>(hero).SetControllers(weapon);
        RunUntil(Of<SwimController>(hero).Running);
        Assert.Equal(GunType.Unknown, Chosen());

        // This is above the bank, whose top is at Surface + 1, so he drops onto dry land.
        hero.Transform.Position = new(0, Surface + 1.2f, 30);
        RunUntil(() => Chosen() == weapon);

        // Knives and guns are kept by different controllers, so the one that suits the weapon has
        // to be asked.
        GunType Chosen() => weapon.IsMelee() ? Of<MeleeWeaponController>(hero).gunType : Of<ShotController>(hero).gunType;
    }

    [Fact]
    public void Whoever_is_knocked_out_of_a_fight_into_the_sea_lowers_his_fists()
    {
        var hero = Meet(new(0, Surface + 4, 30));
        var (fists, body) = (Of<AdvancedFightController>(hero), Of<RagdollHelper>(hero));
        Run(1);
        fists.Run();
        // He goes limp while his fists are still up, and gets into the water in that state.
        // Swimming can therefore begin only after he has come to himself, with the fight not yet
        // ended by anything else.
        body.Ragdolled = true;
        hero.Transform.Position = new(0, Surface - 1, 0);
        Run(0.3f);

        body.Ragdolled = false;
        RunUntil(Of<SwimController>(hero).Running);
        Run(0.5f);

        Assert.False(fists.Running());
        Assert.True(Of<PlayerAnimatorHandler>(hero).Swim);
    }

    [Fact]
    public void Fast_swimming_costs_what_it_says()
    {
        // The basin is too short for so long a swim. This sea is 300 m long, has the same surface
        // and lies well away from it.
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(500, Surface, 0) },
            Components = { new BoxCollider { isTrigger = true, center = new(0, -10, 0), size = new(300, 20, 300) }, new Water() },
        });
        var hero = Meet(new(500, Surface - 1.6f, -100));
        RunUntil(Of<SwimController>(hero).Running);
        var energy = Of<EnergyScript>(hero);
        Hands.Hold(Key.LeftShift);
        Hands.Hold(Key.W);
        // The measurement starts once energy is already being spent, so a delay at the beginning
        // does not spoil it.
        RunUntil(() => energy.GetCurrentEnergy() < 0.95f);

        var before = energy.GetCurrentEnergy();
        Run(3);
        // The cost is per second and on the same scale as the energy, hence the three for three
        // seconds.
        Assert.Equal(3 * energy.fastSwimCost, before - energy.GetCurrentEnergy(), 0.03f);
    }

    [Theory]
    [InlineData(Key.R)]
    [InlineData(Key.C)]
    public void A_diver_strokes_his_way_up_and_down_with_his_arms_above_his_head(Key key)
    {
        var hero = Meet(new(0, Surface - 10, 0));
        var (animator, highest) = (Of<Animator>(hero), -1f);
        animator.alwaysPosed = true;
        RunUntil(Of<SwimController>(hero).Running);
        Run(1);

        Hands.Hold(key);
        for (var time = 0f; time < 2.5f; time += Picture)
        {
            Run(Picture);
            // The arms are up only for part of each stroke, so the highest moment counts. The
            // start at -1 lets hands below the head count too.
            highest = MathF.Max(highest, HeightOf(HumanBone.LeftHand) - HeightOf(HumanBone.Head));
        }

        Assert.InRange(highest, 0.2f, 1);

        float HeightOf(HumanBone bone) => animator.GetBone(bone)!.Position.Y;
    }
}
