namespace Engine.Physics;

/// <summary>Does a query report triggers?</summary>
public enum Triggers
{
    Include,
    Ignore,
}
