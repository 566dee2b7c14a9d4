namespace App.Spawn;

/// <summary>Devices by their memory, in megabytes, both ends included.</summary>
/// <param name="Max">0 for no upper end.</param>
public readonly record struct MemoryRange(int Min, int Max)
{
    public bool IsInRange(int size) => size >= Min && (Max == 0 || size <= Max);
}
