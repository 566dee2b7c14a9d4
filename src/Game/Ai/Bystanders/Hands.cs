namespace App.AI;

/// <summary>What one person has about him for a while, from the pool and back.</summary>
sealed class Hands(AbstractAIScript person)
{
    readonly Animator? animator = person.ComponentsRoot.FindBelow<Animator>();
    readonly SmartPooler? pooler = ServiceLocator.Get<SmartPooler>();
    readonly List<Held> things = new(2);

    public bool AreEmpty => things.Count == 0;

    public void Take(Held template)
    {
        if (!pooler.Exists() || Bone(template.on).OrNull() is not { } bone)
            return;
        var thing = pooler.Pop(template.Object, bone.Position, bone.Rotation);
        thing.SetParent(bone.Object);
        thing.Transform.SetLocalPose(template.Transform.LocalPosition, template.Transform.LocalRotation);
        things.Add(thing.Find<Held>()!);
    }

    /// <summary>Somebody else snatches all of it.</summary>
    public void LoseTo(Hands thief)
    {
        foreach (var thing in things)
            if (thing.Exists() && thief.Bone(HumanBone.RightHand).OrNull() is { } hand)
            {
                thing.Object.SetParent(hand.Object);
                thing.Transform.SetLocalPose(thing.inHand, Quaternion.Identity);
                thief.things.Add(thing);
            }
        things.Clear();
    }

    /// <param name="isFrightened">Then they open, if there is somebody to see it; else all goes into a pocket.</param>
    public void Empty(bool isFrightened)
    {
        var fall = isFrightened && things.Count > 0 && PlayerView.Sees(person.ComponentsRoot.Position);
        foreach (var thing in things)
            if (!thing.Exists())
                continue;
            else if (fall)
                thing.LetGo(Maths.Flat(Chance.InsideSphere()) + Vector3.UnitY);
            else
                thing.Find<Poolable>().OrNull()?.Push();
        things.Clear();
    }

    Transform? Bone(HumanBone bone) => animator.OrNull()?.GetBone(bone);
}
