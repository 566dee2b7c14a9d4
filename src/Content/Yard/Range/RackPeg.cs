namespace Content.Yard.Range;

/// <summary>Gives the hero one weapon, and more rounds whenever he comes back for it.</summary>
sealed class RackPeg : Component
{
    public GunType gunType;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.Player || !contact.Other.TryFind(out WeaponInventory? inventory))
            return;
        if (SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(gunType) is not { } item)
        {
            // No shop has it and no bag has room for it: he holds it until he takes another one.
            inventory.SetControllers(GunType.Unknown);
            contact.Other.Find<ShotController>()!.gunType = gunType;
            return;
        }
        ServiceLocator.Get<CollectServices>().OrNull()?.Collect(item, isSaveEntity: true);
        inventory.SwitchWeapon(item);
    }
}
