/*
 * Checks the message bus: who hears a message, in which order, and what happens when subscribers
 * join, leave, are destroyed or throw. Callbacks write to one list, which is compared at the end,
 * so both order and number count. The last test needs no bus and looks at the message ids
 * themselves.
 */
using System.Reflection;

namespace Game.Tests.Core;

public sealed class MessagesTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no subscription or entry carries over.
    /// </summary>
    readonly Messages bus = new();
    readonly List<string> heard = [];

    [Fact]
    public void Everyone_hears_a_message_once_though_others_join_and_leave_meanwhile()
    {
        void First(object? sender, object? data)
        {
            heard.Add("first");
            bus.Unsubscribe("id", "one", First);
            // A subscriber who joins during a Send hears that same message, so "third" follows
            // "second 7". Leaving at the same moment must not make the bus pass over "two".
            bus.Subscribe("id", "three", (_, _) => heard.Add("third"));
        }
        bus.Subscribe("id", "one", First);
        bus.Subscribe("id", "two", (_, data) => heard.Add($"second {data}"));

        bus.Send("id", this, 7);
        bus.Send("id", this, 8);

        Assert.Equal(["first", "second 7", "third", "second 8", "third"], heard);
    }

    [Fact]
    public void An_owner_holds_one_subscription_and_only_its_own_callback_ends_it()
    {
        Action<object?, object?> kept = (_, _) => heard.Add("kept"), late = (_, _) => heard.Add("late");
        bus.Subscribe("id", this, kept);
        // The owner already has a subscription, so this one is ignored. Unsubscribing with late
        // then matches nothing, and kept is still called by the first Send.
        bus.Subscribe("id", this, late);
        bus.Unsubscribe("id", this, late);
        bus.Send("id", null, null);
        bus.Unsubscribe("id", this, kept);
        bus.Send("id", null, null);

        Assert.Equal(["kept"], heard);
    }

    [Fact]
    public void Whoever_is_destroyed_hears_nothing_more()
    {
        var (gone, there) = (new SceneObject("gone"), new SceneObject("there"));
        bus.Subscribe("id", gone, (_, _) => heard.Add(gone.Name));
        bus.Subscribe("id", there, (_, _) => heard.Add(there.Name));
        // Nobody unsubscribes; the bus itself has to notice that the owner is destroyed.
        gone.DestroyNow();

        bus.Send("id", null, null);

        Assert.Equal(["there"], heard);
    }

    [Fact]
    public void An_exception_ends_that_message_only()
    {
        var fails = true;
        bus.Subscribe("id", "one", (_, _) => { if (fails) throw new InvalidOperationException(); });
        bus.Subscribe("id", "two", (_, _) => heard.Add("second"));

        // The exception reaches the sender and "two" misses this message. The next Send must work
        // as usual, so the bus may not stay stuck in the middle of sending.
        Assert.Throws<InvalidOperationException>(() => bus.Send("id", null, null));
        fails = false;
        bus.Send("id", null, null);

        Assert.Equal(["second"], heard);
    }

    [Fact]
    public void No_two_messages_have_the_same_id()
    {
        var ids = typeof(MessageID).GetNestedTypes()
            .SelectMany(group => group.GetFields(BindingFlags.Static | BindingFlags.Public))
            .Select(field => (string)field.GetValue(null)!).ToArray();

        Assert.Equal(ids.Distinct(), ids);
        // Two empty lists would be equal too, so one known id proves that the reflection above
        // found the fields.
        Assert.Contains("player.level.up", ids);
    }
}
