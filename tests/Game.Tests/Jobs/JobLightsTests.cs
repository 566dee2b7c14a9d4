/*
 * Tests that the ring of light at a job's target is orange for each of three job vehicles, by
 * taking the ringed effect nearest to the target once the job has begun.
 */
using App.Effects;

namespace Game.Tests.Jobs;

public sealed class JobLightsTests : JobTest
{
    [Theory]
    [InlineData("taxi")]
    [InlineData("fireTruck")]
    [InlineData("policeCar")]
    public void The_light_over_what_a_job_is_about_has_the_jobs_colour(string id)
    {
        Drive(id);
        RunUntil(() => Missions.Target is not null, 6, "a job");
        Run(0.5f);
        var place = Missions.Target!.Value.Position;
        var light = World.FindAll<GameplayEffect>().Where(mark => mark.ring.Exists())
            .MinBy(mark => Vector3.Distance(mark.Transform.Position, place))!;
        // The nearest ring exists even if it belongs to something far away, so its distance is
        // checked before its colour.
        Assert.InRange(Vector3.Distance(light.Transform.Position, place), 0, 5);
        Assert.Equal(Palette.Orange, light.ring!.Find<MeshRenderer>()!.material!.color);
    }
}
