/*
 * Checks which trace a bullet leaves on what it hits, and how long holes stay. The first test asks
 * ImpactTemplateHelper directly, with a made-up scheme. The second fires real pistol missiles at
 * known places in the loaded city and looks for pooled traces nearby. The third needs only a pool
 * and a mark that returns to it by itself after its lifetime.
 */
using App.Weapons;
using Game.Tests.City;

namespace Game.Tests.Combat;

public sealed class ImpactTests : GameTest
{
    /// <summary>
    /// Bare objects will do, since the test compares nothing but their names.
    /// </summary>
    static readonly ProjectileImpactScheme looks = new()
    {
        concreteImpactPrefab = new("Concrete"), metalImpactPrefab = new("Metal"), bloodImpactPrefab = new("Blood"),
        foliageImpactPrefab = new("Leaves"), waterImpactPrefab = new("Splash"), dirtImpactPrefab = new("Dirt"),
    };

    /// <summary>
    /// The definitions used for bullets, and two more so that those tags are resolved as well.
    /// </summary>
    static readonly WhoIsItemDefinition[] everything =
    [
        .. WhoIs.Masks.BulletImpactResolving, WhoIs.Entities.UnderwaterBlocker, WhoIs.Entities.Grass,
    ];

    /// <param name="others">What is seen of the pellets of a shot that leave no dust.</param>
    [Theory]
    [InlineData(Tags.Enemy, "Blood", "Blood")]
    [InlineData(Tags.RagdollPart, "Blood", "Blood")]
    [InlineData(Tags.Dog, "Blood", "Blood")]
    [InlineData(Tags.Vehicle, "Metal", null)]
    [InlineData(Tags.Breakable, "Metal", null)]
    [InlineData(Tags.FallenVehiclePart, "Metal", null)]
    [InlineData(Tags.Foliage, "Leaves", null)]
    [InlineData(Tags.WaterSplash, "Splash", null)]
    [InlineData(Tags.UnderwaterBlocker, null, null)]
    [InlineData(Tags.Grass, "Dirt", null)]
    [InlineData(Tags.Untagged, "Concrete", null)]
    public void Every_surface_looks_like_itself_when_it_is_hit(string tag, string? first, string? others)
    {
        var hit = WhoIs.ResolveGameObject(new SceneObject("Hit") { Tag = tag }, everything);

        Assert.Equal(first, ImpactTemplateHelper.ResolveImpactTemplateRaw(hit, null, looks, emitImpactParticles: true).OrNull()?.Name);
        // Without particles only living bodies still show something, their blood; everything else
        // must give null.
        Assert.Equal(others, ImpactTemplateHelper.ResolveImpactTemplateRaw(hit, null, looks, emitImpactParticles: false).OrNull()?.Name);
    }

    [Fact]
    public void In_the_city_only_what_is_hard_throws_stone_dust_and_keeps_a_hole()
    {
        LoadQuietCity();
        // Inactive objects are included, because the pistol needn't be in the hero's hands.
        var bullet = World.FindByTag(Tags.Player)!.FindAllBelow<WeaponLauncher>(includeInactive: true)
            .First(static gun => gun.GetGunType() == GunType.Pistol).Missile!;
        foreach (var (place, trace) in (ReadOnlySpan<(Vector3, string)>)
            [(Top("Wagon"), "Impact on metal"), (Top("Pond"), "Impact on water"), (Top("Hedge"), "Impact on leaves"),
                (Top("Garden tree"), "Impact on leaves"),
                (Top("Beach"), "Impact on earth"), (DrawnPlaces.Draw(Terrain.Pavement, 1)[0], "Impact on concrete"),
                // The airfield and one of its taxiways, an old town's yard and the round place in it, the hospital, the avenue.
                (new(474.2f, 0.15f, 1080), "Impact on earth"), (new(675, 0.15f, 1042), "Impact on concrete"),
                (new(304.5f, 0.15f, 353), "Impact on earth"), (new(305.5f, 0.15f, 351), "Impact on concrete"),
                (new(695, 0.15f, 699), "Impact on earth"), (new(656, 0.15f, 565.2f), "Impact on earth")])
        {
            // Starts 2 above and 0.2 to the side and drifts 0.1 for every unit it falls, 0.2 in
            // all, so it lands right on the place.
            bullet.Instantiate(place + new Vector3(-0.2f, 2, 0), Maths.LookRotation(new(0.1f, -1, 0)));
            Run(0.04f);
            // The distance keeps out traces at places farther off, and the check for activity
            // those that lie unused in the pool. The array lets both checks below read the same
            // finding.
            var traces = World.FindAll<Poolable>().Where(mark => mark.Object.ActiveInHierarchy
                && Vector3.Distance(mark.Transform.Position, place) < 3).Select(static mark => mark.Object.Name).ToArray();
            Assert.Contains(trace, traces);
            // Works both ways: concrete and metal must have a hole, and the others must have none.
            Assert.Equal(trace is "Impact on concrete" or "Impact on metal", traces.Contains("BulletHole"));
        }

        // The pattern with var matches every value and only gives the bounds a name, so the
        // default is not reached. The result is the middle of the top face.
        static Vector3 Top(string name) => World.FindAll<Collider>().First(thing => thing.Object.Name == name).Bounds is var bounds
            ? bounds.Center with { Y = bounds.Max.Y } : default;
    }

    [Fact]
    public void The_holes_of_a_magazine_stay_however_many_were_fired_before()
    {
        const int Rounds = 30, Lifetime = 5;
        var pool = Place(new SmartPooler());
        var hole = new SceneObject("Hole") { Components = { new Poolable { autoPushTime = Lifetime }, new Mark() } };
        for (var magazine = 1; magazine <= 5; magazine++)
        {
            for (var round = 0; round < Rounds; round++)
                pool.Pop(hole, Vector3.Zero, Quaternion.Identity);
            // After one second all 30 must still be there. After the five below, six in all, they
            // are past their lifetime, so the next magazine starts with used marks. One that kept
            // its old age would vanish early and spoil the count.
            Run(1);
            Assert.Equal(Rounds, World.FindAll<Mark>().Count);
            Run(Lifetime);
        }
    }
}
