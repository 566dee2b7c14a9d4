namespace App.Core;

/// <summary>A copy that is in use or waits for it.</summary>
public sealed class CachedItem : Component
{
    public bool isUsed;
    public TrailRenderer? tr;
    public MeshRenderer? mr;
    public AudioSource? audio;
    public SceneObject cacheParent = null!;

    /// <summary>Can be taken again from now on.</summary>
    public void cleanUp()
    {
        CancelInvoke(cleanUp);
        isUsed = false;
        Object.Active = false;
    }

    /// <summary>Does so after so many seconds.</summary>
    public void cleanUp(float time) => Invoke(cleanUp, time);

    /// <summary>Hands it out.</summary>
    internal void Use(Vector3 position, Quaternion rotation)
    {
        CancelInvoke(cleanUp);
        isUsed = true;
        Transform.SetPose(position, rotation);
        tr.OrNull()?.Clear();
        Object.Active = true;
    }
}
