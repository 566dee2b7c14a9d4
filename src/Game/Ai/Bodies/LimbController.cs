namespace App.AI;

/// <summary>Lets a person lose limbs, and gives them back in the next life.</summary>
public sealed class LimbController : Component, IResetable
{
    public SceneObject? bloodPrefab;
    public SceneObject? headPrefab;
    public SceneObject? leftHandPrefab;
    public SceneObject? rightHandPrefab;
    public SceneObject? leftLegPrefab;
    public SceneObject? rightLegPrefab;
    public AudioClip[] groundHitClips = [];

    public void CutBonePart(HumanBone boneToCut, SceneObject? aggresor, Vector3 forceVector, bool playFleshGroundHitSounds,
        bool displayBoneBlood) { } // open

    public void CutBonePart(HumanBone boneToCut, SceneObject? aggresor, bool playFleshGroundHitSounds, bool displayBoneBlood) =>
        CutBonePart(boneToCut, aggresor, Vector3.Zero, playFleshGroundHitSounds, displayBoneBlood);

    /// <summary>A transform that belongs to no limb cuts nothing.</summary>
    public void CutBonePart(Transform boneCutTransform, SceneObject? aggresor, bool playFleshGroundHitSounds) { } // open

    public void ExplosionDead(SceneObject? aggresor) { } // open

    /// <summary>Swells the chest a little more; true when the body bursts.</summary>
    public bool InflateToDead(float strenght, SceneObject? aggresor) => false; // open

    public void StartDeathTimer(float time) { } // open

    public void StartActions(ActionType actionType, float actionTimerPause, SceneObject? aggresor) { } // open

    public void TryDoLongScream(bool bOnlyIfNotPlaying) { } // open

    public bool DoesExistBone(HumanBone bone) => GetBoneTransform(bone).Exists();

    public bool IsCorrectBone(HumanBone bone) => false; // open

    public bool IsPossibleCutBone(HumanBone bone) => false; // open

    public bool IsTransformHand(Transform transform) => false; // open

    public bool IsTransformLeg(Transform transform) => false; // open

    public bool IsTransformHead(Transform transform) => false; // open

    public Transform? GetBoneTransform(HumanBone bone) => null; // open

    /// <summary>Not without the right hand.</summary>
    public bool CanShot() => true; // open

    public void PlayFleshHitGroundSound(Collider other) { } // open

    public void ResetStates() { } // open
}
