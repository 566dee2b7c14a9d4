/*
 * Makes the skeletons that replace a person, plain, burned, acid or electrified, and the skinned
 * body that burns before that. Mapping gathers the skeletons and their fires in one asset, by the
 * paths of the Template attributes below. Each skeleton starts in Body, which joins ragdoll, bone
 * mesh and pooling; the variants then add their effects on top. They rely on the order of children
 * that Body sets up.
 */
namespace Content.People.Remains;

/// <summary>What fire, acid, electricity and beams leave of a person.</summary>
static class Skeletons
{
    /// <summary>Seconds until it goes back to its pool.</summary>
    const float Lying = 25;

    [Asset("Settings/Skeletons")]
    static SkeletonMappingAsset Mapping() => new()
    {
        skeletonPrefab = Load("Remains/Skeleton"), burnedSkeletonPrefab = Load("Remains/BurnedSkeleton"),
        greenSkeletonPrefab = Load("Remains/AcidSkeleton"), electrifiedSkeletonPrefab = Load("Remains/ElectrifiedSkeleton"),
        skeletonFirePrefab = Load("Effects/SkeletonFire"), greenSkeletonFirePrefab = Load("Effects/SkeletonAcid"),
        items = [.. HumanSkeleton.ParentsFirst.Select(bone => new SkeletonMappingItem(bone, Quaternion.Identity))],
    };

    [Template("Remains/Skeleton")]
    static SceneObject Plain() => Body("Skeleton", Palette.Chalk.Darker(0.06f));

    [Template("Remains/BurnedSkeleton")]
    static SceneObject Burned()
    {
        // The effect needs the object that carries the bone mesh, which is the second child made
        // by Body. The fire is added behind it, so index 1 still means the bones.
        var skeleton = Body("Burned skeleton", Palette.Ink.Lighter(0.06f));
        var fire = Load("Effects/HumanSmallFire")!.Copy();
        var updater = fire.Find<PSMeshRendererUpdater>()!;
        updater.Skeleton = true;
        skeleton.Children.Add(fire);
        skeleton.Components.Add(new RedSkeletonEffect
        {
            meshUpdater = updater, EffectMesh = skeleton.Children[1], Audio = fire.Find<AudioSource>(),
            Fire = [Flames(fire, "Flames"), Flames(fire, "Embers")],
        });
        return skeleton;
    }

    [Template("Remains/AcidSkeleton")]
    static SceneObject Acid() => Body("Acid skeleton", Palette.Green.Lighter(0.2f)).With(new RedSkeletonEffect { IsAcid = true });

    [Template("Remains/ElectrifiedSkeleton")]
    static SceneObject Electrified()
    {
        var skeleton = Body("Electrified skeleton", Palette.Chalk);
        var flashes = Load("Effects/HumanElectricity")!.Copy();
        var updater = flashes.Find<PSMeshRendererUpdater>()!;
        updater.Skeleton = true;
        // The copied effect is set to start by itself as soon as the skeleton is enabled.
        foreach (var system in flashes.FindAllBelow<ParticleSystem>())
            system.playOnEnable = true;
        skeleton.Children.Add(flashes);
        return skeleton.With(new ElectrifiedSkeletonEffect { meshUpdater = updater, effectMesh = skeleton.Children[1] });
    }

    /// <summary>Without its skin, until the fire is out.</summary>
    [Template("Remains/Muscles")]
    static SceneObject Muscles()
    {
        var flesh = Palette.Red.Darker(0.38f);
        // Arms at 1.08 thicken the forearms by 8 percent but the top of the arm only by the root
        // of that, about 4. The shoulder joints stay where Man has them.
        var body = new Figure(Physique.Man with { Arms = 1.08f }, flesh, 1, Faces.Man(flesh.Lighter(0.08f), flesh)).Build("Muscles");
        return body.With(new MuscleBodySetUp { meshRendererGO = body });
    }

    /// <summary>
    /// Looks only at direct children, and throws if none has the name, so the parts of the fire
    /// effect must keep theirs.
    /// </summary>
    static ParticleSystem Flames(SceneObject fire, string name) =>
        fire.Children.First(part => part.Name == name).Find<ParticleSystem>()!;

    /// <summary>Falls limp at once.</summary>
    static SceneObject Body(string name, Color bone)
    {
        var hips = RagdollParts.AddTo(HumanSkeleton.Build());
        // A living person gets the same ragdoll parts in Person.Alive but is moved by his own
        // body. Here nothing else carries the bones, so physics has to move them from the start.
        foreach (var part in hips.FindAllBelow<Body>())
            part.isKinematic = false;
        // Without these the loose bones would fall through the ground.
        foreach (var collider in hips.FindAllBelow<Collider>())
            collider.Enabled = true;
        // The hips must stay the first child and the mesh the second, because the effects above
        // fetch the mesh by index. The renderer uses the very bones that the ragdoll moves.
        var skeleton = new SceneObject(name)
        {
            Tag = Tags.Skeleton,
            Components = { new Poolable { autoPushTime = Lying }, new Skeleton { fireParent = hips } },
            Children =
            {
                hips, new SceneObject("Bones")
                {
                    Components = { new SkinnedMeshRenderer { mesh = Bones.Build(name, bone), bones = HumanSkeleton.BonesBelow(hips) } },
                },
            },
        };
        return skeleton;
    }

    static SceneObject? Load(string path) => Resources.Load<SceneObject>(path);
}
