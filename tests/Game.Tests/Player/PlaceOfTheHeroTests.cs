/*
 * Checks that the hero ends up where he belongs when he leaves something that carried him: a wagon
 * he is a child of, or a bicycle close to a wall. Police runs a given action once inside a frame,
 * so that he is moved while the components are at work and not between two pictures.
 */
namespace Game.Tests.Player;

public sealed class PlaceOfTheHeroTests : HeroTest
{
    [Fact]
    public void Who_is_taken_off_a_moving_wagon_is_where_he_was_put()
    {
        var wagon = World.Place(new SceneObject("Wagon") { Transform = { LocalPosition = new(100, 0, 0) } });
        var hero = Meet(new(100, 0.02f, 0));
        hero.SetParent(wagon);
        Hands.Hold(Key.W);
        Run(0.5f);
        var away = new Vector3(-100, 0.02f, -50);
        Place(new Police()).Arrest = () =>
        {
            hero.SetParent(null);
            hero.Transform.SetPose(away, Quaternion.Identity);
        };
        for (var frame = 0; frame < 5; frame++)
        {
            Run(Picture);
            // Looked at after each picture, since a jump back might last for one only. The 3 m
            // leave room for his steps, as W is still held.
            Assert.True(Vector3.Distance(away, hero.Transform.Position) < 3, $"He is at {hero.Transform.Position}.");
        }
    }

    [Fact]
    public void Off_a_bicycle_beside_a_thin_wall_he_stands_on_its_side_of_the_wall()
    {
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity);
        var hero = Meet();
        Run(0.5f);
        Of<BicycleDriver>(hero).RunDirectlySitting(bicycle.Find<VehicleComponents>()!);
        Run(1);
        // Put up only once he is riding. It covers x from -0.7 to -0.3, so its near face is the
        // limit checked below.
        Block(new(-0.5f, 0, 20), new(0.4f, 10, 40), Layers.Climbable);
        Run(0.5f);
        Of<BicycleDriver>(hero).Stop();
        Run(3);
        Assert.True(hero.Transform.Position.X > -0.3f, $"He is at {hero.Transform.Position}.");
    }

    sealed class Police : Component
    {
        public Action? Arrest { get; set; }

        protected override void OnFrame()
        {
            Arrest?.Invoke();
            // Cleared after the call, or he would be put back in each frame and the test could not
            // fail.
            Arrest = null;
        }
    }
}
