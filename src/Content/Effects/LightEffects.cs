namespace Content.Effects;

/// <summary>What players switch on with the option of that name.</summary>
static class LightEffects
{
    /// <summary>Every camera that a player looks through needs it, or the option counts for nothing there.</summary>
    public static SceneObject Coloured(this SceneObject camera)
    {
        var look = new ImageEffects
        {
            Enabled = false, saturation = 1.08f, contrast = 1.03f, bloom = 0.22f, vignette = 0.14f, fringes = 0.12f,
        };
        return camera.With(look).With(new ImageEffectCam { mPp = look });
    }
}
