namespace App.Spawn;

/// <summary>One kind of people, below this object when the scene begins.</summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class HumanPooler : Pooler<Resetor>, IFirstFilling
{
    /// <summary>People a frame while nobody sees the world.</summary>
    const int Haste = 3;

    static readonly HumanBone[] bonesThatHold = [HumanBone.RightHand, HumanBone.LeftHand, HumanBone.Chest, HumanBone.Head];

    int woken;

    public bool IsFilled => woken == AllItems.Count;

    /// <summary>
    /// At the beginning each is out for a moment, one after the other: what a person needs is found then, and nobody's first walk
    /// makes a long frame.
    /// </summary>
    protected override void OnFrame()
    {
        for (var i = LoadingScreen.CoversWorld ? Haste : 1; i > 0 && !IsFilled; i--)
            WakeNext();
    }

    void WakeNext()
    {
        var human = AllItems[woken++];
        if (!human.Exists())
            return;
        if (human.Object.ActiveInHierarchy || human.Object.Parent.OrNull() is not { } holder)
        {
            Meet(human);
            return;
        }
        Chance.Aside(woken, () =>
        {
            human.Object.SetParent(null);
            World.RunFirstFrames();
            human.ResetStates();
            Meet(human);
            human.Object.SetParent(holder);
        });
    }

    /// <summary>Everything that will once happen to him finds what it needs.</summary>
    static void Meet(Resetor human)
    {
        PhysicsRehearsal.Meet(human.Object);
        if (human.FindBelow<Animator>().OrNull() is not { } animator)
            return;
        animator.MeetListeners();
        foreach (var bone in bonesThatHold)
            animator.GetBone(bone).OrNull()?.Object.ExpectChildren(2);
    }

    public override Resetor? Pop()
    {
        var human = base.Pop();
        human.OrNull()?.ResetStates();
        return human;
    }

    /// <summary>Those who stand free in the scene, or everybody.</summary>
    public void GetSpawned(List<Resetor> into, bool includeHumansInOtherObjects)
    {
        foreach (var human in AllItems)
            if (human.Exists() && (includeHumansInOtherObjects || !human.Object.Parent.Exists()))
                into.Add(human);
    }
}
