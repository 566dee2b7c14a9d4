namespace App.Powers;

/// <summary>Hangs on somebody or something that is a statue now, of ice or of stone, or was one once.</summary>
public abstract class Statue : Component, IResetable
{
    /// <summary>Seconds for which it stands.</summary>
    public float frozenWaitTime = 2.5f;

    /// <summary>What it is of.</summary>
    public Material? stoneMaterial;
    public SceneObject? freezeFX, shatterFX;

    static readonly List<Statue> found = new(4);

    StoneLook look = null!;
    Body? rigidbody;
    RigidbodyHelper? figure;
    RagdollHelper? ragdollHelper;
    RagdollInteractor? recovery;
    Animator? animator;
    NavigationAgent? navmeshAgent;
    bool isHeld, wasKinematic;

    protected bool isFrozen { get; private set; }

    protected SceneObject rootNode { get; private set; } = null!;

    protected bool isVehicle { get; private set; }

    protected bool isPlayer => rootNode.Tag == Tags.Player;

    /// <summary>Of whatever it may be.</summary>
    public static bool Is(SceneObject target)
    {
        target.FindAllBelow(found);
        var isStatue = found.Exists(static statue => statue.isFrozen);
        found.Clear();
        return isStatue;
    }

    /// <summary>Somebody else gets this body, or somebody has brought him back.</summary>
    public void ResetStates()
    {
        if (isFrozen)
            Release();
    }

    protected void Prepare(SceneObject target)
    {
        (rootNode, isVehicle) = (target, target.TryFind(out VehicleComponents? _));
        (rigidbody, figure, navmeshAgent) = (target.Find<Body>(), target.Find<RigidbodyHelper>(), target.Find<NavigationAgent>());
        (animator, ragdollHelper, recovery) = (target.Find<Animator>(), target.Find<RagdollHelper>(), target.Find<RagdollInteractor>());
        Object.SetParent(target);
        Transform.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        freezeFX.SetActiveSafe(false);
        shatterFX.SetActiveSafe(false);
        target.Find<Resetor>().OrNull()?.Add(this);
    }

    protected void Freeze()
    {
        isFrozen = true;
        // Anew each time: the hero may have changed his clothes.
        look = new(rootNode, this);
        Wear(stoneMaterial);
        freezeFX.SetActiveSafe(true);
        shatterFX.SetActiveSafe(false);
        Hold(true);
    }

    protected virtual void Release()
    {
        isFrozen = false;
        Hold(false);
        freezeFX.SetActiveSafe(false);
        look.TakeOff();
    }

    protected void Wear(Material? surface) => look.Wear(surface!);

    protected void Hold(bool isHeld)
    {
        if (this.isHeld == isHeld)
            return;
        this.isHeld = isHeld;
        HoldBody();
        if (isVehicle)
            return;
        // Whom a car has thrown down meanwhile doesn't stand there again.
        var isUp = !isHeld && ragdollHelper.OrNull() is not { VeryRagdolled: true };
        animator.OrNull()?.Enabled = isUp;
        if (isPlayer)
            return;
        navmeshAgent.OrNull()?.Enabled = isUp;
        recovery.OrNull()?.standUpBlocked = isHeld;
    }

    /// <summary>Others hold people, too: the ground on which they lie, or a seat.</summary>
    void HoldBody()
    {
        if (figure.Exists())
        {
            figure.SetKinematic(isHeld, this);
            return;
        }
        if (!rigidbody.Exists())
            return;
        if (isHeld)
            wasKinematic = rigidbody.isKinematic;
        rigidbody.isKinematic = isHeld || wasKinematic;
    }
}
