using App.Clothing;

namespace Game.Tests.Player;

public sealed class ScarfTests : GameTest
{
    /// <summary>As when somebody who stood lies the next moment, or the other way round.</summary>
    [Theory]
    [InlineData(-1.1f)]
    [InlineData(1.1f)]
    public void Cloth_goes_along_with_a_body_that_is_suddenly_posed_otherwise(float height)
    {
        var hero = World.Place(Resources.Load<SceneObject>("Player/Hero")!.Copy());
        var scarf = hero.FindBelow<ScarfTail>()!;
        var knot = scarf.Object;
        knot.SetParent(null);
        Run(2);
        Assert.True(End().Y < -0.3f);

        knot.Transform.Position += Vector3.UnitY * height;
        for (var frame = 0; frame < 40; frame++)
        {
            Run(Time.PhysicsStep);
            Assert.True(End().Y < -0.1f, $"{End()} after {frame} frames");
        }

        Vector3 End() => scarf.links[^1].Transform.Position - knot.Transform.Position;
    }
}
