namespace App.Weapons;

static class ProjectileExtensions
{
    /// <summary>Back to its pool, or gone for good when it came from none; at once or after some seconds.</summary>
    public static void Release(this SceneObject projectile, float delay = 0)
    {
        if (!projectile.TryFind(out Poolable? poolable))
            projectile.Destroy(delay);
        else if (delay > 0)
            poolable.UpdatePushTime(delay);
        else
            poolable.Push();
    }
}
