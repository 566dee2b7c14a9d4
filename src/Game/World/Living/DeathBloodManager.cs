namespace App.Util;

/// <summary>Shows the blood of a character who dies.</summary>
public sealed class DeathBloodManager : Component, IResetable
{
    /// <summary>Metres above the feet.</summary>
    const float Height = 1;

    public void ResetStates() { }

    protected override void OnCreated()
    {
        if (TryFind(out Health? health))
            health.OnDie += ShowBlood;
    }

    void ShowBlood(SceneObject? killer, int damageType) =>
        EffectsManager.ShowOn(Object, SettingsManager.GameSettings.Effects.HumanLargeBloodEffect, Vector3.UnitY * Height);
}
