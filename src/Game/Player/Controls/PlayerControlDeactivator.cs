namespace App.Util;

/// <summary>Takes the control of the hero away from the player as soon as it wakes.</summary>
public sealed class PlayerControlDeactivator : Component
{
    protected override void OnCreated()
    {
        if (ServiceLocator.Get<PlayerController>(showError: true).OrNull() is { } hero)
            hero.controlled = false;
    }
}
