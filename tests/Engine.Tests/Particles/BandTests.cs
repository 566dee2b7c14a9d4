/*
 * Checks lines, trails, decals and particles by the corners and batches that they put into a
 * DrawList, without drawing a picture. PlaceAt puts a component into the world on an object of its
 * own, time passes where the effect needs it, and Draw collects the corners. Its batches stay in
 * list until the next Draw, so tests can look at them afterwards. QualitySettings.Level is shared
 * by everything, so tests that lower it set it back to High before they compare.
 */
namespace Engine.Tests.Particles;

/// <summary>Lines, trails and marks, looked at through what they give a camera to draw.</summary>
public sealed class BandTests : IDisposable
{
    readonly TestWorld world = new();
    /// <summary>
    /// Fields are set in the order in which they are written, so the world is there before the
    /// camera is placed in it.
    /// </summary>
    readonly Camera camera = PlaceAt(new(0, 0, -10), new Camera());
    readonly DrawList list = new();

    [Fact]
    public void A_line_is_as_broad_as_told_and_has_no_gaps_at_its_bends()
    {
        var line = PlaceAt(default, new LineRenderer
        {
            points = [Vector3.Zero, new(4, 0, 0), new(4, 4, 0)], startWidth = 1, endWidth = 1,
        });

        var corners = Draw(line);

        // Two pieces with four corners each. The end of the first must be exactly the start of the
        // second, with its two sides in the opposite order, or a gap would show at the bend.
        Assert.Equal(8, corners.Length);
        Assert.Equal(1, Vector3.Distance(corners[0], corners[1]), 0.01f);
        Assert.Equal((corners[2], corners[3]), (corners[5], corners[4]));
    }

    [Fact]
    public void A_trail_stays_where_it_was_left_fades_and_starts_anew_on_reuse()
    {
        var trail = PlaceAt(default, new TrailRenderer { life = 1, step = 0.5f });
        var wheel = World.Place(new SceneObject("Wheel"));
        trail.Object.SetParent(wheel);
        // The wheel moves before each frame, so the trail begins at x = 1 and ends at x = 10: 9 m
        // long.
        for (var i = 0; i < 10; i++)
        {
            wheel.Transform.Position += Vector3.UnitX;
            world.Frames();
        }

        // Let go before the wheel jumps away. What was drawn has to stay where it is, neither
        // following the wheel nor stretching to it.
        trail.Object.SetParent(null);
        wheel.Transform.Position = new(0, 100, 0);
        Assert.Equal(9, trail.Bounds.Size.X, 0.5f);
        Assert.Equal(10, trail.Bounds.Max.X, 0.5f);

        // As when an object is used again elsewhere. If the old points were kept, the trail would
        // reach from x = 10 to 50.
        trail.Object.Active = false;
        trail.Transform.Position = new(50, 0, 0);
        trail.Object.Active = true;
        world.Frames();
        Assert.True(trail.Bounds.Size.X < 1);

        trail.emits = false;
        // Just longer than the life of 1 s, so the last points have run out as well.
        world.Seconds(1.1f);
        Assert.Empty(Draw(trail));
    }

    [Fact]
    public void A_mark_lies_on_the_ground_below_it_and_fades()
    {
        PlaceAt(new(0, -0.5f, 0), new BoxCollider { size = new(10, 1, 10) });
        var mark = PlaceAt(new(4.5f, 0.2f, 0), new Decal { size = new(2, 2), depth = 1, life = 1, fade = 1 });
        // Turned to look straight down. This has to come before Project, which lays the mark on
        // what lies in that direction.
        mark.Transform.EulerAngles = new(90, 0, 0);
        mark.Project();

        // The mark reaches from x = 3.5 to 5.5 and the ground ends at 5. Of 4 * 4 squares one row
        // of four falls away, which leaves 12 with four corners each.
        var corners = Draw(mark);

        // A quarter of it would hang over the edge.
        Assert.Equal(3 * 4 * 4, corners.Length);
        // A little above the ground, so that the two surfaces don't fight for the same depth.
        Assert.All(corners, corner => Assert.InRange(corner.Y, 0.001f, 0.02f));
        Assert.Equal(5, corners.Max(corner => corner.X), 0.01f);
        // 1 s of life and 1 s of fading have passed by then.
        world.Seconds(2.1f);
        Assert.Empty(Draw(mark));
    }

    [Fact]
    public void A_particle_that_hits_something_tells_both_sides_where()
    {
        var wall = PlaceAt(new(0, 0, 3), new BoxCollider { size = new(9, 9, 1) });
        // No size and no rate: three particles start together from one point. At speed 10 they
        // reach the wall's face at z = 2.5 after 0.25 s, well within the 0.5 s below.
        var system = PlaceAt(default, new ParticleSystem
        {
            shape = new Engine.Particles.Emitters.BoxShape { size = Vector3.Zero },
            startSpeed = 10, startLife = 5, rate = 0, bursts = [new(3)], collides = true,
        });
        HitCounter[] told = [wall.Object.Add<HitCounter>(), system.Object.Add<HitCounter>()];

        world.Seconds(0.5f);

        foreach (var hits in told.Select(side => side.Hits))
        {
            Assert.Equal(3, hits.Count);
            // The normal points back at where the particles came from, against their flight along
            // z.
            Assert.Equal((2.5f, -1, system), (MathF.Round(hits[0].Point.Z, 2), MathF.Round(hits[0].Normal.Z), hits[0].System));
        }
        // They are gone because they hit something, as they would have lived for 5 s.
        Assert.Equal(0, system.Count);
    }

    [Theory]
    [InlineData(QualityLevel.Medium, 2, true)]
    [InlineData(QualityLevel.Medium, 0.1f, false)]
    [InlineData(QualityLevel.Low, 2, false)]
    public void Large_puffs_fade_at_the_ground_where_there_is_time_for_it_and_none_mirrors_the_sky(
        QualityLevel quality, float size, bool fades)
    {
        var smoke = PlaceAt(default, new ParticleSystem { rate = 0, bursts = [new(1)], startSize = size });
        world.Frames();
        QualitySettings.Level = quality;

        Draw(smoke);

        // Set back before the checks, so that a failing one doesn't leave the lower level to other
        // tests.
        QualitySettings.Level = QualityLevel.High;
        var batch = Assert.Single(list.Batches);
        // Whoever doesn't fade would shine by what these corners carry.
        Assert.Equal((fades, fades), (batch.IsSoft, batch.Vertices[0].NormalAndSheen >> 24 != 0));
    }

    [Fact]
    public void Where_that_takes_too_long_puffs_fade_by_their_height_above_the_ground_they_burst_out_from()
    {
        var ground = PlaceAt(new(0, -0.5f, 0), new BoxCollider { size = new(10, 1, 10) });
        ground.Object.Layer = Layers.Ground;
        // Both are 2 m across. The low one would reach from -0.8 to 1.2 and so into the ground,
        // the high one from 4 to 6.
        var (low, high) = (Puff(0.2f), Puff(5));
        world.Frames();
        QualitySettings.Level = QualityLevel.Low;

        Draw(low);
        // Copied before the next Draw, which begins the same list anew.
        var corners = Assert.Single(list.Batches).Vertices.ToArray();
        var whole = Draw(high);

        QualitySettings.Level = QualityLevel.High;
        Assert.Equal(0, corners.Min(corner => corner.Position.Y), 0.001f);
        Assert.Equal(1.2f, corners.Max(corner => corner.Position.Y), 0.001f);
        Assert.All(corners, corner =>
        {
            // Opacity grows from nothing at the ground to full at 0.6 m: at a height of 0.3 m it
            // is a half.
            Assert.Equal(Math.Min(corner.Position.Y / 0.6f, 1), (corner.Color >> 24) / 255f, 0.01f);
            // The picture is cut off at the ground and not squeezed: there the coordinate is 1.2 /
            // 2 = 0.6 instead of 1.
            Assert.Equal((1.2f - corner.Position.Y) / 2, corner.Uv.Y, 0.001f);
        });
        // Far above the ground nothing has to fade, so a plain square with four corners is enough.
        Assert.Equal(4, whole.Length);

        static ParticleSystem Puff(float height) => PlaceAt(new(0, height, 0), new ParticleSystem
        {
            rate = 0, bursts = [new(1)], startSize = 2, startSpeed = 0,
        });
    }

    public void Dispose() => world.Dispose();

    static T PlaceAt<T>(Vector3 position, T component) where T : Component
    {
        World.Place(new SceneObject(typeof(T).Name) { Transform = { LocalPosition = position }, Components = { component } });
        return component;
    }

    /// <summary>
    /// Begins the list anew for the camera and joins the corners of its batches in the order in
    /// which they were added, which tests with fixed indices rely on.
    /// </summary>
    Vector3[] Draw(IDynamicDrawable drawable)
    {
        list.Begin(camera);
        drawable.Draw(list, camera);
        return [.. list.Batches.SelectMany(batch => batch.Vertices.ToArray()).Select(vertex => vertex.Position)];
    }

    /// <summary>
    /// Keeps what its object is told about collisions, so one can sit on the wall and one on the
    /// particle system.
    /// </summary>
    sealed class HitCounter : Component
    {
        public readonly List<ParticleCollision> Hits = [];

        protected override void OnParticleCollision(ParticleCollision collision) => Hits.Add(collision);
    }
}
