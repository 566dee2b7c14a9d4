namespace App.Weapons;

/// <summary>Weapons that come in pairs: the second one goes into the left hand.</summary>
static class SecondBlade
{
    /// <summary>What hangs on the left hand of everybody who can hold one.</summary>
    public const string SlotName = "WeaponSlot";

    public static void PutIntoHand(Transform? blade, SceneObject? holder, string slotName, SceneObject first)
    {
        if (!blade.Exists()
            || (holder.OrNull()?.Find<Animator>().OrNull()?.GetBone(HumanBone.LeftHand)).OrNull() is not { } hand)
            return;
        foreach (var slot in hand.Object.Children)
        {
            if (slot.Name != slotName)
                continue;
            blade.Object.SetParent(slot, keepWorldPose: false);
            blade.SetLocalPose(Vector3.Zero, Quaternion.Identity);
            blade.Object.AddUniqueComponent<WeaponPair>().SetWeaponPair(first);
            return;
        }
    }
}
