/*
 * A collectable that also carries its reward as money and currency type.
 */
namespace App.Save;

public interface ICollectableCurrency : ICollectableItem
{
    RewardBaseData RewardBaseData { get; }
}
