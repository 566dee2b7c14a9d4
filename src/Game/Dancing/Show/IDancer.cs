namespace App.Dancing;

/// <summary>Somebody on the dance floor.</summary>
public interface IDancer : IEngineObject
{
    /// <summary>His place on the floor, however far a dance takes him.</summary>
    Vector3 InitPosition { get; set; }
}
