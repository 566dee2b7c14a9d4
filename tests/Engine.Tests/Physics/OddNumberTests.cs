/*
 * Feeds a body one unusable number after another and checks that the harm stays with that body.
 * Each entry of mistakes is a named action, and Mistakes hands the names to the theory, which
 * looks the action up again. The test repeats the mistake over several frames, then looks at the
 * log, at the cart and at a ball nearby. At the end it gives the cart a sound velocity and expects
 * it to move again.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class OddNumberTests : IDisposable
{
    /// <summary>
    /// The length is zero, so each component is 0 / 0, which is NaN.
    /// </summary>
    static readonly Vector3 none = Vector3.Normalize(Vector3.Zero);

    /// <summary>
    /// Not all of these are NaN: there is an infinite speed, a force whose parts are finite but
    /// whose squared length overflows, and a quaternion of four zeros, which is no rotation.
    /// </summary>
    static readonly Dictionary<string, Action<Body>> mistakes = new()
    {
        ["speed"] = body => body.Velocity = none,
        ["endless speed"] = body => body.Velocity = new(0, float.PositiveInfinity, 0),
        ["angular speed"] = body => body.AngularVelocity = none,
        ["force"] = body => body.AddForce(none),
        ["force beside the centre"] = body => body.AddForceAt(Vector3.UnitX, none),
        ["largest force"] = body => body.AddForce(new(float.MaxValue, 0, float.MaxValue), ForceMode.Impulse),
        ["torque"] = body => body.AddTorque(none),
        ["position"] = body => body.Transform.Position += none,
        ["rotation"] = body => body.Transform.Rotation = Quaternion.Normalize(default),
        ["no rotation"] = body => body.Transform.LocalRotation = default,
        ["position of the parent"] = body => body.Transform.Parent!.Position = none,
        ["size"] = body => body.Find<BoxCollider>()!.size = none,
        ["mass"] = body => body.mass = float.NaN,
        ["centre of mass"] = body => body.centerOfMass = none,
        ["drag"] = body => body.drag = float.NaN,
        ["place in the simulation"] = body => body.Rigid!.Position = none,
        ["motor"] = body => body.FindBelow<Wheel>()!.motorTorque = float.NaN,
    };

    readonly TestWorld world = new();

    public static IEnumerable<object[]> Mistakes => mistakes.Keys.Select(name => new object[] { name });

    public void Dispose() => world.Dispose();

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void A_number_that_is_none_is_reported_and_stops_its_body_not_the_game(string mistake)
    {
        Floor();
        var group = Place("Group", default);
        var cart = Place("Cart", new(0, 0.8f, 0), new BoxCollider { size = new(1, 0.5f, 2) }, new Body { mass = 50 });
        cart.SetParent(group);
        cart.Children.Add(new SceneObject("Wheel") { Components = { new Wheel() } });
        var neighbour = Ball(new(0, 3, 0));
        world.Frames(5);
        var before = cart.Transform.Position;

        for (var i = 0; i < 20; i++)
        {
            mistakes[mistake](cart.Find<Body>()!);
            world.Frames();
        }

        // The mistake was made twenty times, but may be reported only once.
        Assert.Single(world.Log.Errors);
        Assert.Contains(mistake == "position of the parent" ? "'Group'" : "'Cart'", world.Log.Errors.Single());
        // NaN fails this range too, as it compares as less than 0.
        Assert.InRange(Vector3.Distance(before, cart.Transform.Position), 0, 1);
        Assert.InRange(neighbour.Transform.Position.Y, 0, 2.9f);

        // The motor keeps its torque until it is set again, so it is put right by hand; the
        // velocity is simply overwritten.
        cart.FindBelow<Wheel>()!.motorTorque = 0;
        cart.Find<Body>()!.Velocity = new(3, 0, 0);
        world.Frames(5);
        Assert.InRange(cart.Transform.Position.X - before.X, 0.1f, 1.3f);
    }
}
