/*
 * Checks how people are lent from pools by type, reset, returned and held in reserve. The
 * constructor gives the civilians two people, the police one and the rescuers none, so a single
 * loan or reservation is enough to empty the police.
 */
namespace Game.Tests.Traffic;

public sealed class PoolTests : GameTest
{
    readonly EnemyPooler pools;
    readonly Counter[] people = [new(), new(), new()];

    public PoolTests()
    {
        // Members become children of the pool's object; called without any, it makes an empty
        // pool.
        HumanPooler Pool(params Counter[] members)
        {
            var pool = new HumanPooler();
            World.Place(new("Pool")
            {
                Components = { pool },
                Children = { members.Select(member => new SceneObject("Person") { Components = { new Resetor(), member } }) },
            });
            return pool;
        }
        pools = Place(new EnemyPooler { civilPooler = Pool(people[0], people[1]), policePooler = Pool(people[2]), rescuerPooler = Pool() });
    }

    [Fact]
    public void People_are_lent_as_new_and_come_back_to_their_own_pool()
    {
        var officer = pools.Pop(EnemyType.Police)!;
        Assert.True(people[2].Resets > 0 && !officer.Object.Parent.Exists() && officer.IsActiveAndEnabled);
        Assert.Null(pools.Pop(EnemyType.Police));
        Assert.Null(pools.Pop(EnemyType.Rescuer));

        // Push gets only the transform, so the pools have to find out themselves where he belongs.
        pools.Push(officer.Transform);
        Assert.False(officer.IsActiveAndEnabled);
        Assert.Same(officer, pools.Pop(EnemyType.Police));
    }

    [Fact]
    public void The_last_one_waits_for_the_car_that_needs_him()
    {
        // The reservation covers the only officer: he is missing from the unreserved count but
        // still there for whoever includes reserved ones. The civilians are untouched.
        pools.ReserveItem(EnemyType.Police);
        Assert.False(pools.HasPolices(includeReserved: false));
        Assert.True(pools.HasPolices(includeReserved: true));
        Assert.True(pools.HasCiviles(includeReserved: false));
        pools.ClearReservation();
        Assert.True(pools.HasPolices(includeReserved: false));
        Assert.False(pools.HasRescuers(includeReserved: true));
    }

    /// <summary>
    /// Counts its resets, which shows that a person was made as new when lent.
    /// </summary>
    sealed class Counter : Component, IResetable
    {
        public int Resets;

        public void ResetStates() => Resets++;
    }
}
