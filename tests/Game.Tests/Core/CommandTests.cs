/*
 * Counts the Execute calls that a CommandManagerBase needs until it is Done, using steps that
 * finish on their first run.
 */
namespace Game.Tests.Core;

public sealed class CommandTests
{
    [Theory]
    [InlineData(1, 2)]
    [InlineData(3, 6)]
    public void A_sequence_runs_each_command_and_moves_on_in_calls_of_their_own(int commands, int calls)
    {
        var owner = new SceneObject();
        var sequence = new Sequence(owner);
        for (var i = 0; i < commands; i++)
            sequence.Add(new Step(owner));
        // A call before Initialize must run nothing, or the count below would come out too low.
        sequence.Execute(0.1f);
        sequence.Initialize();

        var needed = 0;
        // One call runs a command and another moves on, so 3 commands take 6. The bound ends the
        // loop if Done never comes.
        for (; sequence.CommandStatus != CommandStatus.Done && needed <= calls; needed++)
            sequence.Execute(0.1f);

        Assert.Equal(calls, needed);
    }

    sealed class Sequence(SceneObject owner) : CommandManagerBase(owner);

    sealed class Step(SceneObject owner) : CommandBase(owner)
    {
        protected override void OnExecute(float deltaTime) => CommandStatus = CommandStatus.Done;
    }
}
