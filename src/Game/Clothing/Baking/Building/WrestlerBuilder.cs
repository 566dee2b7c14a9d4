namespace App.Clothing;

/// <summary>Hangs models on one skeleton. Every build begins anew.</summary>
public abstract class WrestlerBuilder(SceneObject skeleton) : IWrestlerBuilder
{
    const string kRootName = "RootItems";

    /// <summary>Bones that differ between short and tall people.</summary>
    const string kRightUpLeg = nameof(HumanBone.RightUpperLeg), kLeftUpLeg = nameof(HumanBone.LeftUpperLeg);
    const string kRightArm = nameof(HumanBone.RightUpperArm), kLeftArm = nameof(HumanBone.LeftUpperArm);

    /// <summary>Carries the hips, so that the animator doesn't mind when it is moved.</summary>
    public const string kJoints = "Joints";

    /// <summary>Metres from the ground to the hips.</summary>
    const float KSkeletonHalfHeight = 0.9f;

    Dictionary<string, SceneObject>? cacheBones;

    /// <summary>Of the latest build.</summary>
    protected SceneObject Root { get; private set; } = null!;

    public void Build(CustomInfo info)
    {
        Destroy();
        Root = new(kRootName);
        Assemble(info);
        Root.SetParent(skeleton, keepWorldPose: false);
    }

    public virtual void Destroy()
    {
        foreach (var child in skeleton.Children.ToArray())
            if (child.Name == kRootName && child.Active)
            {
                child.Active = false;
                child.Destroy();
            }
    }

    /// <summary>Adds everything to the root.</summary>
    protected abstract void Assemble(CustomInfo info);

    protected SceneObject? FindBone(string name) => (cacheBones ??= Bones()).GetValueOrDefault(name);

    /// <summary>The model as it sits on this skeleton, in the shape that the item gives it.</summary>
    protected SceneObject? CombineMesh(string path, CustomizationItem item)
    {
        if (Resources.Load<SceneObject>(path).OrNull() is not { } model)
        {
            Log.Error($"MeshUtil.CombineMesh:{path} is not found.");
            return null;
        }
        var combined = new SceneObject(path);
        foreach (var source in model.FindAllBelow<SkinnedMeshRenderer>(includeInactive: true))
            combined.Children.Add(ProcessSkinnedMeshRenderer(source, item.blendShapeWeight));
        Root.Children.Add(combined);
        return combined;
    }

    /// <summary>Somebody taller has longer legs and thicker arms, and the same head.</summary>
    protected void ChangeCharactereHeight(float heightRatio)
    {
        if (FindBone(kRightUpLeg).OrNull() is not { } right || FindBone(kLeftUpLeg).OrNull() is not { } left
            || FindBone(kJoints).OrNull() is not { } joints)
            return;
        joints.Transform.LocalPosition += Vector3.UnitY * ((heightRatio - right.Transform.LocalScale.Y) * KSkeletonHalfHeight);
        left.Transform.LocalScale = right.Transform.LocalScale = new(1, heightRatio, 1);
        foreach (var arm in (ReadOnlySpan<string>)[kRightArm, kLeftArm])
            FindBone(arm).OrNull()?.Transform.LocalScale = new(heightRatio, 1, heightRatio);
    }

    SceneObject ProcessSkinnedMeshRenderer(SkinnedMeshRenderer source, float[] weights) => new(source.Object.Name)
    {
        Layer = Layers.Player,
        Components =
        {
            new SkinnedMeshRenderer
            {
                mesh = source.mesh?.Shaped(weights), materials = source.materials, castsShadow = source.castsShadow, reach = source.reach,
                bones = Array.ConvertAll(source.bones, bone => FindBone(bone.Name)!),
            },
        },
    };

    /// <summary>
    /// By name. What the hands hold is no part of the body. Nobody looks for the small things that hang on bones, so they may be named
    /// alike.
    /// </summary>
    Dictionary<string, SceneObject> Bones()
    {
        var bones = new Dictionary<string, SceneObject>();
        Add(skeleton);
        return bones;

        void Add(SceneObject bone)
        {
            if (!bone.Active || bone.Tag == Tags.SkeletonWeaponHolder)
                return;
            bones.TryAdd(bone.Name, bone);
            foreach (var child in bone.Children)
                Add(child);
        }
    }
}
