namespace App.Weapons;

/// <summary>Hit points of simple things that answer to "ApplyDamage" and have no life of their own.</summary>
public sealed class DamageManager : Component
{
    public AudioClip[] HitSound = [];

    /// <summary>What is left of it.</summary>
    public SceneObject? Effect;
    public int HP = 100;

    public void ApplyDamage(int damage)
    {
        // The object stays until the end of the frame and may be hit again.
        if (HP <= 0)
            return;
        if (HitSound.Length > 0)
            AudioSource.PlayAtPoint(HitSound.GetRandom()!, Transform.Position);
        HP -= damage;
        if (HP > 0)
            return;
        Effect.OrNull()?.Instantiate(Transform.Position, Transform.Rotation);
        Object.Destroy();
        Object.Send("OnDead");
    }
}
