/*
 * Kills a civilian by different causes and looks at the skeleton that takes his place, or at the
 * pool he goes back to. Kill sets up the effects and the poolers, takes a person from the pool,
 * lets him die at (3, 0, 4) and returns his object. The tests run time on from there: by 1.2
 * seconds the bones are out, while at 0.5 the body still smoulders.
 */
using Skeleton = App.Player.SkeletonEffect.Skeleton;

namespace Game.Tests.Burning;

public sealed class BonesTests : GameTest
{
    [Theory]
    [InlineData(DamageTypes.Burn, "Burned skeleton")]
    [InlineData(DamageTypes.Acid, "Acid skeleton")]
    [InlineData(DamageTypes.Electricity, "Electrified skeleton")]
    [InlineData(DamageTypes.Laser, "Skeleton")]
    [InlineData(DamageTypes.Punch, null)]
    public void What_killed_somebody_shows_on_his_bones(int cause, string? bones)
    {
        var victim = Kill(cause);
        Run(1.2f);

        var skeleton = World.Find<Skeleton>();
        // OrNull turns a skeleton that does not exist into a plain null, so the punch, which
        // leaves no bones, compares equal to the null given.
        Assert.Equal(bones, skeleton.OrNull()?.Object.Name);
        // The body vanishes exactly when bones replace it.
        Assert.Equal(bones is null, victim.ActiveInHierarchy);
        if (skeleton.Exists())
            Assert.True(Maths.Flat(skeleton.fireParent.Transform.Position - new Vector3(3, 0, 4)).Length() < 1);
    }

    [Fact]
    public void Whoever_leaves_before_his_bones_show_does_not_smoulder_in_his_next_life()
    {
        var victim = Kill(DamageTypes.Burn);
        Run(0.5f);
        Assert.True(Smoulders());
        World.Find<EnemyPooler>()!.Push(victim.Transform);
        // The pool hands out the same object again, so what still clung to it would burn on the
        // next person.
        Assert.Equal(victim, World.Find<EnemyPooler>()!.Pop(EnemyType.Civil)!.Object);
        Assert.False(Smoulders());

        bool Smoulders() => victim.FindAllBelow<Poolable>().Exists(static thing => thing.Object.Name.Contains("fire"));
    }

    static SceneObject Kill(int cause)
    {
        var (civilians, person) = (new HumanPooler(), Resources.Load<SceneObject>("Citizens/Civilian")!.Copy());
        World.Place(new SceneObject("Services")
        {
            Components = { new SmartPooler(), new AddressableAssetsManager(), new EffectsManager(), new SaveEntities() },
        });
        // The same pooler is a component here and the civilPooler of the EnemyPooler, so a person
        // pushed back there can be popped again.
        World.Place(new SceneObject("People")
        {
            Components = { new EnemyPooler { civilPooler = civilians, policePooler = new(), rescuerPooler = new() } },
            Children = { new SceneObject("Civilians") { Components = { civilians }, Children = { person } } },
        });
        var victim = civilians.Pop()!;
        victim.Transform.Position = new(3, 0, 4);
        Run(0.2f);
        victim.Find<Health>()!.Kill(cause, null);
        return victim.Object;
    }
}
