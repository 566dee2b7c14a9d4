namespace App.Util;

/// <summary>
/// Inside this box things are solid only while the main camera is in it. It knows those that stood there when the scene began. The
/// trigger on its object tells who comes and goes.
/// </summary>
public sealed class MasterColliderCuller : Component
{
    /// <summary>
    /// Things that stand around. Without the ground whoever is in the box would fall, and without their own colliders so would people.
    /// </summary>
    public int mask = Layers.Mask(Layers.Default, Layers.Climbable);

    /// <summary>The most colliders that it can look after.</summary>
    public int cache = 1000;

    /// <summary>The whole size of the box, in metres.</summary>
    public Vector3 Extends;

    /// <summary>Seconds after the start, and after the camera has come in.</summary>
    const float FirstOff = 0.1f, On = 0.15f;

    Collider?[] cachedColliders = [];

    protected override void OnCreated()
    {
        cachedColliders = new Collider?[cache];
        if (TryFind(out BoxCollider? zone))
            zone.Enabled = true;
    }

    protected override void OnFirstFrame()
    {
        GetAllActiveColliders();
        Invoke(DisableAllColliders, FirstOff);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.MainCamera)
            Invoke(EnableAllColliders, On);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.MainCamera)
            return;
        // It may have been in only for a moment.
        CancelInvoke(EnableAllColliders);
        DisableAllColliders();
    }

    protected override void OnDestroyed() => ColliderSystem.enabledCullers.Remove(this);

    public void GetAllActiveColliders() =>
        PhysicsQuery.OverlapBox(Transform.Position, Extends / 2, Quaternion.Identity, cachedColliders!, mask, Triggers.Ignore);

    public void DisableAllColliders()
    {
        Set(false);
        ColliderSystem.DisableCuller(this);
    }

    public void EnableAllColliders()
    {
        EnableAllColls();
        ColliderSystem.EnableCuller(this);
    }

    public void EnableAllColls() => Set(true);

    /// <summary>Some may have been destroyed since.</summary>
    void Set(bool isOn)
    {
        foreach (var collider in cachedColliders)
            if (collider.Exists())
                collider.Enabled = isOn;
    }
}
