using App.Weapons;

namespace Game.Tests.Combat;

public sealed class ImpactTests : GameTest
{
    static readonly ProjectileImpactScheme looks = new()
    {
        concreteImpactPrefab = new("Concrete"), metalImpactPrefab = new("Metal"), bloodImpactPrefab = new("Blood"),
        foliageImpactPrefab = new("Leaves"), waterImpactPrefab = new("Splash"), dirtImpactPrefab = new("Dirt"),
    };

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
        Assert.Equal(others, ImpactTemplateHelper.ResolveImpactTemplateRaw(hit, null, looks, emitImpactParticles: false).OrNull()?.Name);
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
            Run(1);
            Assert.Equal(Rounds, World.FindAll<Mark>().Count);
            Run(Lifetime);
        }
    }
}
