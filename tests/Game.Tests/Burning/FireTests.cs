/*
 * Sets one person alight by flame, acid or electricity and checks how long it lasts, what it costs
 * and how it ends. The constructor places him with the shared health and fire components, and the
 * tests drive the fire and let time pass. A burning person wears a second material, so the number
 * of materials shows whether the effect has been taken off again.
 */
namespace Game.Tests.Burning;

public sealed class FireTests : GameTest
{
    readonly HumanFireManager fire = new();
    /// <summary>
    /// Out of 1000, so the losses in the tests can be read as plain points.
    /// </summary>
    readonly Health health = new() { maxHealth = 1000 };

    public FireTests()
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new AddressableAssetsManager() } });
        World.Place(new SceneObject("Person")
        {
            Components = { health, fire, new MeshRenderer { mesh = Shapes.Box(1, 2, 1), material = Palette.Red } },
        });
    }

    [Fact]
    public void A_flame_sets_people_on_fire_and_burns_them_for_a_while()
    {
        for (var time = 0f; time < 0.9f; time += Picture)
        {
            // Heat is given per picture at 1.4 a second, about 1.26 in these 0.9 seconds, which is
            // enough to light him.
            fire.Heat(1.4f * Picture, null);
            Run(Picture);
        }
        Assert.True(fire.IsBurning);
        Assert.NotEqual(1, fire.Find<MeshRenderer>()!.materials.Length);

        Run(11);
        Assert.False(fire.IsBurning);
        // The whole fire costs about 150 points.
        Assert.InRange(health.GetCurrentHealthNumeric(), 840, 860);
        Assert.Single(fire.Find<MeshRenderer>()!.materials);
    }

    [Fact]
    public void New_acid_on_a_burning_man_goes_on_as_long_as_he_burns()
    {
        fire.StartFire(null, acidType: false);
        Run(8);
        fire.StartFire(null, acidType: true);
        // Sixteen seconds after the first fire, which alone would be out after eleven. The acid
        // must have started its own time and replaced the other material instead of adding a
        // third.
        Run(8);
        Assert.True(fire.IsBurningByAcid);
        Assert.Equal(2, fire.Find<MeshRenderer>()!.materials.Length);

        fire.StopFire();
        Assert.Single(fire.Find<MeshRenderer>()!.materials);
    }

    [Theory]
    [InlineData(1.5f, false)]
    [InlineData(-1, true)]
    public void Water_puts_out_whoever_stands_in_it_above_his_hips(float surface, bool burns)
    {
        // The box is 10 high and its centre 5 below the surface, so its top lies exactly at the
        // given height: 1.5 is above his hips, -1 under his feet.
        World.Place(new SceneObject("Lake")
        {
            Tag = Tags.Water, Transform = { LocalPosition = new(0, surface - 5, 0) },
            Components = { new BoxCollider { isTrigger = true, size = new(9, 10, 9) }, new Water() },
        });
        fire.StartFire(null, acidType: false);
        Run(0.2f);
        Assert.Equal(burns, fire.IsBurning);
    }

    [Fact]
    public void A_storm_hurts_for_as_long_as_one_stands_in_it()
    {
        for (var frame = 0; frame < 5 / Picture; frame++)
        {
            // Fifty points a second, split among the pictures, make 250 in five seconds and leave
            // 750, with 1 to spare for rounding.
            fire.StartElectricity(null, 50 * Picture);
            Run(Picture);
        }
        Assert.Equal(750, health.GetCurrentHealthNumeric(), 1f);
        Assert.True(fire.IsElectrified);
        fire.ResetStates();
        Assert.False(fire.IsElectrified);
    }
}
