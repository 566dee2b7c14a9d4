/*
 * Puts single show components into the world, steps time and compares angles, positions, particle
 * counts or light with worked-out values. Frame advances the loop by exactly one physics step,
 * which lets a test predict what a component does in one update, while Run is used where only the
 * outcome after a while matters. Fingers and keys come from Hands, and the sun is led by calling
 * its method directly.
 */
using App.Showpieces;

namespace Game.Tests.Showpieces;

/// <summary>Small parts of which shows are made, each on an object of its own.</summary>
public sealed class ShowpieceTests : GameTest
{
    [Fact]
    public void An_antenna_shows_its_angle_and_then_turns_on()
    {
        var antenna = Place(new TowerRadar()).Transform;
        Frame();
        Assert.Equal(0, antenna.LocalEulerAngles.Y);
        Frame();
        // The first frame leaves the angle at zero. The second adds one step at 93 degrees a
        // second, which is 1.86 degrees for a step of 0.02 s.
        Assert.Equal(93 * Time.PhysicsStep, antenna.LocalEulerAngles.Y, tolerance: 0.01f);
        // Four more seconds make 372 degrees, more than a full turn, so the angle has to wrap to
        // stay in the range.
        Run(4);
        Assert.InRange(antenna.LocalEulerAngles.Y, 0, 360);
    }

    /// <summary>All fingers close by 40 pixels at once.</summary>
    [Theory]
    [InlineData(1, 0, 0, 0)]
    [InlineData(2, 4, 0, 0)]
    [InlineData(3, 0, 4, 4)]
    [InlineData(4, 0, 0, 0)]
    public void Each_gesture_has_its_number_of_fingers(int fingers, float byTwo, float byThree, float lifted)
    {
        // A sensitivity of 0.1 turns 40 pixels into 4 units. Each component must answer to its own
        // number of fingers and stay still for the others.
        var (two, three, lift) = (Place(new PinchMove2 { sensitivityX = 0.1f }), Place(new PinchMove3 { sensitivityX = 0.1f }),
            Place(new PinchVerticalTranslation { sensitivity = 0.1f }));
        for (var finger = 0; finger < fingers; finger++)
            Hands.Touch(finger + 1, new(finger * 100, 50));
        Frame();
        // Taken after the fingers are down, so that only the lift of the next frame is measured
        // and not what the first contact may have added.
        var before = lift.Transform.Position.Y;
        // The last one moves towards the first.
        Hands.Touch(fingers, new((fingers - 1) * 100 - 40, 50));
        Frame();
        Assert.Equal((byTwo, byThree), (two.Transform.LocalPosition.X, three.Transform.LocalPosition.X));
        Assert.Equal(lifted, lift.Transform.Position.Y - before, tolerance: 0.001f);
    }

    [Fact]
    public void Three_fingers_lift_by_a_least_amount_whatever_they_do()
    {
        var lift = Place(new PinchVerticalTranslation());
        for (var finger = 1; finger <= 3; finger++)
            Hands.Touch(finger, new(finger * 100, 50));
        Frame();
        // The fingers rest through both frames, yet the object must have risen by 2.4 at the end.
        Frame();
        Assert.Equal(2.4f, lift.Transform.Position.Y, tolerance: 0.001f);
    }

    [Fact]
    public void An_effect_plays_at_its_key_and_again_when_it_is_over()
    {
        // With a rate of zero and one burst of five, a count of exactly 5 means that the effect
        // was started once.
        var system = new ParticleSystem { loop = false, duration = 0.1f, rate = 0, bursts = [new(5)], startLife = 0.5f };
        World.Place(new SceneObject("Effect") { Components = { system, new magicEffectButton { button = Key.B } } });
        Run(0.1f);
        Assert.Equal(0, system.Count);
        for (var show = 0; show < 2; show++)
        {
            Hands.Tap(Key.B);
            Run(0.1f);
            Assert.Equal(5, system.Count);
            // One second outlasts the 0.1 s of play and the 0.5 s of particle life, so the next
            // round starts from a finished system.
            Run(1);
            Assert.False(system.IsAlive());
        }
    }

    [Fact]
    public void Particles_that_hit_the_target_are_counted()
    {
        var (drops, label) = (new ParticleSystem
        {
            loop = false, duration = 0.1f, rate = 0, bursts = [new(7)], startSpeed = 5, shape = new Engine.Particles.Emitters.ConeShape(),
            collides = true,
        }, new Label());
        // The box is one unit deep and centred at Z 2, so its near face is 1.5 away. At speed 5 a
        // particle flying straight needs about 0.3 s, well within the run of 0.9 s, and the width
        // of 9 leaves room for the spread of the cone.
        var target = World.Place(new SceneObject("Target")
        {
            Transform = { LocalPosition = new(0, 0, 2) }, Components = { new BoxCollider { size = new(9, 9, 1) } },
        });
        World.Place(new SceneObject("Screen")
        {
            Components = { new Canvas() }, Children = { new SceneObject("Hits") { Components = { new UiRect(), label } } },
        });
        World.Place(new SceneObject("Drops")
        {
            Components = { drops, new particleCollisionCount { ps = drops, target = target, display = label } },
        });
        Run(0.9f);
        Assert.Equal("7 HITS!", label.text);
    }

    /// <summary>
    /// The expected height is the slider value times 360, less 90: 0.25 gives 0, 0.5 gives 90, and
    /// both ends of the slider give 270, the same midnight.
    /// </summary>
    [Theory]
    [InlineData(0, 0.001f, 270)]
    [InlineData(0.25f, 0.5f, 0)]
    [InlineData(0.5f, 1, 90)]
    [InlineData(1, 0.001f, 270)]
    public void A_slider_leads_the_sun_over_the_day(float value, float brightness, float height)
    {
        var (slider, light) = (new Slider { value = value }, new Light());
        var sun = new sunSlider { mainSlider = slider };
        World.Place(new SceneObject("Sun") { Components = { light, sun } });
        World.Place(new SceneObject("Slider") { Components = { new UiRect(), slider } });
        sun.sun();
        Assert.Equal(brightness, light.intensity, tolerance: 0.001f);
        // Comparing the sine avoids trouble with angles that can be written in several ways. At 90
        // the light points straight down, with a forward Y of -1, and at 270 straight up.
        var down = MathF.Sin(height * Maths.DegreesToRadians);
        Assert.Equal(-down, sun.Transform.Forward.Y, tolerance: 0.001f);
    }

    static void Frame() => Loop.Frame(Time.PhysicsStep);
}
