namespace Content.People;

/// <summary>How people bleed, burn and die.</summary>
static class Mortality
{
    /// <param name="voice">With which he cries.</param>
    public static SceneObject Flammable(this SceneObject person, AudioSource voice)
    {
        var skins = person.Children.Where(child => child.TryFind<SkinnedMeshRenderer>(out _)).ToArray();
        person.AddAll(new DeathBloodManager(), new MeshManager(), new HumanFireManager
        {
            yellClips = person.Find<Throat>()!.yells, audioSource = voice, mesh = person, meshLods = skins,
        });
        return person;
    }

    /// <summary>
    /// For those who are used again: fire takes their skin, and their bones still lie in the street when they themselves are back in the
    /// pool.
    /// </summary>
    public static SceneObject LeavingBones(this SceneObject person)
    {
        person.Find<HumanFireManager>()!.muscle = Resources.Load<SceneObject>("Remains/Muscles");
        return person.With(new SkeletonEmitter
        {
            mapping = Resources.Load<SkeletonMappingAsset>("Settings/Skeletons"),
            fireParent = HumanSkeleton.BonesBelow(person)[(int)HumanBone.Chest],
        });
    }
}
