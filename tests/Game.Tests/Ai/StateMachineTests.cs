/*
 * Checks the order in which a state machine calls its states, and the rhythm of their ticks. Two
 * small states, Calm and Angry, write each call into a shared list, and the tests compare that
 * list with what they expect. IsAngry on the machine decides which of the two is wanted at the
 * next Update.
 */
namespace Game.Tests.Ai;

public sealed class StateMachineTests : GameTest
{
    /// <summary>
    /// Static, so that the states can write to it without knowing the test; each test therefore has
    /// to begin by clearing it.
    /// </summary>
    static readonly List<string> calls = [];

    readonly Machine machine = new();

    public StateMachineTests()
    {
        calls.Clear();
        machine.Initialize();
    }

    [Fact]
    public void A_running_machine_begins_with_its_default_state_and_switches_in_order()
    {
        machine.Update();
        // Until it is running, an update doesn't even enter the default state.
        Assert.Null(machine.Current);

        machine.IsRunning = true;
        machine.Update();
        Assert.Equal(["Calm.Enter", "Calm.Update", "Calm.Tick"], calls);
        calls.Clear();
        machine.IsAngry = true;
        machine.Update();
        // Leaving, entering and the first update with its tick all fall into the same call, so no
        // update is lost to the switch.
        Assert.Equal(["Calm.Exit", "Angry.Enter", "Angry.Update", "Angry.Tick"], calls);
        calls.Clear();
        machine.IsAngry = false;
        machine.Update();
        Assert.Equal(["Angry.Exit", "Calm.Enter", "Calm.Update", "Calm.Tick"], calls);
    }

    [Fact]
    public void Ticks_come_at_once_and_then_by_the_clock()
    {
        Place(new Brain { Machine = machine });
        machine.IsRunning = true;
        Run(2.5f);

        // The first tick comes on entering, the next after 1 and 2 seconds, which makes three in
        // 2.5.
        Assert.Equal(3, calls.Count(call => call == "Calm.Tick"));
        Assert.Equal(1, calls.Count(call => call == "Calm.Enter"));
    }

    sealed class Brain : Component
    {
        public Machine Machine = null!;

        protected override void OnFrame() => Machine.Update();
    }

    sealed class Machine() : AIStateMachine(null!)
    {
        public bool IsAngry;

        protected override AIState? DefaultState => GetState(typeof(Calm));

        /// <summary>
        /// Calm comes second in the list, so a machine that just took the first state would be
        /// found out.
        /// </summary>
        protected override void GenerateStates(List<AIState> states) => states.AddRange([new Angry(this), new Calm(this)]);
    }

    abstract class Noted(float interval) : AIState(null!)
    {
        protected override void OnEnter()
        {
            // The interval is set on each entry, before anything can tick.
            TimerInterval = interval;
            Note("Enter");
        }

        protected override void OnUpdate(float deltaTime) => Note("Update");

        protected override void OnTimerTick() => Note("Tick");

        protected override void OnExit() => Note("Exit");

        void Note(string call) => calls.Add($"{GetType().Name}.{call}");
    }

    sealed class Calm(Machine machine) : Noted(1)
    {
        /// <summary>
        /// Returning itself means that it stays.
        /// </summary>
        public override AIState? GetNextState() => machine.IsAngry ? GetFollower<Angry>() : this;
    }

    sealed class Angry(Machine machine) : Noted(0)
    {
        /// <summary>
        /// Null names no follower, and the machine then falls back to its default state, Calm.
        /// </summary>
        public override AIState? GetNextState() => machine.IsAngry ? this : null;
    }
}
