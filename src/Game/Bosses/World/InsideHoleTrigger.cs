namespace App.Bosses;

/// <summary>Below the mouth of a hole. The sea, which lies under the whole city, is not seen from here.</summary>
public sealed class InsideHoleTrigger : Component
{
    readonly List<Health> healthsInside = [];
    Renderer[] seaRenderers = [];

    protected override void OnCreated()
    {
        seaRenderers = [.. ServiceLocator.GetGameObjects(Tags.Water).Select(static water => water.Find<Renderer>())
            .Where(static sea => sea.Exists() && sea.Enabled)!];
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (PlayerOf(contact.Other).OrNull() is not { } player)
            return;
        ShowSea(false);
        healthsInside.AddUnique(player);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (PlayerOf(contact.Other).OrNull() is not { } player)
            return;
        ShowSea(true);
        healthsInside.Remove(player);
    }

    /// <summary>Whoever is inside when the hole closes never leaves it.</summary>
    protected override void OnDisabled()
    {
        if (healthsInside.Count > 0)
            OnPlayerRespawned();
    }

    public bool IsInside(Health health) => healthsInside.Contains(health);

    /// <summary>His senses reach farther than he does.</summary>
    static Health? PlayerOf(Collider collider) =>
        !collider.isTrigger && collider.FindAbove<Health>().OrNull() is { Object.Tag: Tags.Player } player ? player : null;

    void ShowSea(bool isShown)
    {
        foreach (var sea in seaRenderers)
            if (sea.Exists())
                sea.Enabled = isShown;
    }

    void OnPlayerRespawned()
    {
        ShowSea(true);
        healthsInside.Clear();
    }
}
