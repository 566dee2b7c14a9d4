namespace Benchmarks;

/// <summary>Marks a static method that measures one figure and answers it.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class BenchmarkAttribute(string name) : System.Attribute
{
    public string Name { get; } = name;
}
