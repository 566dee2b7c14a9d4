/*
 * Switches a jet's object and its sound together, as MechJetpack asks.
 */
namespace App.Vehicles;

/// <summary>One flame of a jetpack.</summary>
public sealed class JetControl : Component
{
    public bool IsActive { get; private set; }

    protected override void OnCreated() => SetIsActivet(IsActive);

    public void SetIsActivet(bool isActive)
    {
        // Set before the object, so that OnCreated, should activation trigger it, applies the new
        // state.
        IsActive = isActive;
        Object.Active = isActive;
        if (isActive)
            Find<AudioSource>().OrNull()?.Play();
        else
            Find<AudioSource>().OrNull()?.Stop();
    }
}
