namespace App.Player.SkeletonEffect;

/// <summary>Leaves a skeleton in the place of a person whom fire, acid, a beam or electricity killed.</summary>
public sealed class SkeletonEmitter : Component, IResetable
{
    public SkeletonMappingAsset? mapping;

    /// <summary>Where the smouldering hangs.</summary>
    public SceneObject? fireParent;

    public void StartEmitProccess(bool isAcid) => StartEmitProccess(isAcid ? DamageTypes.Acid : DamageTypes.Burn);

    public void StartEmitProccess(int damageType) { } // open

    public void Emit() { } // open

    public void ResetStates() { } // open
}
