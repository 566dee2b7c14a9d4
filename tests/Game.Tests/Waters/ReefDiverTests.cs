/*
 * Puts a swimming hero among the corals and rocks of the sea and checks what he meets there. Each
 * test builds the sea first, then places him and waits until the swim controller runs, so that the
 * time measured afterwards is spent swimming. The shark test adds the shark waters, the other two
 * the seabed with its rocks.
 */
using App.Spawn;
using Content.City.Ground;
using Content.Sharks;
using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class ReefDiverTests : HeroTest
{
    /// <summary>
    /// At x 668 the peace ends somewhere between z 100, where none comes, and z 75, where one does.
    /// </summary>
    [Theory]
    [InlineData(668, 100, false)]
    [InlineData(970, 125, false)]
    [InlineData(668, 75, true)]
    public void Whoever_dives_among_the_corals_is_left_in_peace_and_only_farther_out_a_shark_comes(float x, float z, bool comes)
    {
        World.Place(Sea.Build());
        var hero = Meet(new(x, -4, z));
        World.Place(SharkWaters.Build());
        RunUntil(Of<SwimController>(hero).Running);
        var hasCome = false;
        for (var second = 0; second < 14; second++)
        {
            Run(1);
            // Remembers a shark seen at the end of any second, even if it is gone when the 14 are
            // over.
            hasCome |= World.Find<QvSharkController>().Exists();
        }
        Assert.Equal(comes, hasCome);
    }

    /// <summary>He doesn't see them from above.</summary>
    [Fact]
    public void Whoever_swims_at_the_surface_meets_no_rock()
    {
        World.Place(Sea.Build());
        World.Place(Seabed.Build());
        var rocks = World.FindAll<MeshCollider>().Where(static found => found.Object.Name == "Rock");
        var hero = Meet(new(668, -2, 180));
        RunUntil(Of<SwimController>(hero).Running);
        Run(2);
        // Max throws on an empty sequence of numbers, so a seabed without rocks fails too.
        Assert.True(rocks.Max(static rock => rock.Bounds.Max.Y) < hero.Transform.Position.Y);
    }

    [Fact]
    public void Nobody_swims_through_the_rocks()
    {
        World.Place(Sea.Build());
        World.Place(Seabed.Build());
        var rock = World.FindAll<MeshCollider>().Where(static found => found.Object.Name == "Rock")
            .MaxBy(static found => found.Bounds.Size.Y)!;
        // He starts at the height of the rock's middle, 3 before its southern face, and W takes
        // him towards it.
        var hero = Meet(rock.Bounds.Center - Vector3.UnitZ * (rock.Bounds.Extents.Z + 3));
        RunUntil(Of<SwimController>(hero).Running);
        Hands.Hold(Key.W);
        var touched = new Collider[8];
        for (var second = 0f; second < 5; second += 0.1f)
        {
            Run(0.1f);
            var chest = hero.Transform.Position + Vector3.UnitY;
            var count = PhysicsQuery.OverlapSphere(chest, 0.05f, touched, 1 << Layers.Water, Triggers.Ignore);
            // The array is used again in every round, so only the first count entries belong to
            // this query. The rest may be old.
            Assert.DoesNotContain(rock, touched.Take(count));
        }
    }
}
