namespace App.Util;

/// <summary>
/// A thing that is already broken: its children are the pieces. It takes the place of the whole thing, falls apart and goes
/// back to its cache by itself.
/// </summary>
public sealed class FragmentableObject : BaseBehaviour
{
    /// <summary>Of all pieces together.</summary>
    public float totalMass = 70;
    public SceneObject? burnEffectPrefab;
    public Material? burnedMaterial;

    /// <summary>For explosions that don't say themselves how much they lift.</summary>
    public float explosionUpwardsMod = 10;
    public bool useMeshColliders;

    /// <summary>The child that is its burned look, not a piece.</summary>
    public SceneObject? burnedObject;

    public float TotalMass => totalMass;

    public void Initialize(Action<FragmentableObject> returnCallback) { } // open

    /// <param name="scale">Zero keeps its own.</param>
    public void Spawn(Vector3 position, Quaternion rotation, Vector3 scale) { } // open

    public void Spawn() { } // open

    public void Explode(float explosionForce, Vector3 explosionPosition, float explosionRadius, float upwardModifier) { } // open

    /// <summary>All pieces fall at once, with one push.</summary>
    public void Disintegrate(Vector3 force) { } // open

    /// <summary>They fall one by one, over so many seconds.</summary>
    public void Disintegrate(float duration) { } // open

    public void Burn(float duration, bool showBurnedObject) { } // open

    public void Despawn() { } // open
}
