namespace App.Effects;

/// <summary>The look of a beam, which its power can lengthen.</summary>
public interface IBeamEffect : IEngineObject
{
    /// <summary>Metres.</summary>
    float MaxRange { get; set; }
}
