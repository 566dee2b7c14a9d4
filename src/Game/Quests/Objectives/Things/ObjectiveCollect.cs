namespace App.Quests;

/// <summary>Pick up everything that lies below this object. What lies there is the pattern for what the player finds.</summary>
public sealed class ObjectiveCollect : GameplayObjective
{
    /// <summary>Which one this is, where several have to be found one after the other, and of how many. Its line tells both.</summary>
    public int number = 1, total = 1;

    /// <summary>Metres from the middle of his vehicle: whoever sits in it touches nothing.</summary>
    const float AtTheWheel = 2.5f;

    readonly List<CollectableItem> itemsToCollect = new(16);
    CollectableItem[] templates = [];

    protected override void OnInitialized()
    {
        templates = [.. FindAllBelow<CollectableItem>(includeInactive: true)];
        foreach (var template in templates)
            template.Object.Active = true;
    }

    protected override void OnActivated()
    {
        ShowCount(number, total);
        itemsToCollect.Clear();
        foreach (var template in templates)
        {
            var item = template.Instantiate(template.Transform.Position, template.Transform.Rotation, Object);
            // It waits for as long as it takes.
            item.autoDestroyTime = 0;
            item.Collected += OnCollected;
            item.Object.Active = true;
            itemsToCollect.Add(item);
            template.Object.Active = false;
        }
    }

    /// <summary>What something else has taken out of the world is not looked for.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if ((Player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { } vehicle)
            PickUpFrom(vehicle);
        if (itemsToCollect.RemoveAll(static item => !item.Exists()) > 0)
            FinishWhenAllAreFound();
    }

    protected override void OnDeactivated()
    {
        for (var i = itemsToCollect.Count - 1; i >= 0; i--)
        {
            var item = itemsToCollect[i];
            itemsToCollect.RemoveAt(i);
            if (!item.Exists())
                continue;
            item.Collected -= OnCollected;
            item.Object.Destroy();
        }
    }

    protected override bool OnValidate() => base.OnValidate() && FindAllBelow<CollectableItem>(includeInactive: true).Count > 0;

    void PickUpFrom(VehicleComponents vehicle)
    {
        for (var i = itemsToCollect.Count - 1; i >= 0; i--)
            if (itemsToCollect[i] is var item && item.Exists()
                && Vector3.Distance(item.Transform.Position, vehicle.Transform.Position) < AtTheWheel)
                Player.ItemsCollector.OrNull()?.PickUp(item);
    }

    void OnCollected(CollectableItem item)
    {
        item.Collected -= OnCollected;
        itemsToCollect.Remove(item);
        FinishWhenAllAreFound();
    }

    void FinishWhenAllAreFound()
    {
        if (itemsToCollect.Count == 0)
            Finish();
    }
}
