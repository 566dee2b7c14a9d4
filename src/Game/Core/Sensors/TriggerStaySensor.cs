namespace App.Core;

/// <summary>Tells in every physics step who is inside its collider.</summary>
public sealed class TriggerStaySensor : Component
{
    public event Action<Collider>? Stay;

    protected override void OnTriggerStay(Contact contact) => Stay?.Invoke(contact.Other);
}
