/*
 * Runs effect components through simulated time and checks what a player would see: light
 * intensity, line points, renderers, scale and objects in the world. Each test builds its own
 * objects and moves time with Run, whose lengths are picked to land on either side of a change.
 * ResetObject is called in each test, because what must hold after a reset is the common question.
 */
namespace Game.Tests.Effects;

/// <summary>The large effects of powers are built once and shown again and again.</summary>
public sealed class ResettableEffectTests : GameTest
{
    [Fact]
    public void An_effect_that_is_shown_again_lives_and_shines_as_the_first_time()
    {
        var (life, light) = (new Q_FX_LifeTime { IsCacheMode = true }, new Light { intensity = 2 });
        var arm = new LineRenderer();
        life.Lights = [light];
        var effect = World.Place(new SceneObject("Hole") { Components = { life, light, arm, new Tentacles { arms = [arm] } } });
        // The second showing is the real check: a reset that left the light dimmed or the arm
        // drawn in would pass the first round and fail here.
        for (var showing = 0; showing < 2; showing++)
        {
            life.ResetObject();
            effect.Active = false;
            effect.Active = true;
            // At 1.5 seconds the light still has its full 2 and the arm is stretched; at 3.5 both
            // are back to zero.
            Run(1.5f);
            Assert.Equal(2, light.intensity);
            Assert.True(arm.points[^1].Length() > 2);
            Run(2);
            Assert.Equal(0, light.intensity);
            Assert.Equal(0, arm.points[^1].Length());
        }
    }

    [Fact]
    public void What_comes_after_an_effect_comes_once()
    {
        var crater = new SceneObject("Crater");
        var meteor = Place(new Q_FX_LifeTime { IsCacheMode = true, SpawnAfterDead = crater });
        Run(5);
        Assert.Single(World.Roots, root => root.Name == "Crater");
        // Five seconds after the first life there is still one crater, so the second can come only
        // from this reset.
        meteor.ResetObject();
        Run(5);
        Assert.Equal(2, World.Roots.Count(root => root.Name == "Crater"));
        // Without IsCacheMode the object itself leaves the world at the end of its life.
        Place(new Q_FX_LifeTime()).Object.Name = "Spark";
        Run(3.2f);
        Assert.Null(World.FindByName("Spark"));
    }

    [Fact]
    public void A_rock_breaks_at_its_first_hit_and_is_whole_again_after_a_reset()
    {
        var (rock, pieces) = (new Q_FX_ReplaceModelOnCollision(), new SceneObject("Pieces"));
        rock.PhysicsObjects = pieces;
        var hits = 0;
        rock.CollisionEnter += _ => hits++;
        // The top of the ground is at height 0: centre -1 plus half of the size 2.
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -1, 0), size = new(20, 2, 20) } } });
        var whole = new MeshRenderer { mesh = Shapes.Box(1, 1, 1) };
        World.Place(new SceneObject("Rock")
        {
            Transform = { LocalPosition = new(0, 3, 0) }, Components = { whole, new BoxCollider(), new Body(), rock },
            Children = { pieces },
        });
        Run(0.1f);
        Assert.True(whole.Enabled && !pieces.Active);
        Run(2);
        Assert.True(!whole.Enabled && pieces.Active && hits == 1);

        // The rock has to be lifted before the reset, or it would have no fall to make a second
        // hit.
        rock.Transform.Position = new(0, 3, 0);
        rock.ResetObject();
        Assert.True(whole.Enabled && !pieces.Active);
        Run(2);
        Assert.Equal(2, hits);
    }

    [Fact]
    public void Parts_grow_sink_and_return_to_where_they_were()
    {
        // Longer ones would show it grown.
        PicturesASecond = StepsASecond;
        var (growing, returning) = (new Q_FX_ScaleUp(), new Q_FX_OnEnableResetTransform());
        var part = World.Place(new SceneObject("Part") { Transform = { LocalScale = new(2) }, Components = { growing, returning } });
        growing.ResetObject();
        Assert.Equal(2, part.Transform.LocalScale.X);
        Run(0.02f);
        Assert.InRange(part.Transform.LocalScale.X, 0, 1.9f);
        Run(1);
        Assert.Equal(2, part.Transform.LocalScale.X, 0.02f);

        part.Transform.Position = new(5, 5, 5);
        // Switching off is enough: the position is read while the part is inactive, with no frame
        // played in between.
        part.Active = false;
        Assert.Equal(Vector3.Zero, part.Transform.Position);
    }
}
