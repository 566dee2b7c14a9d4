/*
 * Puts the hero at tight spots of the loaded city and checks, picture by picture, that the camera
 * still shows him. The first test turns the view full circle and then walks. Each of its frames
 * goes through Look, which advances the game, measures, and asks Cover what stands before his
 * body. Findings gather in one list that is asserted at the end, so a single run reports them for
 * all places. The second test rides a motorbike out of a lane and asserts directly.
 */
using Engine.Rendering;

namespace Game.Tests.Player.Cameras;

/// <summary>The hero in the real city, where a wall leaves no room behind him.</summary>
public sealed class TightPlacesTests : GameTest
{
    /// <summary>Degrees that the player turns the view in a frame.</summary>
    const float Turn = 4;

    /// <summary>Frames for which the edge of something may come between.</summary>
    const int Passing = 5;

    /// <summary>
    /// The head must stay first, because Look takes just the first entry for a swimmer.
    /// </summary>
    static readonly HumanBone[] parts = [HumanBone.Head, HumanBone.Chest, HumanBone.Hips, HumanBone.LeftUpperLeg];

    readonly JumpWatch steps = new();
    readonly List<string> complaints = [];
    readonly RayHit[] hits = new RayHit[8];
    /// <summary>
    /// Both count frames in a row and fall back to 0 with the first good one. With Passing at 5,
    /// the sixth bad frame in a row is the first to be reported.
    /// </summary>
    int hiddenFor, aimsBackFor;

    /// <summary>Places and the way out of them.</summary>
    static readonly (string Name, Vector3 At, float Yaw)[] places =
    [
        ("before a shop", new(669.65f, 0.3f, 640), -90), ("before a house", new(268.4f, 0.3f, 319.4f), -90),
        ("among containers", new(962, 0.3f, 242.1f), 180), ("in a corner", new(685.4f, 0.3f, 809.4f), 45),
        ("in a lane", new(367.1f, 0.3f, 511), 0), ("in a niche", new(871.5f, 0.3f, 314.4f), 180),
        ("in the water before a quay", new(930, -2.5f, 203.3f), 180),
    ];

    [Fact]
    public void With_a_wall_at_his_back_he_is_seen_as_anywhere_else()
    {
        LoadQuietCity();
        HeroTest.UseKeys();
        var (hero, rig) = (World.FindByTag(Tags.Player)!, World.Find<CameraRigController>()!);
        foreach (var (name, at, yaw) in places)
        {
            hero.Transform.SetPose(at, Maths.Euler(0, yaw));
            rig.LookAhead(hero.Transform);
            Run(1);
            // Look runs before the yaw is raised, so the 90 frames show him turned by 0, 4 and so
            // on up to 356 degrees.
            for (var turned = 0f; turned < 360; turned += Turn, rig.Yaw += Turn)
                Look($"{name}, turned by {turned}", hero, rig);
            foreach (var key in (Key[])[Key.A, Key.D, Key.W])
            {
                Hands.Hold(key);
                for (var frame = 0; frame < 25; frame++)
                    Look($"{name}, {key} for {frame} frames", hero, rig);
                Hands.Release(key);
            }
        }
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));
    }

    /// <summary>His handlebar was in its wall, and at its end the picture stood in his neck.</summary>
    [Fact]
    public void Whoever_rides_out_of_a_lane_between_houses_keeps_off_its_wall_and_is_seen_from_behind()
    {
        const float wall = 907.95f;
        LoadQuietCity();
        var bike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new(628.5f, 0.4f, 907.7f), Maths.Euler(0, 84)).Transform;
        World.FindByTag(Tags.Player)!.Find<BikeDriver>()!.RunDirectlySitting(bike.Find<VehicleComponents>()!);
        Run(1);
        Hands.Hold(Key.W);
        while (bike.Position.X < 646)
        {
            Run(Picture);
            Assert.InRange(Vector3.Distance(Camera.Main!.Transform.Position, bike.Position), 3.5f, 7);
        }
        // The bike starts 0.25 from the wall line (907.95 - 907.7), and its heading of 84 degrees
        // leans towards it. Passing therefore needs steering away, to a Z between 905.95 and
        // 907.45.
        Assert.InRange(wall - bike.Position.Z, 0.5f, 2);
    }

    void Look(string when, SceneObject hero, CameraRigController rig)
    {
        // The watch has to begin before the picture is run, so that Find can compare the two sides
        // of that one step.
        steps.Begin();
        Run(Picture);
        var (camera, animator) = (Camera.Main!, hero.Find<Animator>()!);
        if (steps.Find() is { } jump)
            complaints.Add($"{when}: {jump}");
        if (Maths.Angle(camera.Transform.Rotation, Maths.Euler(rig.Pitch, rig.Yaw)) > 1)
            complaints.Add($"{when}: it does not look where the player does.");
        // His chest has to lie in the middle half of the picture's width, from a quarter to three
        // quarters.
        var middle = camera.WorldToScreen(animator.GetBone(HumanBone.Chest)!.Position);
        if (middle.Z < 1 || middle.X < Screen.Width * 0.25f || middle.X > Screen.Width * 0.75f)
            complaints.Add($"{when}: he is at {middle}.");
        // Of a swimmer only the head is above the water.
        var seen = parts.Take(WaterManager.IsInsideWater(animator.GetBone(HumanBone.Hips)!.Position) ? 1 : parts.Length);
        var cover = seen.Select(part => Cover(camera, animator.GetBone(part)!.Position)).FirstOrDefault(static cover => cover is not null);
        hiddenFor = cover is null ? 0 : hiddenFor + 1;
        if (hiddenFor > Passing)
            complaints.Add($"{when}: he is hidden by {cover}.");
        var aim = World.Find<VirtualTarget>()!.Transform.Position - hero.Transform.Position;
        aimsBackFor = Vector3.Dot(aim, camera.Transform.Forward) > -0.5f ? 0 : aimsBackFor + 1;
        if (aimsBackFor > Passing)
            complaints.Add($"{when}: he aims behind himself, at {aim}.");
    }

    string? Cover(Camera camera, Vector3 point)
    {
        var pixel = camera.WorldToScreen(point);
        // A point above or below the picture counts as covered, before any ray is cast.
        if (pixel.Y < 0 || pixel.Y > Screen.Height)
            return "the edge of the picture";
        var sight = camera.SightRay(new(pixel.X, pixel.Y));
        var count = PhysicsQuery.RayAll(
            sight.Origin, sight.Direction, hits, Vector3.Distance(sight.Origin, point), CameraObstacles.Walls, Triggers.Ignore);
        // The ray ends at the body part, so walls behind him do not count, and posts are passed
        // over. With nothing left, the default hit has no collider and the result is null, which
        // means he is in sight.
        return hits.Take(count).FirstOrDefault(static hit => !CameraObstacles.IsPost(hit.Collider)).Collider.OrNull()?.Object.Name;
    }
}
