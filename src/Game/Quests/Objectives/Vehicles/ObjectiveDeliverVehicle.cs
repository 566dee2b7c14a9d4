using System.Text;

namespace App.Quests;

/// <summary>Bring vehicles into the trigger of this object and leave them there.</summary>
public sealed class ObjectiveDeliverVehicle : GameplayObjective
{
    public DeliveryData[] deliveryData = [];

    /// <summary>Metres from the hero at which one that he has left and doesn't see is taken away.</summary>
    public float destroyDistance = 10;

    readonly List<DeliveryData> list = new(8);
    readonly List<VehicleComponents> delivered = new(4);
    VehicleComponents? candidate;

    protected override void OnActivated()
    {
        list.Clear();
        foreach (var row in deliveryData)
            list.Add(new() { VehicleType = row.VehicleType, Amount = row.Amount });
        ShowList();
    }

    protected override void OnReset()
    {
        candidate = null;
        list.Clear();
    }

    /// <summary>What he has left here for a quest that he gave up can be driven again.</summary>
    protected override void OnDeactivated()
    {
        foreach (var vehicle in delivered)
            vehicle.OrNull()?.IsLocked = false;
        delivered.Clear();
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (candidate.Exists() || contact.Other.Object.Layer != Layers.Impact
            || !contact.Other.TryFindAbove(out VehicleComponents? vehicle))
            return;
        if (vehicle.Driver.Exists() && vehicle.Driver == Player.Transform && RowOf(vehicle) is not null)
            candidate = vehicle;
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (candidate.Exists() && contact.Other.Object.Layer == Layers.Impact && contact.Other.Object.IsBelow(candidate.Object))
            candidate = null;
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (candidate.Exists() && !candidate.Driver.Exists())
            Accept(candidate);
        TakeAway();
    }

    /// <summary>Nobody gets in any more.</summary>
    void Accept(VehicleComponents vehicle)
    {
        candidate = null;
        vehicle.IsLocked = true;
        delivered.Add(vehicle);
        var row = RowOf(vehicle)!;
        row.Delivered++;
        if (row.Delivered == row.Amount)
            list.Remove(row);
        ShowList();
        if (list.Count > 0)
            return;
        // He has just got off the last one, and would see it vanish. Each waits by itself, for the objective ends here.
        foreach (var one in delivered)
            if (one.Exists())
                one.Object.AddUniqueComponent<GoneUnseen>();
        delivered.Clear();
        Finish();
    }

    /// <summary>Behind the player's back.</summary>
    void TakeAway()
    {
        if (delivered.Count == 0 || ServiceLocator.GetCamera().OrNull() is not { } eye)
            return;
        for (var i = delivered.Count - 1; i >= 0; i--)
        {
            var way = delivered[i].Exists() ? delivered[i].Transform.Position - Player.Transform!.Position : Vector3.Zero;
            if (delivered[i].Exists() && (way.Length() < destroyDistance || Vector3.Dot(way, eye.Transform.Forward) > 0))
                continue;
            delivered[i].OrNull()?.Object.Destroy();
            delivered.RemoveAt(i);
        }
    }

    DeliveryData? RowOf(VehicleComponents vehicle)
    {
        foreach (var row in list)
            if (row.VehicleType == vehicle.type)
                return row;
        return null;
    }

    void ShowList()
    {
        var text = new StringBuilder(shortDescriptionOrg);
        if (shortDescriptionOrg != "")
            text.Append("\n\r");
        foreach (var row in list)
            text.Append($"{row.Delivered}/{row.Amount} {row.VehicleType}\n");
        SetShortDescription(text.ToString());
    }
}
