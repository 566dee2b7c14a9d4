namespace App.Core;

/// <summary>Knows whom to attack.</summary>
public interface ITargetManager : IEngineObject
{
    SceneObject? GetTarget();

    /// <summary>Null unless the target is within range and in sight.</summary>
    SceneObject? GetVisibleTargetInRange();
}
