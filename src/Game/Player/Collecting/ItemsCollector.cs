/*
 * Picks up what touches the hero's trigger and passes the gain on to health, the player's save or
 * the collect services. OnTriggerEnter skips items already collected and chooses a handler by the
 * tag of the object. Loot and plain items end in Take, while heal boxes and armour end in Remove.
 * Both call Collect on the item before it disappears, so that another of the hero's colliders
 * doesn't take it twice.
 */
namespace App.Player;

/// <summary>Takes up what the hero touches.</summary>
public sealed class ItemsCollector : Component
{
    public const float HEAL_BOX_HEAL_AMOUNT = 150;

    /// <summary>
    /// Keeps the hidden coin alive for its sound, which its own audio source plays.
    /// </summary>
    const float SecondsOfCoinSound = 1;

    public AudioSource? moneyAudioSource, healAudioSource, collectArmorAudioSource, itemAudioSource;

    Health? health;
    PlayerSaveEntity playerSave = null!;
    CollectServices? collectServices;

    /// <summary>With the health that it gave.</summary>
    public event Action<float>? OnCollectHealBox;

    public event Action? OnCollectArmor;

    public event Action<CollectableItem>? OnItemCollected;

    protected override void OnCreated()
    {
        health = this.GetComponentSafe<Health>();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        collectServices = ServiceLocator.Get<CollectServices>();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        var thing = contact.Other;
        // Until the end of the frame it still lies there, and the hero has more than one collider.
        if (thing.TryFind(out CollectableItem? item) && item.IsCollected)
            return;
        switch (thing.Object.Tag)
        {
            case Tags.Money:
                CollectMoney(thing);
                break;
            case Tags.HealBox:
                Heal(thing);
                break;
            case Tags.Armor:
                PutArmorOn(thing);
                break;
            case Tags.Coin:
                CollectCoin(thing);
                break;
            // The item was looked up before the switch; a thing with this tag but no such
            // component is left lying.
            case Tags.CollectableItem when item.Exists():
                PickUp(item);
                break;
            case Tags.CollectableLootItem:
                CollectCollectableItem(thing);
                break;
        }
    }

    /// <summary>Something out of a loot box, booked by whoever keeps its kind.</summary>
    public void CollectCollectableItem(Collider collider)
    {
        // Without an item or the services nothing is booked, and the thing stays where it is.
        if (!collider.TryFind(out CollectableItem? item) || !collectServices.Exists())
            return;
        collectServices.Collect(item, isSaveEntity: true);
        Take(item);
    }

    internal void PickUp(CollectableItem item)
    {
        Take(item);
        itemAudioSource.OrNull()?.Play();
    }

    /// <summary>
    /// Listeners are told between Collect and Vanish, so they receive the item before it is told to
    /// vanish.
    /// </summary>
    void Take(CollectableItem item)
    {
        item.Collect();
        OnItemCollected?.Invoke(item);
        item.Vanish();
    }

    void CollectMoney(Collider thing)
    {
        var money = thing.GetComponentSafe<CollectableMoney>();
        if (!money.Exists())
            return;
        money.Collect();
        // Earn is told not to save, because the next call saves the sum together with the child
        // entities.
        playerSave.Earn(money.value, autoSave: false);
        playerSave.Save(includeChildren: true);
        thing.Object.Destroy();
        moneyAudioSource.OrNull()?.Play();
    }

    void Heal(Collider thing)
    {
        health.OrNull()?.Heal(HEAL_BOX_HEAL_AMOUNT);
        Remove(thing, healAudioSource);
        // Listeners and the message get the full 150, even if he has no Health component or needed
        // less.
        OnCollectHealBox?.Invoke(HEAL_BOX_HEAL_AMOUNT);
        ServiceLocator.SendMessage(MessageID.Player.MedkitUsed, this, HEAL_BOX_HEAL_AMOUNT);
    }

    void PutArmorOn(Collider thing)
    {
        // Armour is a share from 0 to 1, so a pickup fills it up instead of adding: 0.4 becomes 1.
        // The Armor component takes the new value over in its OnSave handler.
        playerSave.armor = 1;
        playerSave.Save(includeChildren: true);
        Remove(thing, collectArmorAudioSource);
        OnCollectArmor?.Invoke();
    }

    /// <summary>Only rings; whoever laid it out counts it.</summary>
    static void CollectCoin(Collider coin)
    {
        (coin.Object.Parent.OrNull() ?? coin.Object).Destroy(SecondsOfCoinSound);
        coin.Find<AudioSource>().OrNull()?.Play();
        if (coin.TryFind(out MeshRenderer? mesh))
            mesh.Enabled = false;
        // With mesh and collider off, the coin is unseen and can't be touched again during the
        // second before it is destroyed.
        coin.Enabled = false;
    }

    /// <summary>
    /// The sound comes from one of the collector's own sources, not from the thing, so it can play
    /// on after the thing is destroyed.
    /// </summary>
    static void Remove(Collider thing, AudioSource? sound)
    {
        thing.GetComponentSafe<CollectableItem>().OrNull()?.Collect();
        thing.Object.Destroy();
        sound.OrNull()?.Play();
    }
}
