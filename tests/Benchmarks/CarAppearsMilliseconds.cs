/*
 * Times how long it takes to instantiate a vehicle template, destroy the copy and run one frame,
 * and answers the figure of the slowest kind. Value first places the ground, camera and services,
 * then Appear measures each kind in turn.
 */
using App.Core;
using App.Util;

namespace Benchmarks;

/// <summary>The frame in which a car appears, for the kind that takes longest.</summary>
static class CarAppearsMilliseconds
{
    static readonly string[] kinds = ["saloon", "hatchback", "taxi", "sportsCar", "van", "policeCar", "fireTruck", "pickup"];

    [Benchmark("car_appears_milliseconds")]
    static double Value()
    {
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -1, 0), size = new(900, 2, 900) } } });
        World.Place(new SceneObject("Eye") { Tag = App.Tags.MainCamera, Components = { new Camera() } });
        World.Place(new SceneObject("Services") { Components = { new FragmentableObjectCache(), new SmartPooler() } });
        return kinds.Select((kind, index) => Appear(Resources.Load<SceneObject>($"Vehicles/{kind}")!, index * 15)).Max();
    }

    /// <summary>
    /// The template is loaded before the timing starts, so loading is not counted. Each run
    /// destroys its own copy, so cars don't pile up at the same x.
    /// </summary>
    static double Appear(SceneObject template, float x) => Measure.BestMilliseconds(8, () =>
    {
        template.Instantiate(new(x, 0.05f, 0), Quaternion.Identity).Destroy();
        Loop.Frame(Time.PhysicsStep);
    });
}
