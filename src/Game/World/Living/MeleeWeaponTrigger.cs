/*
 * Passes trigger contacts on as two events, for the first touch and for lasting ones, with the
 * touched collider first and the weapon's own second.
 */
namespace App.Util;

/// <summary>Tells a melee weapon what its blade touches.</summary>
public sealed class MeleeWeaponTrigger : Component
{
    public delegate void TriggerEnterEventHandler(Collider other, Collider weapon);

    public event TriggerEnterEventHandler? _OnTriggerEnter;

    public event TriggerEnterEventHandler? _OnTriggerStay;

    protected override void OnTriggerEnter(Contact contact) => _OnTriggerEnter?.Invoke(contact.Other, contact.Own);

    protected override void OnTriggerStay(Contact contact) => _OnTriggerStay?.Invoke(contact.Other, contact.Own);
}
