/*
 * Measures what animating one person costs in one frame. Measured times the loop as the scene
 * stands, adds a crowd that shares one controller, times it again and divides the difference. Near
 * runs it without a camera and Far places a distant one first, so that the camera is part of both
 * timings and its cost cancels out.
 */
namespace Benchmarks;

/// <summary>A hundred people who walk, run, stand and fade between states, each on its own, with three layers.</summary>
static class PoseMicroseconds
{
    const int People = 100;
    const int Frames = 200;

    static readonly Pose step = new() { Torso = new(5, 8), LeftLeg = new(25, 2, 5, 15), RightLeg = new(-20, 2, 12, -25),
        Arms = new(10, 8, 20) };

    /// <summary>
    /// All clips hold the same single key pose and differ in name, length and velocity, so the work
    /// doesn't depend on what a clip shows.
    /// </summary>
    static AnimationClip Clip(string name, float length, float speed) => new PoseClip(name, length)
    {
        loop = true, mirrored = true, velocity = new(0, 0, speed), Keys = { { 0, step } },
        Steps = { { HumanBone.LeftFoot, 0, 0.5f } },
    };

    /// <summary>
    /// Must stay below the field step: static initialisers run in the order of the text, and Clip
    /// reads that pose while this one runs.
    /// </summary>
    static readonly AnimatorController controller = new("Crowd")
    {
        floats = ["Speed"],
        bools = ["Fly", "Climb", "Swim", "UseCar", "UseBike", "Glide"],
        Layers =
        {
            new("Base")
            {
                States =
                {
                    new("Move", new Blend("Speed") { { 0, Clip("Idle", 2, 0) }, { 1, Clip("Walk", 1, 1.5f) },
                        { 2, Clip("Run", 0.7f, 4) } }),
                    new("Look", Clip("Look", 1.3f, 0)),
                    new("Fly"), new("Climb"), new("Swim"), new("Car"), new("Bike"), new("Glide"),
                },
                Transitions =
                {
                    new("*", "Fly", "Fly"), new("*", "Climb", "Climb"), new("*", "Swim", "Swim"),
                    new("*", "Car", "UseCar"), new("*", "Bike", "UseBike"), new("*", "Glide", "Glide"),
                    new("Move", "Look", Over: 0.4f), new("Look", "Move", Over: 0.4f),
                },
            },
            new("Torso") { mask = BodyMask.UpperBody, weight = 0.5f, States = { new("Aim", Clip("Aim", 1, 0)) } },
            new("Breath") { additive = true, States = { new("Breathe", Clip("Breathe", 3, 0)) } },
        },
    };

    [Benchmark("pose_microseconds")]
    static double Near() => Measured();

    [Benchmark("far_pose_microseconds")]
    static double Far()
    {
        World.Place(new SceneObject("Eye") { Transform = { LocalPosition = new(0, 0, -100), LocalRotation = Maths.Euler(0, 180) },
            Components = { new Camera() } });
        RenderWorld.Update();
        return Measured();
    }

    /// <summary>A person and frame, the rest of the loop taken off.</summary>
    static double Measured()
    {
        var empty = Measure.BestMilliseconds(10, Run);
        for (var i = 0; i < People; i++)
        {
            var animator = new Animator { controller = controller };
            // A grid of ten by ten, by remainder and whole division: person 37 stands at x 7, z 3.
            World.Place(new SceneObject("Person")
            {
                Transform = { LocalPosition = new(i % 10, 0, i / 10) }, Components = { animator },
                Children = { RagdollParts.AddTo(HumanSkeleton.Build()) },
            });
            // Speeds go from 0 to 1.9 in tenths, five people to each. Person 15 gets 1.5, between
            // the keys of Walk and Run.
            animator.SetFloat("Speed", i % 20 / 10f);
        }
        // One untimed run, so that what happens just once for new people stays out of the result.
        Run();
        // Milliseconds become microseconds, shared among 100 × 200 = 20,000 poses: a difference of
        // 40 ms gives 2.
        return (Measure.BestMilliseconds(10, Run) - empty) * 1000 / (People * Frames);
    }

    static void Run()
    {
        for (var i = 0; i < Frames; i++)
            Loop.Frame(0.016f);
    }
}
