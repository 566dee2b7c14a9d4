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
            var levels = person.Find<LodGroup>()!.levels.ConvertAll(
                level => level.renderers.Sum(renderer => ((SkinnedMeshRenderer)renderer).mesh!.TriangleCount));
            Assert.True(levels[0] < 2300 && levels[1] < 450, $"{template.Name}: {levels[0]} near, {levels[1]} far");
            person.DestroyNow();
        }
        Assert.Empty(Log.Errors);
    }
}
