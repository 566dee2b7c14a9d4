/*
 * Keeps a list of dogs and an index into it; the dog they give, SelectedDog, is the one that is
 * bought, equipped, renamed or revived. ShowDog puts it on the stand, fills the view and sets
 * dogState, which Act follows at the next click. This controller is also the context of the nested
 * equip and rename views, which call back into it, after which ShowDog runs again. Meanwhile each
 * refresh keeps the countdown of a dead dog and revives it when its time is up.
 */
namespace App.GUI;

using DogSlot = DogManager.DogSlot;

/// <summary>Shows every dog there is, one after the other on a stand, to buy, to take along and to give a name.</summary>
public sealed class DogShopViewController : BaseController<DogShopView>, IDogEquipContext, IDogRenameContext
{
    const string StandName = "DogPosition";

    /// <summary>Seconds for which it says that there is no video.</summary>
    public float hideAdErrorAfter = 3;

    [LocalizeID]
    public int buyTextID, equipTextID, unequipTextID, atLevelTextID;

    /// <summary>Counts for nothing yet.</summary>
    [LocalizeID]
    public int reviveTextID;

    readonly DurationTimer hideErrorTimer = new(TimeType.Unscaled);
    DogManager? manager;
    ShopSounds? sounds;
    Transform? dogPosition;
    string atLevelText = "";
    int currentIndex;
    /// <summary>
    /// Set only in ShowDog and read in Act, so whatever changes ownership or equipment must be
    /// followed by ShowDog, or the button does the wrong thing.
    /// </summary>
    State dogState;

    /// <summary>What can be done with the shown dog.</summary>
    enum State
    {
        Buy = 0,
        Equip = 1,
        Unequip = 2,
    }

    public List<Dog> Dogs { get; } = new(12);

    /// <summary>
    /// Null while the list is empty, because index 0 is then not below a count of 0.
    /// </summary>
    public Dog? SelectedDog => currentIndex < Dogs.Count ? Dogs[currentIndex] : null;

    string IDogRenameContext.Name
    {
        get => SelectedDog.OrNull()?.Name ?? "";
        set
        {
            SelectedDog.OrNull()?.Rename(value);
            ShowDog();
        }
    }

    public void EquipSelected(DogSlot slot)
    {
        sounds.OrNull()?.PlayClickSound();
        // Equipping comes before ShowDog, which takes the caption and dogState from the dog's new
        // condition.
        manager.OrNull()?.Equip(SelectedDog, slot);
        viewsManager.BackNestedView();
        ShowDog();
    }

    protected override void OnInitialize()
    {
        atLevelText = LocalizationManager.GetLocalizedText(atLevelTextID);
        manager = ServiceLocator.Get<DogManager>();
        sounds = ServiceLocator.Get<ShopSounds>();
        // The manager fills the list passed to it; it is the same list that the equip view
        // searches for occupied slots.
        manager.OrNull()?.LoadAllDogs(Dogs);
        dogPosition = World.FindByName(StandName).OrNull()?.Transform;
        (view.Action, view.Close, view.Next, view.Prev) = (Act, Close, () => Browse(1), () => Browse(-1));
        (view.Revive, view.Rename) = (Revive, Rename);
        ServiceLocator.SubscribeMessage(MessageID.Cloud.DataLoaded, this, OnCloudData);
    }

    protected override void OnShow(bool resume)
    {
        // On the way back from a nested view the dog, the hidden hero and the subscription are
        // still as they were, since OnHide leaves them alone when suspended.
        if (resume)
            return;
        ShowDog();
        SetHeroActive(false);
        ServiceLocator.SubscribeMessage(MessageID.Dog.Revived, this, OnRevived);
    }

    /// <summary>Under another screen the dog stays where it is.</summary>
    protected override void OnHide(bool suspend)
    {
        if (suspend)
            return;
        // From here on OnShow is undone step by step: the dog goes, the hero returns and the
        // subscription ends.
        SelectedDog.SetActiveSafe(false);
        SetHeroActive(true);
        ServiceLocator.UnsubscribeMessage(MessageID.Dog.Revived, this, OnRevived);
    }

    protected override void OnRefresh(bool force)
    {
        if (hideErrorTimer.Done())
            HideError();
        if (SelectedDog.OrNull() is not { } dog)
            return;
        var left = dog.RemainingReviveTime;
        // A remaining time of exactly zero means that the dog is not dead; any other value counts
        // as dead.
        view.isDead.Value = left != TimeSpan.Zero;
        view.canRevive.Value = AdsUtils.IsRewardedAdsEnabled;
        view.reviveTime.Value = view.isDead.Value ? ClockText.Padded(left) : "";
        if (view.isDead.Value)
            return;
        // With no death to speak of, a message about a missing video has no place either.
        HideError();
        // Nobody else looks after it here.
        if (!dog.IsAlive)
            dog.Revive();
    }

    static void SetHeroActive(bool isActive) => ServiceLocator.GetPlayerModel().HeroObject.SetActiveSafe(isActive);

    void Browse(int step)
    {
        // Without this the remainder below would divide by zero.
        if (Dogs.Count == 0)
            return;
        // Has to come before the index moves, as SelectedDog is another dog afterwards and the old
        // one would stay on the stand.
        SelectedDog.SetActiveSafe(false);
        // Adding the count keeps the sum from going below zero. With 5 dogs, one step back from 0
        // gives (0 - 1 + 5) % 5 = 4, and one step on from 4 gives 10 % 5 = 0.
        currentIndex = (currentIndex + step + Dogs.Count) % Dogs.Count;
        ShowDog();
        sounds.OrNull()?.PlayClickSound();
    }

    void ShowDog()
    {
        if (SelectedDog.OrNull() is not { } dog)
            return;
        dog.SetActive(true);
        if (dogPosition.Exists())
            dog.Transform.SetPose(dogPosition.Position, dogPosition.Rotation);
        dog.ResetScale();
        HideError();
        // Ownership is asked first: a dog that is not owned is for sale, whatever IsEquipped says.
        dogState = !dog.IsOwned ? State.Buy : dog.IsEquipped ? State.Unequip : State.Equip;
        var caption = dogState switch { State.Buy => buyTextID, State.Equip => equipTextID, _ => unequipTextID };
        view.action.Value = LocalizationManager.GetLocalizedText(caption).ToUpperInvariant();
        (view.isOwned.Value, view.price.Value) = (dog.IsOwned, $"${dog.Settings.price}");
        (view.dogName.Value, view.dogBreed.Value) = (dog.Name, dog.Settings.Breed);
        ShowStats(dog);
    }

    void ShowStats(Dog dog)
    {
        var (breed, rules) = (dog.Settings, SettingsManager.DogSettings!);
        view.level.Value = $"{dog.Level}";
        view.health.Value = $"{dog.Health!.MaxHealth:00}";
        view.damage.Value = $"{dog.Damage:00}";
        view.baseHealth.Value = $"({breed.minHealth} {atLevelText} 1)";
        view.damageBase.Value = $"({breed.minDamage} {atLevelText} 1)";
        var needed = rules.GetRequiredExp(dog.Level + 1);
        // With 30 of 120 points the bar stands at 0.25. The cast keeps the fraction, and a need of
        // 0 gives an empty bar instead of a division by zero.
        view.expProgress.Value = needed > 0 ? (float)dog.Exp / needed : 0;
        // At level 1 the present values are the base values, so these would only repeat them.
        view.showBaseStats.Value = dog.Level > 1;
        // At the highest level there is no next one to fill a bar for.
        view.showXP.Value = dog.IsOwned && dog.Level != rules.GetMaxLevel();
    }

    void Act()
    {
        sounds.OrNull()?.PlayClickSound();
        // Unequipping and buying are done at once, while equipping only opens the choice of a
        // place and is finished in EquipSelected. Without a manager, a purchase counts as refused.
        if (dogState == State.Unequip)
            manager.OrNull()?.Unequip(SelectedDog);
        else if (dogState == State.Equip)
            viewsManager.ShowNestedView(PanelType.DogEquip, this);
        else if (manager.OrNull()?.Buy(SelectedDog) == true)
            sounds.OrNull()?.PlayBuySound();
        else
            sounds.OrNull()?.PlayNoMoneySound();
        ShowDog();
    }

    void Revive()
    {
        sounds.OrNull()?.PlayClickSound();
        if (manager.Exists() && manager.CanReviveWithAds)
            manager.ReviveWithAd(SelectedDog);
        else
        {
            view.isReviveError.Value = true;
            // The error stays until this timer is done, the next dog is shown, or the dog turns
            // out not to be dead.
            hideErrorTimer.Run(hideAdErrorAfter);
        }
    }

    void Rename()
    {
        sounds.OrNull()?.PlayClickSound();
        viewsManager.ShowNestedView(PanelType.DogRename, this);
    }

    void Close()
    {
        sounds.OrNull()?.PlayClickSound();
        viewsManager.ShowView(PanelType.MainMenu);
    }

    void HideError()
    {
        view.isReviveError.Value = false;
        hideErrorTimer.Stop();
    }

    void OnRevived(object? sender, object? data)
    {
        // The revival of a dog that is not on the stand changes nothing on this screen.
        if (ReferenceEquals(sender, SelectedDog))
            ShowDog();
    }

    void OnCloudData(object? sender, object? data)
    {
        // Only a true value counts as loaded; null, false or another type leaves the dogs as they
        // are.
        if (data is not true)
            return;
        foreach (var dog in Dogs)
            dog.Refresh();
    }
}
