namespace App.Core;

public enum CommandStatus
{
    None = 0,
    Executing = 1,
    Done = 2,
}
