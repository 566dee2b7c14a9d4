namespace App.Quests;

/// <summary>Stands hidden in the gift tree, rises out of it and bursts high above.</summary>
public sealed class ChristmasTreeRocket : Component
{
    /// <summary>Real seconds from the moment when it is lit to that when it takes off.</summary>
    public float m_StartDelay = 2;

    /// <summary>Seconds after which nothing is left of it.</summary>
    public float m_DestroyDelay = 3;

    /// <summary>Metres a second when it takes off.</summary>
    public float m_Speed = 4;
    public ParticleSystem m_Explosion = null!;
    public SceneObject fx_fire = null!;

    /// <summary>World height at which it bursts, and metres a second that it gains each second.</summary>
    const float Height = 50, Acceleration = 2;

    readonly DurationTimer m_StartDelayTimer = new(TimeType.Unscaled);
    Vector3 m_ToPosition;
    bool m_IsActivated, hasBurst;

    /// <summary>Lights it. One that is on its way already waits once more, and then goes on.</summary>
    public void Activated()
    {
        if (hasBurst)
            return;
        m_IsActivated = true;
        m_StartDelayTimer.Run(m_StartDelay);
        fx_fire.Active = true;
        // It has two at most. On its way up it is in nobody's way.
        foreach (var collider in Object.Components.OfType<Collider>().Take(2))
            collider.Enabled = false;
    }

    protected override void OnFirstFrame() => m_ToPosition = Transform.Position with { Y = Height };

    protected override void OnFrame()
    {
        if (!m_IsActivated || !m_StartDelayTimer.Done())
            return;
        m_Speed += Acceleration * Time.Delta;
        Transform.Position = Maths.MoveTowards(Transform.Position, m_ToPosition, m_Speed * Time.Delta);
        if (Transform.Position.Y >= Height)
            Burst();
    }

    void Burst()
    {
        (m_IsActivated, hasBurst) = (false, true);
        var explosion = m_Explosion.Instantiate(Transform.Position, Quaternion.Identity);
        explosion.Play();
        explosion.Object.Destroy(m_DestroyDelay);
        Object.Active = false;
        Object.Destroy(m_DestroyDelay);
    }
}
