namespace App.Ads;

/// <summary>Shows, exchanges or removes what one edition has and another hasn't, as soon as it comes up.</summary>
public sealed class PLENNIX_object_m : Component
{
    /// <summary>Where it goes to be out of sight.</summary>
    public Vector2 Position = new(1000, 1000);
    public bool _Destroy;

    /// <summary>The first gives way to the second.</summary>
    public SceneObject? _ObjChanges_A, _ObjChanges_B;
    public SceneObject? _ObjParticles;

    /// <summary>Stays where the network that has videos is ready.</summary>
    public bool _rewardedButton;
    public bool Particles;

    protected override void OnCreated()
    {
        if (Particles)
            _ObjParticles.SetActiveSafe(false);
        else if (_ObjChanges_A.Exists() && _ObjChanges_B.Exists())
            (_ObjChanges_A.Active, _ObjChanges_B.Active) = (false, true);
        else if (!_rewardedButton || !AdsListenersProvider.Instance.PlennixAdsListener.IsInitialized)
            Remove();
    }

    void Remove()
    {
        Object.Active = false;
        if (_Destroy)
            Object.Destroy();
        Transform.Position = new(Position, 0);
    }
}
