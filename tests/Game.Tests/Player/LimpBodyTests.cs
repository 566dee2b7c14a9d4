/*
 * Makes people limp in the air, under the floor and at the edge of the water, and checks that they
 * get up again, and where. The constructor builds a sea and a quay high above the floor of
 * HeroTest. The first two tests keep clear of both at z = -120 and use the bare floor, whose top
 * is at 0.
 */
namespace Game.Tests.Player;

/// <summary>Above a deep sea with a broad quay.</summary>
public sealed class LimpBodyTests : HeroTest
{
    const float Surface = 60;

    public LimpBodyTests()
    {
        // The bottom of the sea, with its top at 40, which leaves 20 m of water.
        Block(new(0, Surface - 21, 0), new(120, 1, 120));
        // The quay's top is at 64, 4 m above the water, and its edge at z = 30. So the row with 4
        // and 31 starts on the quay, a metre from the edge.
        Block(new(0, Surface - 21, 60), new(120, 25, 60));
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, Surface - 10, -15), size = new(120, 20, 90) }, new Water() },
        });
    }

    [Theory]
    [InlineData("Player/Hero")]
    [InlineData("Citizens/Civilian")]
    public void Who_is_knocked_down_high_in_the_air_stays_limp_until_he_lies_below(string who)
    {
        var person = Resources.Load<SceneObject>(who)!.Instantiate(new Vector3(0, 45, -120), Quaternion.Identity);
        Run(0.1f);
        var helper = Of<RagdollHelper>(person);
        helper.Ragdolled = true;
        RunUntil(() => !helper.VeryRagdolled, 15);
        Assert.InRange(person.Transform.Position.Y, -0.1f, 0.3f);
    }

    [Fact]
    public void Who_is_pressed_through_the_street_does_not_fall_for_ever()
    {
        var hero = Meet(new(0, -5, -120));
        var helper = Of<RagdollHelper>(hero);
        Run(0.1f);
        helper.Ragdolled = true;
        RunUntil(() => !helper.VeryRagdolled, 3);
        Assert.InRange(hero.Transform.Position.Y, -0.1f, 0.3f);
    }

    [Theory]
    [InlineData(4, 31, 4, -9)]
    [InlineData(-1.5f, 22, 13, 13)]
    [InlineData(-1.5f, -40, 9, 16)]
    public void Who_is_thrown_into_the_water_out_of_it_or_about_in_it_goes_on_where_his_body_is(
        float height, float z, float up, float ahead)
    {
        var hero = Meet(new(0, Surface + height + 0.02f, z));
        Run(2);
        var helper = Of<RagdollHelper>(hero);
        helper.Ragdolled = true;
        helper.SetRagdollVelocity(new(0, up, ahead));
        var lay = Vector3.Zero;
        for (var time = 0f; time < 5; time += Picture)
        {
            Run(Picture);
            var place = helper.HipsTransform.Position;
            // Follows the hips while he is limp and then stands still, so the distance below is 0
            // until he begins to get up and afterwards shows any jump away from his body.
            if (helper.VeryRagdolled)
                lay = place;
            Assert.True(Vector3.Distance(lay, place) < 2.5f, $"He lay at {lay} and gets up at {place}.");
        }
        // Had he stayed limp for the whole 5 s, the loop would have compared each place with
        // itself.
        Assert.False(helper.VeryRagdolled);
    }
}
