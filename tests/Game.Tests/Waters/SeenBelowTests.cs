/*
 * Moves a camera between air, sea and tunnel and checks which life, haze and daylight come with
 * the place. The eye's position is the only input: after 0.1 seconds of play the world must have
 * followed it. Results are read from the object called Life and from Sky.Current, which tunnel,
 * murk and air share.
 */
using Content.City.Ground;
using Content.City.Landmarks;
using Content.Effects;

namespace Game.Tests.Waters;

public sealed class SeenBelowTests : GameTest
{
    [Theory]
    [InlineData(701, 12, 186, false, false)]
    [InlineData(720, -4.5f, 186, true, false)]
    [InlineData(701, -4.5f, 186, true, true)]
    public void The_sea_is_full_of_life_for_whoever_is_in_it_or_in_the_tunnel_and_costs_others_nothing(float x, float y, float z,
        bool seesLife, bool seesBlue)
    {
        World.Place(Sea.Build());
        World.Place(SeaTunnel.Build());
        World.Place(Seabed.Build());
        // Read before there is a camera, as the measure for the haze of plain air.
        var air = Sky.Current.haze;
        var eye = Place(new Camera(), Tags.MainCamera).Transform;

        eye.Position = new(x, y, z);
        Run(0.1f);

        Assert.Equal(seesLife, World.FindByName("Life").Exists());
        Assert.Equal(seesBlue, Sky.Current.haze > 2 * air);

        // Straight up out of the water, both must be undone: the life gone and the haze exactly as
        // before.
        eye.Position = new(x, 12, z);
        Run(0.1f);

        Assert.False(World.FindByName("Life").Exists());
        Assert.Equal(air, Sky.Current.haze);
    }

    [Fact]
    public void At_night_it_is_dark_in_the_sea_and_in_its_tunnel_too()
    {
        const float Night = 0.3f;
        World.Place(new SceneObject("Air") { Components = { new Sky { exposure = Night } } });
        World.Place(Sea.Build());
        World.Place(SeaTunnel.Build());
        Place(new Camera(), Tags.MainCamera).Transform.Position = new(701, -4.5f, 186);

        Run(0.1f);
        // Kept before the murk is placed, because that may change Sky.Current. Both values must
        // equal the night's 0.3.
        var inTunnel = Sky.Current.Daylight;
        World.Place(new SceneObject("Murk") { Components = { Underwater.Murk() } });

        Assert.Equal((Night, Night), (inTunnel, Sky.Current.Daylight));
    }
}
