/*
 * Opens worm holes in front of the hero and checks whom and what they swallow, what they spare and
 * what is left afterwards. The tests place a person or thing, open the hole through the ability
 * itself, let simulated time pass and compare the world with what was noted before. Open aims the
 * eye and hands back the hole, so that a test can follow its position and size. Tests that break
 * props call KeepPieces first.
 */
using App.Powers;
using App.Vehicles;
using Content.Clips.Streets;
using Content.Quests;
using Content.Shops;

namespace Game.Tests.Powers;

/// <summary>Who and what goes down a worm hole, and how.</summary>
public sealed class WormHoleTests : TrialTest
{
    static readonly Vector3 street = new(0, 0, 14);

    [Fact]
    public void Whoever_is_drawn_into_a_worm_hole_keeps_his_limbs()
    {
        var person = World.Place(Givers.Friends(Leisure.Applaud)[0]);
        person.Transform.Position = new(2.2f, 0, 14);
        Learn("wormHole");
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        // The bodies are counted before the power is used, because Limbs counts afresh at each
        // call. Inactive ones are included, so a limb merely switched off still counts as kept.
        var limbs = Limbs();

        Press(Key.Digit1);
        Assert.True(Powers.Primary!.IsRunning);
        Run(12);

        Assert.Equal(limbs, Limbs());

        int Limbs() => person.FindAllBelow<Body>(includeInactive: true).Count;
    }

    /// <summary>His senses stay behind, once on the hole's way and once under it.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(14)]
    public void A_worm_hole_comes_to_whoever_was_thrown_away_and_does_not_drag_him_across_the_street(float opensAt)
    {
        // The victim is kept from standing up and thrown sideways at 12 and upwards at 6. He
        // therefore comes to rest away from the street point, and the hole has to find him there.
        var victim = Opponent(street, health: 300);
        Run(0.3f);
        Of<RagdollInteractor>(victim).standUpBlocked = true;
        Of<RagdollHelper>(victim).Ragdolled = true;
        Of<RagdollHelper>(victim).SetRagdollVelocity(new(12, 6, 0));
        Run(2.5f);
        var lying = victim.Whereabouts;

        var hole = Open(new(0, 0, opensAt));
        RunUntil(() => HealthOf(victim) == 0, 8);

        // The hole's own final position is measured against where he lay before it opened. Had it
        // dragged him to its opening point instead, the flat distance would exceed 3.
        Assert.InRange(Maths.Flat(hole.Transform.Position - lying).Length(), 0, 3);
    }

    /// <summary>
    /// Door and boss both stand within about two metres of the hole, so it is not distance that
    /// spares them.
    /// </summary>
    [Fact]
    public void A_worm_hole_takes_neither_doors_nor_any_part_of_a_boss()
    {
        var door = World.Place(GarageRooms.Door(3, 3));
        door.Transform.Position = new(1, 0, 14);
        var boss = Resources.Load<SceneObject>("Bosses/Twinsting")!.Instantiate(new Vector3(0, 0, 16), Quaternion.Identity);
        Run(0.3f);
        var parts = Parts();

        Use("wormHole", street);
        Run(12);

        Assert.Equal((true, parts), (door.Exists(), Parts()));

        int Parts() => boss.FindAllBelow<Collider>(includeInactive: true).Count;
    }

    [Theory]
    [InlineData("City/Props/Lamp", 1.8f)]
    [InlineData("City/Props/Bin", 0.3f)]
    [InlineData("City/Props/Bench", 1.2f)]
    [InlineData("Plants/Linden", 1.8f)]
    public void A_worm_hole_swallows_what_stands_beside_it_and_grows_no_wider(string thing, float aside)
    {
        KeepPieces();
        var prop = Resources.Load<SceneObject>(thing)!.Instantiate(new Vector3(aside, 0, 14), Quaternion.Identity);
        var hole = Open(street);

        RunUntil(() => !prop.Exists(), 8);

        // The prop is gone by now, and the hole must still measure between 2 and 4 across.
        Assert.InRange(hole.Transform.LocalScale.X, 2, 4);
    }

    [Fact]
    public void A_bench_that_a_worm_hole_tore_apart_leaves_the_next_one_all_its_pieces()
    {
        KeepPieces();
        var first = Resources.Load<SceneObject>("City/Props/Bench")!.Instantiate(new Vector3(1.2f, 0, 14), Quaternion.Identity);
        Open(street);
        RunUntil(() => !first.Exists(), 4);
        var pieces = World.FindAll<FragmentableObject>().First(one => one.Object.Active).Object;
        var all = pieces.Children.Count;

        // A swallowed piece becomes inactive but has to remain a child, since the same set of
        // pieces serves the next bench. An unchanged child count shows that none was destroyed.
        RunUntil(() => pieces.Children.Any(piece => !piece.Active), 8);

        Assert.Equal(all, pieces.Children.Count);
    }

    [Fact]
    public void A_dumpster_that_a_worm_hole_has_swallowed_stands_there_again_when_the_hero_has_left()
    {
        var place = Resources.Load<SceneObject>("Things/Dumpster")!.Instantiate(street, Quaternion.Identity);
        var dumpster = place.Find<DumpsterController>()!.FreshDumpster;
        Run(0.3f);
        // As when a car has run into it.
        dumpster.Find<ContainerParameters>()!.ActivatePhysic();
        Run(2);
        // The hole opens where the dumpster is now, which after two seconds of physics need not be
        // where it was placed. The last check compares with the place, so it must return there.
        Open(dumpster.Transform.Position);
        RunUntil(() => !dumpster.Active, 8);

        Hero.Transform.Position = new(0, 0, -150);

        RunUntil(() => dumpster.Active, 2);
        Assert.Equal(place.Transform.Position, dumpster.Transform.Position);
    }

    static void KeepPieces() => World.Place(new SceneObject("Pieces") { Components = { new FragmentableObjectCache() } });

    SceneObject Open(Vector3 at)
    {
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.3f);
        // The ability holds its hole only once it has opened, hence the null-forgiving read after
        // Use.
        return Use("wormHole", at).Find<AbilityWormHole>()!.hole!;
    }
}
