namespace App.Dogs;

/// <summary>A video brings a dog back at once.</summary>
public partial class DogManager
{
    Reklamaa? adsManager;
    Dog? dogToRevive;

    Reklamaa? Adverts => adsManager.Exists() ? adsManager
        : adsManager = ServiceLocator.GetGameObject(Tags.MusicPlayer).OrNull()?.Find<Reklamaa>();

    /// <summary>Whether there is a video that brings a dog back.</summary>
    public bool CanReviveWithAds => Adverts.OrNull()?.GetLoadedVideoRewardsCount() > 0;

    public void ReviveWithAd(Dog? dog)
    {
        if (!dog.Exists() || !CanReviveWithAds)
            return;
        dogToRevive = dog;
        Adverts!.Result = OnResult;
        Adverts.reward();
    }

    public bool IsAdReviveAvailable => CanReviveWithAds;

    /// <summary>Somebody is dead who doesn't come back with the hero.</summary>
    public bool CanManualRevive() => Dogs.Exists(static dog => !dog.IsAlive && !dog.IsPrimary);

    /// <summary>All who live are at the hero's side again.</summary>
    public void RespawnAlive()
    {
        foreach (var dog in Dogs)
            if (dog.IsAlive && !IsOwnerDriving)
                dog.Respawn();
    }

    void OfferToRevive(object? sender, object? data)
    {
        if (CanManualRevive())
            ServiceLocator.SendMessage(MessageID.Dog.ReviveOffer, this);
    }

    void OnResult(AdsShowResultType result)
    {
        Adverts.OrNull()?.Result = null;
        if (dogToRevive.Exists() && result == AdsShowResultType.Completed)
            Revive(dogToRevive);
        dogToRevive = null;
    }
}
