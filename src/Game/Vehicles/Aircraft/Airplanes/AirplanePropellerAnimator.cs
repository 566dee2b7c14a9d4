namespace App.Vehicles;

/// <summary>Turns the propeller, and shows a blur in its place when it turns too fast for the eye.</summary>
public sealed class AirplanePropellerAnimator : Component
{
    public Transform? m_PropellorModel, m_PropellorBlur;

    /// <summary>The looks of the blur from slow to fast; without any it keeps its own.</summary>
    public Material[] m_PropellorBlurTextures = [];

    /// <summary>Throttle from which it blurs, and at which it is all blur.</summary>
    public float m_ThrottleBlurStart = 0.25f, m_ThrottleBlurEnd = 0.5f;
    public float m_MaxRpm = 2000;
    public Vector3 m_RotateAxis = Vector3.UnitZ;

    /// <summary>
    /// Degrees a second for each. A true turn a minute would be 6: <see cref="m_MaxRpm"/> has to be a tenth of what is to be seen.
    /// </summary>
    const float k_RpmToDps = 60;

    AirplaneController? m_Plane;
    Renderer? m_PropellorModelRenderer, m_PropellorBlurRenderer;
    int m_PropellorBlurState = -1;

    public void SetActiveModel(bool isActive)
    {
        m_PropellorModelRenderer.OrNull()?.Enabled = isActive;
        m_PropellorBlurRenderer.OrNull()?.Enabled = !isActive;
    }

    protected override void OnCreated()
    {
        m_Plane = this.GetComponentSafe<AirplaneController>();
        m_PropellorModelRenderer = m_PropellorModel.OrNull()?.Find<Renderer>();
        m_PropellorBlurRenderer = m_PropellorBlur.OrNull()?.Find<Renderer>();
        SetActiveModel(true);
    }

    protected override void OnFrame()
    {
        if (!m_Plane.Exists() || !m_Plane.IsActive)
        {
            SetActiveModel(true);
            return;
        }
        m_PropellorModel.OrNull()?.Rotate(m_RotateAxis * (m_MaxRpm * m_Plane.Throttle * Time.Delta * k_RpmToDps));
        var blur = StateAt(m_Plane.Throttle);
        if (blur == m_PropellorBlurState)
            return;
        m_PropellorBlurState = blur;
        SetActiveModel(blur == 0);
        if (blur > 0 && m_PropellorBlurRenderer.Exists())
            m_PropellorBlurRenderer.material = m_PropellorBlurTextures[blur];
    }

    /// <summary>0 while the blades themselves are seen, then the number of the blur's look; below 0 it keeps its own.</summary>
    int StateAt(float throttle)
    {
        if (throttle <= m_ThrottleBlurStart)
            return 0;
        var share = Math.Clamp((throttle - m_ThrottleBlurStart) / (m_ThrottleBlurEnd - m_ThrottleBlurStart), 0, 1);
        return (int)MathF.Floor(share * (m_PropellorBlurTextures.Length - 1));
    }
}
