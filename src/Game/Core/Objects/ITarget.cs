namespace App.Core;

/// <summary>Something that can be aimed at.</summary>
public interface ITarget : IEngineObject
{
    Vector3 TargetPosition { get; }
}
