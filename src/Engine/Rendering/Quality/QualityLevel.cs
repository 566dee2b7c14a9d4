namespace Engine.Rendering;

public enum QualityLevel
{
    /// <summary>For machines without a graphics card.</summary>
    Low,
    Medium,
    High,
    Ultra,
}
