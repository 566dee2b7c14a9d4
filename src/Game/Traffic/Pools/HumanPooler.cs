namespace App.Spawn;

/// <summary>One kind of people, below this object when the scene begins.</summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class HumanPooler : Pooler<Resetor>
{
    public override Resetor? Pop()
    {
        var human = base.Pop();
        human.OrNull()?.ResetStates();
        return human;
    }

    /// <summary>Those who stand free in the scene, or everybody.</summary>
    public void GetSpawned(List<Resetor> into, bool includeHumansInOtherObjects)
    {
        foreach (var human in AllItems)
            if (human.Exists() && (includeHumansInOtherObjects || !human.Object.Parent.Exists()))
                into.Add(human);
    }
}
