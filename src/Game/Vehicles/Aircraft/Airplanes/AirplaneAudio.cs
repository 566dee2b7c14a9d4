namespace App.Vehicles;

/// <summary>An aeroplane's engine, the wind around it, and the bang when it hits something.</summary>
public sealed class AirplaneAudio : Component
{
    public AudioSource? m_EngineAudio, m_WindAudio, m_CrashAudio;
    public float m_EngineMinThrottlePitch = 0.4f, m_EngineMaxThrottlePitch = 2;

    /// <summary>Higher for every metre a second.</summary>
    public float m_EngineFwdSpeedMultiplier = 0.002f, m_WindSpeedPitchFactor = 0.004f;
    public float m_WindBasePitch = 0.2f;

    /// <summary>Metres a second at which the wind is loudest.</summary>
    public float m_WindMaxSpeedVolume = 100;

    IAirplaneController? plane;
    Body? body;
    float engineVolume, windVolume;
    bool isRunning;

    public void PlayCrashSound()
    {
        if (m_CrashAudio.Exists() && !m_CrashAudio.IsPlaying)
            m_CrashAudio.Play();
    }

    protected override void OnCreated()
    {
        plane = Find<IAirplaneController>();
        body = Find<Body>();
        (engineVolume, windVolume) = (m_EngineAudio.OrNull()?.volume ?? 0, m_WindAudio.OrNull()?.volume ?? 0);
    }

    protected override void OnFrame()
    {
        if (!plane.Exists())
            return;
        if (plane.IsActive != isRunning)
        {
            isRunning = plane.IsActive;
            Switch(m_EngineAudio);
            Switch(m_WindAudio);
        }
        if (!isRunning)
            return;
        SoundEngine(plane);
        SoundWind();
    }

    void Switch(AudioSource? source)
    {
        if (isRunning)
            source.OrNull()?.Play();
        else
            source.OrNull()?.Stop();
    }

    void SoundEngine(IAirplaneController of)
    {
        if (!m_EngineAudio.Exists())
            return;
        m_EngineAudio.pitch =
            Maths.Lerp(m_EngineMinThrottlePitch, m_EngineMaxThrottlePitch, Maths.InverseLerp(0, of.MaxEnginePower, of.EnginePower))
            + of.ForwardSpeed * m_EngineFwdSpeedMultiplier;
        // The volume that designers give it is the share of its power from which on it is as loud as it gets.
        m_EngineAudio.volume = Maths.InverseLerp(0, of.MaxEnginePower * engineVolume, of.EnginePower);
    }

    void SoundWind()
    {
        if (!m_WindAudio.Exists())
            return;
        var speed = body.OrNull()?.Velocity.Length() ?? 0;
        m_WindAudio.pitch = m_WindBasePitch + speed * m_WindSpeedPitchFactor;
        m_WindAudio.volume = Maths.InverseLerp(0, m_WindMaxSpeedVolume, speed) * windVolume;
    }
}
