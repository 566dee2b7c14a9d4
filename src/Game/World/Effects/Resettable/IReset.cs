namespace App.Effects;

/// <summary>A part of a large effect that is shown again and again.</summary>
public interface IReset : IEngineObject
{
    void ResetObject();
}
