using App.Minigames.HairDressing;

namespace Content.Places.Salon.Customers;

/// <summary>Shows from afar who sits before a mirror and wants his hair cut.</summary>
sealed class WaitingMark : Component
{
    public SceneObject mark = null!;

    Customer? customer;

    /// <summary>Who only shows his hair has no wish.</summary>
    protected override void OnCreated() => customer = Find<Customer>();

    protected override void OnFrame() => mark.Active = customer.OrNull() is { IsWaiting: true, Chair: BarberChair };
}
