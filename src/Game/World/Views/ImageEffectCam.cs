namespace App;

/// <summary>Colours the picture, and turns it and all sound into those of a diver when the camera is under water.</summary>
public sealed class ImageEffectCam : Component
{
    /// <summary>In a drowned tunnel, where it is dry.</summary>
    public bool IsUnderWaterBlocked { get; set; } // open
}
