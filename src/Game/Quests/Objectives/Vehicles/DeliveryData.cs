namespace App.Quests;

/// <summary>So many vehicles of one type.</summary>
public sealed class DeliveryData
{
    public VehicleType VehicleType;
    public int Amount, Delivered;
}
