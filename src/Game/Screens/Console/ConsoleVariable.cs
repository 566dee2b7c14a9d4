/*
 * Keeps a number within its bounds while it moves in fixed steps.
 */
namespace App.GUI.Console;

/// <summary>A number that developers change while the game runs.</summary>
public sealed class ConsoleVariable(string name, float value, float step, float min = 0, float max = 1_000_000)
{
    public event Action<ConsoleVariable>? Changed;

    public string Name => name;

    public float Value { get; private set; } = value;

    public int IntValue => (int)Value;

    public void Change(int steps)
    {
        // At a bound the value stays put, yet Changed is raised all the same.
        Value = Math.Clamp(Value + steps * step, min, max);
        Changed?.Invoke(this);
    }
}
