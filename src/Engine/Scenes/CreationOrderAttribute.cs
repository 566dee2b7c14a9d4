namespace Engine.Scenes;

/// <summary>
/// Components of lower order are created, enabled and started first within one scene or one copy; the default is 0. Between equals the
/// hierarchy decides.
/// <para>
/// In each frame and physics step, too, classes of lower order go first, each with all its components. Between equals it is the class
/// that came into the world first since the game was started, perhaps in another scene: who relies on a turn needs an order.
/// </para>
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CreationOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
