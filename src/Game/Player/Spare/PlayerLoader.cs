namespace App.Player;

/// <summary>Tells of a hero who was built without an inventory.</summary>
public sealed class PlayerLoader : Component
{
    protected override void OnFirstFrame() => this.GetComponentSafe<WeaponInventory>();
}
