/*
 * Opens the effect "Effects/Hole" without a boss and follows whoever falls in until he is back in
 * the street. A test instantiates the effect, calls Activate with a place, waits for a depth below
 * the street and then for a height above it. Several also wait for the hole's object to become
 * inactive, which shows that it has closed. Houses are plain boxes on the Climbable layer, put up
 * beside the hole to see that nobody ends up inside a wall.
 */
using App.Bosses;
using App.Effects;

namespace Game.Tests.Bosses;

public sealed class HoleTests : BossTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(4.5f)]
    public void Passers_by_fall_into_a_hole_and_go_on_in_the_street_when_it_has_closed(float ahead)
    {
        var person = Citizen("Civilian", new(12, 0.02f, -12));
        // The feet are taken at height 0 because the hole opens at street level. He starts at X 12
        // and walks towards X 24, so a hole 4.5 ahead lies at X 16.5, on his way, and one at 0
        // opens right under him.
        var (walker, feet) = (person.FindBelow<NavmeshWalker>()!, person.Transform.Position with { Y = 0 });
        walker.GoToPosition(person.FindBelow<PastimeAIModule>()!, feet + Vector3.UnitX * 12, NavmeshWalkerSpeed.Walk);
        // As if he had thought of it himself.
        walker.State = NavmeshWalkerState.RandomWalk;
        var place = feet + Vector3.UnitX * ahead;
        var hole = Resources.Load<SceneObject>("Effects/Hole")!.Instantiate(place, Quaternion.Identity);
        hole.Find<GameplayEffect>()!.Activate(place);
        var legs = person.Find<RagdollHelper>()!;

        RunUntil(() => legs.Whereabouts.Y < -3);
        RunUntil(() => legs.Whereabouts.Y > 0.5f);
        // Both must hold before his transform is read: the hole has closed, and he is moved by
        // animation again, not by the ragdoll.
        RunUntil(() => !hole.Active && legs.State == RagdollState.animated);
        Run(1);
        Assert.InRange(person.Transform.Position.Y, -0.1f, 0.1f);
        Assert.False(person.Find<Health>()!.Dead());
    }

    /// <param name="yaw">Degrees: the house may stand on any side of the hole.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void The_hero_gets_out_of_a_hole_before_a_house_and_it_closes(float yaw)
    {
        // A cube of 12 whose centre is 7.5 away, so its wall stands 1.5 from the middle of the
        // hole. A yaw of 180 takes it to the other side, from Z -1.5 to Z -13.5.
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = Vector3.Transform(new(0, 6, 7.5f), Maths.Euler(0, yaw)) },
            Components = { new BoxCollider { size = new(12) } },
        });
        var hole = Resources.Load<SceneObject>("Effects/Hole")!.Instantiate().Find<GameplayEffect>()!;
        hole.Activate(default);
        var legs = Hero.Find<RagdollHelper>()!;
        RunUntil(() => legs.Whereabouts.Y < -4);
        // He ran to its wall.
        Hero.Transform.Position += Vector3.UnitZ * 1.9f;

        RunUntil(() => legs.Whereabouts.Y > 0.5f);
        Run(2);

        Assert.True(legs.Whereabouts.Y > -0.1f);
        RunUntil(() => !hole.Object.Active);
    }

    /// <summary>Its floor would throw him back until he is dead.</summary>
    /// <param name="isLimp">He was hurt by the fall.</param>
    /// <param name="yaw">Degrees: the car stands between two houses.</param>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(false, 90)]
    [InlineData(true, 0)]
    [InlineData(true, 90)]
    public void Whoever_gets_out_of_a_car_over_a_hole_is_beside_it_soon_and_in_no_wall(bool isLimp, float yaw)
    {
        // The cubes of 12 have their centres 9 to either side, which leaves a lane 6 wide between
        // them. The car is not turned with them: at yaw 90 the walls stand before and behind it
        // instead of at its doors.
        foreach (var side in (int[])[-1, 1])
            World.Place(new SceneObject("House")
            {
                Layer = Layers.Climbable, Transform = { LocalPosition = Vector3.Transform(new(side * 9, 6, 0), Maths.Euler(0, yaw)) },
                Components = { new BoxCollider { size = new(12) } },
            });
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.1f, 0), Quaternion.Identity);
        var (driver, legs) = (Hero.Find<CarDriver>()!, Hero.Find<RagdollHelper>()!);
        Run(0.5f);
        driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.7f);
        var hole = Resources.Load<SceneObject>("Effects/Hole")!.Instantiate().Find<GameplayEffect>()!;
        hole.Activate(default);
        // Follows the opening at once, so he leaves the car while the hole is there and falls past
        // it.
        driver.Stop();
        RunUntil(() => legs.Whereabouts.Y < -3);
        if (isLimp)
            (legs.Ragdolled, Hero.Find<RagdollInteractor>()!.standUpBlocked) = (true, true);
        // Read at the bottom, so the limit of 40 below covers the way out and not the fall.
        var health = HeroHealth.GetCurrentHealthNumeric();

        RunUntil(() => legs.Whereabouts.Y > -0.1f, 5);
        Run(2);

        Assert.InRange(legs.Whereabouts.Y, -0.1f, 0.5f);
        Assert.False(PhysicsUtils.IsInVehicle(legs.Whereabouts));
        // The point is raised by 1 from where he is, and the mask holds just the layer of the two
        // houses.
        Assert.True(PhysicsUtils.IsValidPosition(legs.Whereabouts + Vector3.UnitY, 0.2f, Layers.Mask(Layers.Climbable)));
        Assert.InRange(health - HeroHealth.GetCurrentHealthNumeric(), 0, 40);
        RunUntil(() => !hole.Object.Active);
    }

    /// <summary>As by its wall, when he climbed there.</summary>
    [Fact]
    public void Whoever_was_held_fast_when_it_threw_him_is_thrown_once_more()
    {
        Dig();
        Run(0.2f);
        var place = Hero.Transform.Position;
        // Puts him back and takes his speed after each picture for two seconds, so a throw in that
        // time gets him nowhere. The wait afterwards succeeds if he is thrown again once he is let
        // go.
        for (var time = 0f; time < 2; time += Picture)
        {
            Run(Picture);
            (Hero.Transform.Position, Hero.Find<Body>()!.Velocity) = (place, Vector3.Zero);
        }

        RunUntil(() => Hero.Transform.Position.Y > 0.5f);
    }

    [Fact]
    public void Whoever_has_got_out_of_it_by_himself_is_not_fetched_back()
    {
        Dig();
        Run(0.5f);
        // Some 20 metres off at street level, while the hole is still at work. Had it kept hold of
        // him, he would be more than 0.2 from here after two seconds.
        var place = new Vector3(20, 0.02f, -8);
        Hero.Transform.Position = place;

        Run(2);

        Assert.InRange(Vector3.Distance(place, Hero.Transform.Position), 0, 0.2f);
    }

    /// <summary>Below the hero, who lies at the bottom then.</summary>
    void Dig()
    {
        // The default place is the origin, so this works for a hero who stands there. It returns
        // once he is deeper than 4, and the hole is still open then.
        Resources.Load<SceneObject>("Effects/Hole")!.Instantiate().Find<GameplayEffect>()!.Activate(default);
        RunUntil(() => Hero.Transform.Position.Y < -4);
    }

    [Fact]
    public void The_sea_is_back_when_a_hole_closes_over_the_hero()
    {
        var sea = new MeshRenderer();
        World.Place(new SceneObject("Sea") { Tag = Tags.Water, Transform = { LocalPosition = new(0, -50, 0) }, Components = { sea } });
        var hole = Resources.Load<SceneObject>("Effects/Hole")!.Instantiate().Find<GameplayEffect>()!;
        hole.Activate(default);
        // The open hole switches off the renderer of what is tagged as water. Without this wait
        // the last check would hold even if the sea had never gone.
        RunUntil(() => !sea.Enabled);

        // Closes it early, with the hero in it. No time runs before the check, so the sea must be
        // back when this call returns.
        hole.Deactivate();

        Assert.True(sea.Enabled);
    }
}
