namespace App.Dogs;

/// <summary>Sits on the hero and leads his dogs.</summary>
public sealed class DogManager : Component
{
    public List<Dog> dogs { get; } = []; // open

    public bool IsAnyDogAlive => false; // open

    /// <summary>Whether there is a video that brings a dog back.</summary>
    public bool CanReviveWithAds => false; // open

    public void ReviveWithAd(Dog? dog) { } // open
}
