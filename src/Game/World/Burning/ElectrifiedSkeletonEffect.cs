/*
 * Enabling refills a countdown and lays the updater's effect over the mesh; frames run it down,
 * and the one that uses it up clears the effect.
 */
namespace App.Player.SkeletonEffect;

/// <summary>Lets a skeleton crackle for a while.</summary>
public sealed class ElectrifiedSkeletonEffect : Component
{
    public SceneObject? effectMesh;
    public PSMeshRendererUpdater? meshUpdater;

    /// <summary>Seconds.</summary>
    public float effectDuration = 5;

    /// <summary>
    /// Seconds left; at zero or below, frames do nothing until the next enabling.
    /// </summary>
    float duration;

    protected override void OnEnabled()
    {
        duration = effectDuration;
        SetEffect(isOn: true);
    }

    protected override void OnFrame()
    {
        if (duration <= 0)
            return;
        duration -= Time.Delta;
        if (duration <= 0)
            SetEffect(isOn: false);
    }

    void SetEffect(bool isOn)
    {
        if (!meshUpdater.Exists())
            return;
        if (isOn)
        {
            // Undoes what the end of an earlier run switched off.
            meshUpdater.Object.Active = meshUpdater.Enabled = true;
            meshUpdater.UpdateMeshEffect(effectMesh);
            return;
        }
        meshUpdater.Clear();
        meshUpdater.Object.Active = meshUpdater.Enabled = false;
    }
}
