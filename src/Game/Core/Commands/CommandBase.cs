namespace App.Core;

/// <summary>One step of a scripted sequence. It sets its own status and may take as many frames as it needs.</summary>
public abstract class CommandBase(SceneObject owner)
{
    public SceneObject Owner { get; set; } = owner;

    public CommandStatus CommandStatus { get; set; }

    public void Execute(float deltaTime) => OnExecute(deltaTime);

    public void Restart() => OnRestart();

    public void Destroy() => OnDestroy();

    protected abstract void OnExecute(float deltaTime);

    protected virtual void OnRestart() => CommandStatus = CommandStatus.None;

    protected virtual void OnDestroy() { }
}
