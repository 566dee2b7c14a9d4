namespace App.Player;

/// <summary>Takes up what the hero touches.</summary>
public sealed class ItemsCollector : Component
{
    public const float HEAL_BOX_HEAL_AMOUNT = 150;

    public AudioSource? moneyAudioSource, healAudioSource, collectArmorAudioSource;

    /// <summary>With the health that it gave.</summary>
    public event Action<float>? OnCollectHealBox;

    public event Action? OnCollectArmor;

    public event Action<CollectableItem>? OnItemCollected;

    public void CollectCollectableItem(Collider collider) // open
    {
        OnCollectHealBox?.Invoke(HEAL_BOX_HEAL_AMOUNT);
        OnCollectArmor?.Invoke();
        OnItemCollected?.Invoke(null!);
    }
}
