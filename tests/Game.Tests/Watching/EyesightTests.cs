using Bots;
using Engine.Rendering;

namespace Game.Tests.Watching;

public sealed class EyesightTests : GameTest
{
    /// <summary>Behind a hero who stands close before it. Only the wall at his back is left out of the picture.</summary>
    [Theory, InlineData(0, 20, true), InlineData(-20, 0, false)]
    public void An_eye_in_a_house_sees_people_only_past_the_wall_that_is_left_out(float x, float z, bool isSeen)
    {
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Components = { new BoxCollider { center = new(0, 4, 0), size = new(8, 8, 8) } },
        });
        World.Place(new SceneObject("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 1.5f, 3), LocalRotation = Maths.LookRotation(new(x, 0, z)) },
            Components = { new Camera { Cut = new(new(Vector3.UnitZ, -4.3f), default, 0) } },
        });
        Run(0.1f);
        Assert.Equal(isSeen, Eyesight.Sees(new(x, 0, z), 40));
    }
}
