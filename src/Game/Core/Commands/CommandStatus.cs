namespace App.Core;

/// <summary>How far one step of a longer task has come.</summary>
public enum CommandStatus
{
    None = 0,
    Executing = 1,
    Done = 2,
}
