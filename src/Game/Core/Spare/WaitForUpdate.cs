namespace App.Core;

/// <summary>A wait that is over at the routine's next turn.</summary>
public sealed class WaitForUpdate : Wait
{
    public override bool IsOver(Routine routine) => true;
}
