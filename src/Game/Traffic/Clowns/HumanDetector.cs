/*
 * Sorts trigger contacts into three callbacks while IsActive is on. A contact is tested as walker,
 * then as ride, then as ragdoll, and the first match ends the search, so one contact raises one
 * callback at most.
 */
using System.Diagnostics.CodeAnalysis;

namespace App.Traffic;

/// <summary>Tells whom the vehicle touches: people on foot, what others ride, and whoever lies there.</summary>
public sealed class HumanDetector : Component
{
    public bool IsActive { get; set; }

    /// <summary>
    /// A plain delegate property: assigning it replaces the previous handler.
    /// </summary>
    public Action<SceneObject>? HumanDetected { get; set; }

    public Action<SceneObject>? StreetVehicleDetected { get; set; }

    public Action<SceneObject>? HumanRagdollDetected { get; set; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsActive)
            return;
        // Reordering these tests changes who handles a contact that fits several masks.
        if (IsDetectTypes(contact.Other, WhoIs.Masks.AllHumans, out var human))
            HumanDetected?.Invoke(human);
        else if (IsDetectTypes(contact.Other, WhoIs.Masks.AllStreetVehicles, out var ride))
            StreetVehicleDetected?.Invoke(ride);
        else if (IsDetectTypes(contact.Other, WhoIs.Masks.AllRagdollableHumans, out var fallen))
            HumanRagdollDetected?.Invoke(fallen);
    }

    static bool IsDetectTypes(Collider other, WhoIsItemDefinition[] mask, [NotNullWhen(true)] out SceneObject? found) =>
        (found = WhoIs.Resolve(other, mask).GameObject).Exists();
}
