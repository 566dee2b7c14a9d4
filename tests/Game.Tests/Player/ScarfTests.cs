/*
 * Watches the links of the scarf hang, fall and lie, mostly by the place of the last link relative
 * to the knot. The first class takes the knot off the hero, so that a test can move it by hand
 * without a body that animates it; the second leaves it on a hero who is steered by keys. Most
 * measurements are taken after each picture, because cloth that goes wrong for a moment may look
 * right again at the end.
 */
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
        // It has to hang properly before the jump, or the frames after it would prove nothing.
        Assert.True(End().Y < -0.3f);

        knot.Transform.Position += Vector3.UnitY * height;
        for (var frame = 0; frame < 40; frame++)
        {
            Run(Picture);
            // Links left behind would show here: with the knot 1.1 m lower, an end that hung 0.3 m
            // below it would be 0.8 m above it.
            Assert.True(End().Y < -0.1f, $"{End()} after {frame} frames");
        }

        Vector3 End() => scarf.links[^1].Transform.Position - knot.Transform.Position;
    }

    /// <summary>As on his back, and head down in a roll.</summary>
    [Theory]
    [InlineData(270)]
    [InlineData(180)]
    public void Cloth_lies_on_the_ground_and_not_in_it(float pitch)
    {
        // The box is centred on the origin and 2 m high, so the street's surface is at 1 m, which
        // is the lower limit for the links. The knot is put 10 cm above it.
        World.Place(new SceneObject("Street") { Layer = Layers.Ground, Components = { new BoxCollider { size = new(20, 2, 20) } } });
        var scarf = World.Place(Resources.Load<SceneObject>("Player/Hero")!.Copy()).FindBelow<ScarfTail>()!;
        scarf.Object.SetParent(null);
        scarf.Transform.SetPose(new(0, 1.1f, 0), Maths.Euler(pitch, 0));
        for (var time = 0f; time < 1.2f; time += Picture)
        {
            Run(Picture);
            // The first link is left out; the others must keep above the street in each picture.
            Assert.All(scarf.links[1..], static link => Assert.InRange(link.Transform.Position.Y, 1, 1.8f));
        }
    }

    [Fact]
    public void Cloth_in_a_fall_is_no_board()
    {
        var knots = World.Place(Resources.Load<SceneObject>("Player/Hero")!.Copy()).FindAllBelow<ScarfTail>();
        foreach (var knot in knots)
            knot.Object.SetParent(null);
        var (bend, apart) = (0f, 0f);
        for (var time = 0f; time < 1.2f; time += Picture)
        {
            // The knots hang on nothing, so they are lowered by hand at 9 metres a second.
            foreach (var knot in knots)
                knot.Transform.Position -= Vector3.UnitY * (9 * Picture);
            Run(Picture);
            // The largest angles of the whole fall count. A stiff tail would have a bend of 0, and
            // two tails that move as one would be 0 apart.
            bend = MathF.Max(bend, Maths.Angle(knots[0].links[0].Transform.Up, knots[0].links[^1].Transform.Up));
            apart = MathF.Max(apart, Maths.Angle(knots[0].links[^1].Transform.Up, knots[1].links[^1].Transform.Up));
        }
        Assert.True(bend > 15 && apart > 10, $"Bent by {bend}°, {apart}° apart.");
    }
}

public sealed class ClimbersScarfTests : HeroTest
{
    /// <summary>The world stands still while they talk.</summary>
    [Fact]
    public void When_he_runs_up_to_somebody_who_talks_it_comes_down_and_does_not_hang_before_that_face()
    {
        var (hero, speaker) = (Meet(), Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(6, 0, 12), Quaternion.Identity));
        var scarf = hero.FindBelow<ScarfTail>()!;
        Hands.Hold(Key.W);
        Hands.Hold(Key.LeftShift);
        Run(2);
        Of<ListensToSpeaker>(hero).Begin(speaker);
        // The world all but stops while he is still at a sprint with the scarf behind him, and yet
        // it has to sink.
        Time.Scale = 0.0001f;
        Run(1);
        var end = scarf.links[^1].Transform.Position - scarf.Transform.Position;
        // Only the sideways distance from the knot matters here, not how far down the end hangs.
        Assert.True(Maths.Flat(end).Length() < 0.46f, $"Its end is at {end}.");
    }

    [Fact]
    public void On_a_wall_it_hangs_down_his_back()
    {
        Block(new(0, 0, 6), new(10, 30, 10), Layers.Climbable);
        var hero = Meet();
        // The scarf hangs on a posed body, so the pose must not depend on whether the camera sees
        // him.
        Of<Animator>(hero).alwaysPosed = true;
        var scarf = hero.FindBelow<ScarfTail>()!;
        Run(0.2f);
        Hands.Hold(Key.W);
        // The wall begins at z = 1, so the same key first walks him to it and then takes him up.
        RunUntil(() => hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        Run(1);
        var knot = scarf.Transform.Position;
        var end = scarf.links[^1].Transform.Position - knot;
        Assert.True(end.Y < -0.7f, $"Its end is at {end}.");
    }
}
