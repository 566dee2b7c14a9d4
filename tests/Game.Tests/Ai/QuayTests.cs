/*
 * Stands six civilians in a row near the south edge of the harbour block, each with a crate
 * between him and his goal, and lets them walk for seven seconds. Whoever dodges over the edge
 * sinks, so their height at the end decides.
 */
using App.AI;
using App.Spawn;
using Content.City.Plan;

namespace Game.Tests.Ai;

public sealed class QuayTests : GameTest
{
    /// <summary>He would drown there, and the hero would be wanted for it.</summary>
    [Fact]
    public void Whoever_has_to_get_around_something_on_the_quay_does_not_step_into_the_harbour()
    {
        LoadQuietCity();
        var quay = CityLayout.Block("Harbour").Ground;
        var edge = new Vector3(quay.Center.X + 20, 0.2f, quay.South + 1.3f);
        World.FindByTag(Tags.Player)!.Transform.Position = edge + new Vector3(12, 0, 9);
        var people = new List<SceneObject>();
        for (var i = 0; i < 6; i++)
        {
            // The crate reaches 1.1 m to either side of his line and the ground ends 1.3 m away,
            // which leaves 0.2 m on that side.
            var place = edge + new Vector3(i * 5, 0, 0);
            World.Place(new SceneObject("Crate") { Components = { new BoxCollider { size = new(0.6f, 3, 2.2f) } } })
                .Transform.Position = place + new Vector3(1, 0, 0);
            var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(place, Quaternion.Identity);
            person.Find<Resetor>()!.ResetStates();
            var legs = person.FindBelow<NavmeshWalker>()!;
            legs.GoToPosition(legs, place + new Vector3(4, 0, 0), NavmeshWalkerSpeed.Walk);
            people.Add(person);
        }

        Run(7);

        Assert.All(people, static person => Assert.InRange(person.Transform.Position.Y, -0.5f, 1));
    }
}
