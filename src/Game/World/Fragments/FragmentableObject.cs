using System.Collections;

namespace App.Util;

/// <summary>
/// A thing that is already broken: its children are the pieces. It takes the place of the whole thing, falls apart and goes
/// back to its cache by itself.
/// </summary>
public sealed class FragmentableObject : BaseBehaviour
{
    /// <summary>Metres; nearer remains stay however long they lie.</summary>
    const float DESPAWN_DISTANCE = 10;

    /// <summary>Seconds.</summary>
    const float DESPAWN_TIME = 10;

    /// <summary>
    /// Metres a second. What lifts or weighs as much as a car would shoot a splinter across the city, and all that it might meet on its
    /// way would have to be looked at in one step.
    /// </summary>
    public const float FASTEST_PIECE = 10;

    /// <summary>Of all pieces together.</summary>
    public float totalMass = 70;
    public SceneObject? burnEffectPrefab;
    public Material? burnedMaterial;

    /// <summary>For explosions that don't say themselves how much they lift.</summary>
    public float explosionUpwardsMod = 10;
    public bool useMeshColliders;

    /// <summary>The child that is its burned look, not a piece.</summary>
    public SceneObject? burnedObject;

    readonly List<Fragment> fragments = [];
    readonly List<Fragment> toFallFragments = [];
    readonly DurationTimer burnTimer = new();
    readonly DurationTimer despawnTimer = new();
    Routine? disintegration;
    Action<FragmentableObject>? returnToCache;
    bool isSpawned;

    public float TotalMass => totalMass;

    /// <summary>Once, by the cache that made it.</summary>
    public void Initialize(Action<FragmentableObject> returnCallback)
    {
        returnToCache = returnCallback;
        var mass = totalMass / Math.Max(1, Object.Children.Count);
        foreach (var piece in Object.Children)
            if (piece != burnedObject)
                fragments.Add(new(piece, mass, useMeshColliders));
    }

    /// <param name="scale">Zero keeps its own.</param>
    public void Spawn(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Transform.SetPose(position, rotation);
        if (scale != Vector3.Zero)
            Transform.LocalScale = scale;
        Spawn();
    }

    public void Spawn()
    {
        ResetPieces();
        Object.Active = true;
        burnedObject.SetActiveSafe(false);
        isSpawned = true;
    }

    /// <param name="upwardModifier">0 or less for its own.</param>
    public void Explode(float explosionForce, Vector3 explosionPosition, float explosionRadius, float upwardModifier)
    {
        var lift = upwardModifier > 0 ? upwardModifier : explosionUpwardsMod;
        foreach (var fragment in fragments)
        {
            fragment.Fall();
            var force = MathF.Min(explosionForce, FASTEST_PIECE * fragment.Body.mass);
            fragment.Body.AddExplosionForce(force, explosionPosition, explosionRadius, lift, ForceMode.Impulse);
        }
        SetAutoDespawn();
    }

    /// <summary>All pieces fall at once, with one push.</summary>
    /// <param name="force">On all of it together: each piece gets as many newton seconds of it as fall to one kilogram.</param>
    public void Disintegrate(Vector3 force)
    {
        StopDisintegration();
        foreach (var fragment in fragments)
        {
            fragment.Fall();
            var push = force / (fragment.Body.mass * fragments.Count);
            var strength = MathF.Min(push.Length(), FASTEST_PIECE * fragment.Body.mass);
            fragment.Body.AddForce(Maths.SafeNormalize(push) * strength, ForceMode.Impulse);
        }
        SetAutoDespawn();
    }

    /// <summary>They fall one by one, over so many seconds.</summary>
    public void Disintegrate(float duration)
    {
        if (disintegration is not null)
            return;
        SetAutoDespawn();
        disintegration = StartRoutine(FallOneByOne(duration));
    }

    public void Burn(float duration, bool showBurnedObject)
    {
        if (duration <= 0 || !burnEffectPrefab.Exists())
            return;
        foreach (var fragment in fragments)
            fragment.Burn(burnEffectPrefab, burnedMaterial, duration);
        burnedObject.SetActiveSafe(showBurnedObject);
        burnTimer.Run(duration);
    }

    public void Despawn()
    {
        despawnTimer.Stop();
        burnTimer.Stop();
        StopDisintegration();
        ResetPieces();
        burnedObject.SetActiveSafe(false);
        Object.Active = false;
        isSpawned = false;
        returnToCache?.Invoke(this);
    }

    protected override void OnFrame()
    {
        if (!isSpawned)
            return;
        if (despawnTimer.Done() && CanVanish())
            Despawn();
        else if (burnTimer.Done())
            StopBurning();
    }

    bool CanVanish() => Remains.IsUnseen(Position)
        && !(ServiceLocator.GetCamera().OrNull() is { } camera && Vector3.Distance(camera.Transform.Position, Position) < DESPAWN_DISTANCE);

    void StopBurning()
    {
        burnTimer.Stop();
        foreach (var fragment in fragments)
            fragment.StopBurning();
    }

    void ResetPieces()
    {
        foreach (var fragment in fragments)
            fragment.Reset();
    }

    void SetAutoDespawn() => despawnTimer.Run(DESPAWN_TIME);

    void StopDisintegration()
    {
        StopRoutine(disintegration);
        disintegration = null;
    }

    IEnumerator FallOneByOne(float duration)
    {
        var step = duration / fragments.Count;
        toFallFragments.Clear();
        toFallFragments.AddRange(fragments);
        toFallFragments.Shuffle();
        foreach (var fragment in toFallFragments)
        {
            fragment.Fall();
            for (var wait = step * Chance.Range(0.1f, 1); wait > 0; wait -= Time.Delta)
                yield return null;
        }
        SetAutoDespawn();
        disintegration = null;
    }
}
