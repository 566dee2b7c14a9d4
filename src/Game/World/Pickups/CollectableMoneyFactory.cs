namespace App.Util;

/// <summary>Makes the money that people drop. Callers put it where it belongs.</summary>
public sealed class CollectableMoneyFactory : Component
{
    public SceneObject template = null!;

    public CollectableMoney Create(int value)
    {
        var money = template.Instantiate().Find<CollectableMoney>()!;
        money.value = value;
        money.Object.Active = true;
        return money;
    }
}
