namespace Engine.Scenes;

/// <summary>
/// Components of lower order are created, enabled and started first within one scene or one copy; the default is 0.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CreationOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
