/*
 * Checks two kinds of pool. SmartPooler makes copies of a template on demand and takes them back
 * through their Poolable, by a call or when their time is up. Pooler lends out a fixed set of
 * components found below it and gives null when none is left. Counter serves both, as a part that
 * counts its resets and as the item to lend.
 */
namespace Game.Tests.Core;

public sealed class PoolTests : GameTest
{
    readonly SceneObject template = new("Spark") { Components = { new Resetor(), new Counter() } };
    readonly SmartPooler pooler;

    public PoolTests() => pooler = Place(new SmartPooler());

    [Fact]
    public void A_returned_object_serves_the_next_one_who_asks_reset_and_in_its_new_place()
    {
        var spark = pooler.Pop(template, Vector3.Zero, Quaternion.Identity, out var poolable);
        Assert.True(poolable.IsNew);
        poolable.Push();
        // The second Push must do nothing. If it stored the spark twice, both of the next two pops
        // would return it.
        poolable.Push();
        Assert.False(spark.ActiveInHierarchy);

        Assert.Same(spark, pooler.Pop(template, Vector3.One, Quaternion.Identity, out poolable));
        Assert.NotSame(spark, pooler.Pop(template, Vector3.One, Quaternion.Identity));
        Assert.False(poolable.IsNew);
        Assert.Equal(Vector3.One, spark.Transform.Position);
        Assert.Equal(2, spark.Find<Counter>()!.Resets);
    }

    [Fact]
    public void An_object_goes_back_by_itself_and_a_destroyed_one_is_replaced()
    {
        var spark = pooler.Pop(template, Vector3.Zero, Quaternion.Identity, out var poolable);
        // With 1 second set, the object is still out after 0.9 and back after 1.1.
        poolable.UpdatePushTime(1);
        Run(0.9f);
        Assert.False(poolable.IsPooled);
        Run(0.2f);
        Assert.True(poolable.IsPooled);

        // The spark is destroyed while it lies in the pool, so Pop has to pass over it and give a
        // living object.
        spark.DestroyNow();
        Assert.True(pooler.Pop(template, Vector3.Zero, Quaternion.Identity).ActiveInHierarchy);
    }

    [Fact]
    public void What_was_in_a_hand_that_is_cut_off_has_its_size_in_the_next_one()
    {
        var cupTemplate = Resources.Load<SceneObject>("Belongings/Cup")!;
        var cup = pooler.Pop(cupTemplate, Vector3.Zero, Quaternion.Identity, out var poolable);
        var hand = World.Place(new SceneObject("Hand"));
        cup.SetParent(hand);
        // The cup goes back while it hangs on a hand shrunk to a thousandth. Unless the pool
        // undoes that, it would come out in the wrong size.
        hand.Transform.LocalScale = new(0.001f);
        poolable.Push();

        // It has to be the same cup, since a fresh copy would have the right size anyway.
        Assert.Same(cup, pooler.Pop(cupTemplate, Vector3.Zero, Quaternion.Identity));
        Assert.Equal(cupTemplate.Transform.LocalScale.X, cup.Transform.WorldScale.X, 1e-3f);
    }

    [Fact]
    public void The_time_of_an_object_passes_also_while_it_is_hidden()
    {
        var flash = new SceneObject("Flash") { Components = { new Poolable { autoPushTime = 1 } } };
        var shown = pooler.Pop(flash, Vector3.Zero, Quaternion.Identity, out var poolable);
        // The flash is shown for only 0.6 seconds in all, less than its 1 second, so it is pooled
        // at the end only if the hidden second counts.
        Run(0.5f);
        shown.Active = false;
        Run(1);
        shown.Active = true;
        Run(0.1f);
        Assert.True(poolable.IsPooled);
    }

    [Fact]
    public void A_pool_of_people_lends_each_of_them_once()
    {
        var pool = new People();
        World.Place(new SceneObject { Components = { pool }, Children = { Person(), Person() } });

        var (one, other) = (pool.Pop()!, pool.Pop()!);
        Assert.NotSame(one, other);
        Assert.Null(pool.Pop());
        // Both items are lent out, so there is nothing to replace, and the newcomer must not join
        // as a third.
        pool.SubstituteItem(Place(new Counter()));
        Assert.Equal(2, pool.AllItems.Count);

        pool.Push(one);
        // A repeated Push must not put the same item in twice, or two borrowers would share it.
        pool.Push(one);
        Assert.Equal(1, pool.Count());
        var substitute = Place(new Counter());
        // Now one item lies in the pool; the substitute takes its place and is the next to be
        // lent.
        pool.SubstituteItem(substitute);
        Assert.Same(substitute, pool.Pop());

        static SceneObject Person() => new() { Components = { new Counter() } };
    }

    sealed class People : Pooler<Counter>;

    sealed class Counter : Component, IResetable
    {
        public int Resets { get; private set; }

        public void ResetStates() => Resets++;
    }
}
