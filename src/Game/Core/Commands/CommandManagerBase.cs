namespace App.Core;

/// <summary>Runs its commands one after the other; its owner calls <see cref="Execute"/> every frame.</summary>
public abstract class CommandManagerBase(SceneObject owner) : ICommandManager
{
    readonly List<CommandBase> commands = new(6);
    CommandBase? currentCommand;
    bool isInitialized;

    public SceneObject Owner { get; set; } = owner;

    public virtual CommandStatus CommandStatus { get; private set; }

    /// <summary>Nothing runs before this call.</summary>
    public virtual void Initialize() => isInitialized = true;

    public void Add(CommandBase command) => OnAdd(command);

    public virtual void Execute(float deltaTime)
    {
        if (isInitialized)
            OnExecute(deltaTime);
    }

    /// <summary>Restarts the sequence only; commands that are done stay done until they are restarted too.</summary>
    public void Restart() => CommandStatus = CommandStatus.None;

    public void Destroy() => OnDestroy();

    protected virtual void OnAdd(CommandBase command)
    {
        currentCommand ??= command;
        commands.Add(command);
    }

    protected virtual void OnExecute(float deltaTime)
    {
        if (CommandStatus == CommandStatus.Done || currentCommand is null)
            return;
        if (currentCommand.CommandStatus != CommandStatus.Done)
        {
            CommandStatus = CommandStatus.Executing;
            currentCommand.Execute(deltaTime);
            return;
        }
        currentCommand = commands.MoveNextInLoop(currentCommand);
        if (currentCommand == commands[0])
            CommandStatus = CommandStatus.Done;
    }

    protected virtual void OnDestroy()
    {
        foreach (var command in commands)
            command.Destroy();
    }
}
