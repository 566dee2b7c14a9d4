namespace App.AI;

/// <summary>Somebody whom a power has got moves in pain until the state is nearly over, and then he is dead.</summary>
public class DanceDieBehaviour : StateScript
{
    /// <summary>Seconds before the state's end at which he dies.</summary>
    const float DeathBeforeEnd = 0.5f;

    /// <summary>Seconds from the end of one scream to the next, and after death.</summary>
    const float ScreamPause = 1.5f, Silence = 5;

    public AudioClip[] painClip = [];

    AudioSource? audioSource;
    float lastYellTime;

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        if (animator.TryFind(out AudioClipsChokeContainer? container))
            painClip = container.clips;
        audioSource = animator.Find<AudioSource>();
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (state.Remaining() >= DeathBeforeEnd)
            Suffer(animator);
        else if (animator.TryFind(out Health? health) && !health.Dead())
            Die(animator, health);
    }

    protected virtual void Suffer(Animator animator)
    {
        if (!audioSource.Exists() || painClip.Length == 0)
            return;
        if (audioSource.IsPlaying)
        {
            lastYellTime = Time.PhysicsNow;
        }
        else if (Time.PhysicsNow > lastYellTime + ScreamPause)
        {
            audioSource.clip = painClip.GetRandomElement();
            audioSource.Play();
        }
    }

    void Die(Animator animator, Health health)
    {
        audioSource.OrNull()?.Stop();
        animator.SetInt(HumanParameter.Choke, 0);
        health.ApplyDamage(health.MaxHealth, DamageTypes.Punch, ServiceLocator.GetPlayerModel().HeroObject);
        lastYellTime = Time.PhysicsNow + Silence;
    }
}
