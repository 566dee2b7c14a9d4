/*
 * Builds an entry for each dog once the dogs are equipped, and from then on messages of death and
 * revival switch the entries on and off. A click on an entry or the key both end in
 * OnReviveRequest, which starts an ad through the manager or, when that can't be done, shows a
 * text.
 */
namespace App.GUI.Controls;

/// <summary>The player's dead dogs, an entry each.</summary>
public sealed class DogsReviveOverview : Component
{
    const int NoVideoID = 4037;

    /// <summary>Its key brings back the first of them.</summary>
    const string ReviveKey = "DogRevive";

    public DogReviveControlItem itemTemplate = null!;
    public UiRect list = null!;

    readonly List<DogReviveControlItem> controls = new(3);
    DogManager? manager;

    protected override void OnCreated()
    {
        manager = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<DogManager>();
        // Died carries the dog as its data, Revived as its sender, hence the swapped parameters.
        ServiceLocator.SubscribeMessage(MessageID.Dog.Died, this, (_, dog) => SetActive(dog, true));
        ServiceLocator.SubscribeMessage(MessageID.Dog.Revived, this, (dog, _) => SetActive(dog, false));
        ServiceLocator.SubscribeMessage(MessageID.Dog.DogsEquipped, this, OnDogsEquipped);
    }

    protected override void OnFrame()
    {
        if (Input.Pressed(ReviveKey) && controls.Find(static control => control.Object.Active).OrNull() is { } first)
            OnReviveRequest(first);
    }

    void OnDogsEquipped(object? sender, object? data)
    {
        // Unsubscribing first lets the list be built once; a second run would add another entry
        // for each dog.
        ServiceLocator.UnsubscribeMessage(MessageID.Dog.DogsEquipped, this, OnDogsEquipped);
        foreach (var dog in manager.OrNull()?.Dogs ?? [])
        {
            var control = itemTemplate.Instantiate(list.Object);
            control.Initialize(dog, OnReviveRequest);
            controls.Add(control);
            // Whoever is back within a second needs no help.
            control.SetActive(dog.Health.OrNull()?.Dead() == true && dog.RemainingReviveTime.TotalSeconds > 1);
        }
    }

    /// <summary>
    /// Entries are matched by reference, and a dog without an entry is passed over.
    /// </summary>
    void SetActive(object? dog, bool isActive) =>
        controls.Find(control => ReferenceEquals(control.Dog, dog)).OrNull()?.SetActive(isActive);

    void OnReviveRequest(DogReviveControlItem control)
    {
        if (manager.Exists() && manager.CanReviveWithAds)
            manager.ReviveWithAd(control.Dog);
        else
            ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this,
                LocalizationManager.Instance.GetTextWithReplacedNewLine(NoVideoID));
    }
}
