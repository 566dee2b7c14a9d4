/*
 * Checks that effects can be used again without carrying anything over from their last use.
 * EffectsManager hands out an effect that has ended before it makes another, so a wrong parent,
 * slant or size, or an ending that comes too late, would show on the next user. The tests
 * therefore use an effect, end it, fetch it again and look at the same object. For effects laid on
 * a thing, the number of its materials tells what is still on it.
 */
namespace Game.Tests.Effects;

public sealed class PooledEffectTests : GameTest
{
    static GameplayEffect Splash => Resources.Load<SceneObject>("Effects/Splash")!.Find<GameplayEffect>()!;

    [Fact]
    public void An_effect_that_has_ended_serves_the_next_one()
    {
        var effects = Place(new EffectsManager());
        var (first, second) = (effects.GetEffect(Splash)!, effects.GetEffect(Splash)!);
        first.Activate(Vector3.One);
        second.Activate(Vector3.Zero);
        second.Deactivate(0.5f);
        Run(0.6f);
        // It has already ended by itself after 0.5 seconds. A second ending must not enter it as
        // free twice, or the two requests below would both get the same effect.
        second.Deactivate();

        Assert.True(first.Object.Active);
        Assert.Same(second, effects.GetEffect(Splash));
        Assert.NotSame(second, effects.GetEffect(Splash));
    }

    [Fact]
    public void Two_effects_on_one_thing_take_off_only_what_is_theirs()
    {
        Place(new SmartPooler());
        var thing = Place(new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = Palette.Red });
        var (fire, acid) = (new LaidEffect(), new LaidEffect());
        fire.Begin(Resources.Load<SceneObject>("Effects/HumanFire")!, thing.Object, 1);
        acid.Begin(Resources.Load<SceneObject>("Effects/HumanAcid")!, thing.Object, 1);
        fire.End();
        // The thing's own material and that of the acid are left; the fire has taken off only its
        // own.
        Assert.Equal(2, thing.materials.Length);

        Run(5);
        Assert.False(acid.IsOn);
        var next = new LaidEffect();
        next.Begin(Resources.Load<SceneObject>("Effects/HumanAcid")!, thing.Object, 1);
        // The acid's effect ended long ago and may by now serve the next user. Ending it again
        // must leave alone what that one has laid on the thing.
        acid.End();
        Assert.Equal((true, 2), (next.IsOn, thing.materials.Length));
    }

    [Fact]
    public void Frost_goes_when_nothing_keeps_it_any_more()
    {
        var effects = Place(new EffectsManager());
        var thing = Place(new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = Palette.Red });
        var frost = effects.GetEffect(Resources.Load<SceneObject>("Effects/Freeze")!.Find<AddMaterialOnHitEffect>())!;
        frost.Activate(thing.Transform.Position, thing.Object);
        frost.UpdateMaterial(thing.Transform);
        Run(3);
        // Three seconds on, the frost is still there: it stays until it is told to be invisible
        // and then needs about a second to go.
        Assert.Equal(2, thing.materials.Length);

        frost.EffectSettings!.IsVisible = false;
        Run(1.1f);
        Assert.Single(thing.materials);
    }

    [Fact]
    public void A_mark_that_stood_on_a_leaning_vehicle_is_upright_the_next_time()
    {
        var (effects, template) = (Place(new EffectsManager()), Splash);
        var vehicle = World.Place(new SceneObject("Vehicle"));
        var mark = effects.GetEffect(template)!;
        // The mark hangs on the vehicle, so it leans along when the vehicle is turned by 40
        // degrees afterwards.
        mark.Activate(Vector3.Zero, vehicle);
        vehicle.Transform.Rotation = Maths.Euler(0, 0, 40);
        mark.Deactivate();

        effects.GetEffect(template)!.Activate(Vector3.Zero);
        // Compares the first mark, not the result of the second request, so it also relies on the
        // same one being handed out again.
        Assert.Equal(0, Maths.Angle(template.Transform.Rotation, mark.Transform.Rotation), 0.1f);
    }

    [Fact]
    public void An_effect_that_was_shown_on_the_driver_of_a_mech_can_be_seen_the_next_time()
    {
        var (effects, template) = (Place(new EffectsManager()), Splash);
        // A driver of size zero can't be seen, and whatever hangs on him shrinks to nothing with
        // him.
        var driver = World.Place(new SceneObject("Driver") { Transform = { LocalScale = Vector3.Zero } });
        var effect = effects.GetEffect(template)!;
        effect.Activate(Vector3.Zero, driver);
        effect.Deactivate();

        effects.GetEffect(template)!.Activate(Vector3.Zero);
        // The world scale includes that of a parent, so it would reveal an effect that still hangs
        // on the driver or has kept his size.
        Assert.Equal(template.Transform.LocalScale.X, effect.Transform.WorldScale.X, 1e-3f);
    }
}
