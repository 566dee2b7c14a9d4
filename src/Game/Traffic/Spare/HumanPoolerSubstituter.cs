namespace App.Spawn;

/// <summary>Puts a scene's own people, who are its children, in the place of the common ones.</summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class HumanPoolerSubstituter : Component
{
    [Authored] EnemyType m_EnemyType;

    public EnemyType EnemyType { get => m_EnemyType; set => m_EnemyType = value; }

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.EnemyPooler.OnAwake, this, Substitute);
    }

    void Substitute(object? sender, object? data)
    {
        if (((sender as EnemyPooler).OrNull()?.GetPooler(m_EnemyType)).OrNull() is not { } pooler)
            return;
        foreach (var human in FindAllBelow<Resetor>())
            pooler.SubstituteItem(human);
    }
}
