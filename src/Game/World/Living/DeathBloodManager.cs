namespace App.Util;

/// <summary>Shows the blood of a character who dies, wherever a blow has thrown him, and while he flies on.</summary>
public sealed class DeathBloodManager : Component, IResetable
{
    Health? health;

    public void ResetStates() { }

    protected override void OnCreated()
    {
        if (TryFind(out health))
            health.OnDie += ShowBlood;
    }

    void ShowBlood(SceneObject? killer, int damageType) =>
        EffectsManager.ShowOn(health!.GetTargetBone().Object, SettingsManager.GameSettings.Effects.HumanLargeBloodEffect);
}
