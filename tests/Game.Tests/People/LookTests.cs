/*
 * Looks at the models of people themselves: whether they stand at the right height, how many
 * triangles they cost, and whether a helmet hides their hair. The first test goes through each
 * template in the People folder, the second works on bare mesh data in the space of the head.
 */
namespace Game.Tests.People;

public sealed class LookTests : PeopleTest
{
    /// <summary>Sixty of them stand in one view.</summary>
    [Fact]
    public void Everybody_stands_on_the_ground_and_is_cheap_to_draw()
    {
        foreach (var template in Resources.LoadAll<SceneObject>("People"))
        {
            var person = template.Instantiate();
            Run(0.5f);

            var animator = person.Find<Animator>()!;
            foreach (var foot in (HumanBone[])[HumanBone.LeftFoot, HumanBone.RightFoot])
                Assert.Equal(HumanSkeleton.AnkleHeight, animator.GetBone(foot)!.Position.Y, 0.02f);
            Assert.InRange(animator.GetBone(HumanBone.Head)!.Position.Y, 1.35f, 1.65f);
            if (person.TryFind(out LodGroup? detail))
            {
                // Triangles are added up over the renderers of a level, since one person may be
                // made of several meshes. The first level is the near one and may have under 2300,
                // the second under 450.
                var levels = detail.levels.ConvertAll(
                    level => level.renderers.Sum(renderer => ((SkinnedMeshRenderer)renderer).mesh!.TriangleCount));
                Assert.True(levels[0] < 2300 && levels[1] < 450, $"{template.Name}: {levels[0]} near, {levels[1]} far");
            }
            else
            {
                // Of heroes there is only one.
                Assert.Equal(Tags.Player, person.Tag);
            }
            person.DestroyNow();
        }
        Assert.Empty(Log.Errors);
    }

    /// <summary>Curls, a quiff and a bun are the thickest there are.</summary>
    [Theory]
    [InlineData("Man06")]
    [InlineData("Man04")]
    [InlineData("Woman04")]
    public void A_workers_helmet_covers_all_the_hair_above_its_rim(string who)
    {
        Place(new MeshCollider { mesh = Resources.Load<SceneObject>("Belongings/Helmet")!.Find<MeshRenderer>()!.mesh });
        var person = Meet(who);
        var figure = person.FindBelow<SkinnedMeshRenderer>()!;
        // Bones and bind poses share one order, so the index of the head also finds its bind pose.
        var (shape, head) = (figure.mesh!, Array.IndexOf(figure.bones, person.GetBone(HumanBone.Head)!.Object));
        // With the person gone, no collider of his can be hit in place of the helmet.
        person.Object.DestroyNow();
        var rim = new Vector3(0, 0.16f, 0);
        foreach (var point in shape.Positions)
        {
            // The bind pose takes a point of the mesh into the space of the head, where the helmet
            // lies too.
            var hair = Vector3.Transform(point, shape.BindPoses[head]) - rim;
            var outwards = Vector3.Normalize(hair);
            if (hair.Y > 0)
                Assert.True(PhysicsQuery.SphereCast(rim + outwards, 0.001f, -outwards, out _, 1 - hair.Length()),
                    $"It sticks out at {hair + rim:0.000}.");
        }
    }
}
