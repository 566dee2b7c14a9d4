namespace App.Minigames.HairDressing;

/// <summary>Puts wishes into the heads of customers.</summary>
public sealed class CustomerRequirementProvider : SalonPart
{
    /// <summary>Seconds.</summary>
    public int waitingTime = 60;

    /// <summary>Any haircut of the level but the one that he has.</summary>
    public CustomerRequirement GetRequirement(Customer customer)
    {
        var choices = customer.ClothesManager.AvailableItems.FindAll(static item => !item.IsWeared);
        return new(Chance.Of(choices).hairDefinition, waitingTime);
    }
}
