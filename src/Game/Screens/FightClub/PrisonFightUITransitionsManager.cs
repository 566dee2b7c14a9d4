namespace App.GUI;

/// <summary>Opens the fight club with its menu, and leaves the rest to the player.</summary>
[CreationOrder(WakeOrder.Screens + 1)]
public sealed class PrisonFightUITransitionsManager : UITransitionsManager
{
    protected override void OnCreated() => m_panelManager!.Init(this);
}
