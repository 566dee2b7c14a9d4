/*
 * Measures the mean time of a frame with a grid of moving cars, some of them deformed in each
 * frame. Value builds the ground, camera and services, then the cars, and lets PlayFrames run once
 * untimed before the timed rounds.
 */
using App.Core;
using App.Util;
using App.Vehicles;

namespace Benchmarks;

/// <summary>A frame with 25 cars that drive in circles, five of which get a new dent in every frame.</summary>
static class CarsMilliseconds
{
    const int Cars = 25, Dented = 5, Frames = 50;

    static readonly string[] kinds = ["saloon", "hatchback", "taxi", "sportsCar", "van"];

    [Benchmark("cars_milliseconds")]
    static double Value()
    {
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -1, 0), size = new(900, 2, 900) } } });
        World.Place(new SceneObject("Eye") { Tag = App.Tags.MainCamera, Components = { new Camera() } });
        World.Place(new SceneObject("Services") { Components = { new FragmentableObjectCache(), new SmartPooler() } });
        var cars = Enumerable.Range(0, Cars).Select(Car).ToArray();
        PlayFrames(cars, 200);
        // A round plays 50 frames, so the division gives the time of one.
        return Measure.BestMilliseconds(12, () => PlayFrames(cars, Frames)) / Frames;
    }

    static CarController Car(int index)
    {
        // Five to a row, 45 apart, centred on the origin: index 7 stands at x = 2 * 45 - 90 = 0, z
        // = 1 * 45 - 90 = -45.
        var place = new Vector3(index % 5 * 45 - 90, 0.05f, index / 5 * 45 - 90);
        var car = Resources.Load<SceneObject>($"Vehicles/{kinds[index % kinds.Length]}")!.Instantiate(place, Quaternion.Identity);
        car.Find<CarStopper>()!.Enabled = false;
        return car.Find<CarController>()!;
    }

    static void PlayFrames(CarController[] cars, int frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            foreach (var car in cars)
                car.Move(0.5f, 0.25f, 0, 0);
            // The first five cars are one of each kind. The dent wanders along z from -2 to 1.8 in
            // steps of 0.2 and starts over after 20 frames.
            for (var i = 0; i < Dented; i++)
                cars[i].Find<ImpactDeformable>()!.Deform(cars[i].Transform.TransformPoint(new(0.8f, 0.7f, frame % 20 * 0.2f - 2)),
                    new(-0.2f, 0, 0));
            Loop.Frame(Time.PhysicsStep);
        }
    }
}
