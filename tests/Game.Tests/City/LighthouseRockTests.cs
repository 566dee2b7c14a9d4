/*
 * Plays a swim to the lighthouse with only the sea and the landmarks built. The hero starts in the
 * water 18 m away and holds W.
 */
using Content.City.Ground;
using Content.City.Landmarks;
using Game.Tests.Player;

namespace Game.Tests.City;

public sealed class LighthouseRockTests : HeroTest
{
    [Fact]
    public void Whoever_swims_to_the_lighthouse_gets_onto_its_rock_and_up_to_its_lamp()
    {
        World.Place(Sea.Build());
        World.Place(CityLandmarks.Build());
        var hero = Meet(Lighthouse.Place - new Vector3(0, 0.5f, 18));
        // He must be swimming before the key goes down, so that he really comes from the water.
        RunUntil(Of<SwimController>(hero).Running);
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > Lighthouse.Place.Y + 3, 10);
        // Grounded rules out that he still hangs on the wall.
        RunUntil(() => Of<CharacterControl>(hero).Grounded && hero.Transform.Position.Y > Lighthouse.Place.Y + 29, 15);
    }
}
