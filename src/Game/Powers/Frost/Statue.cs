namespace App.Powers;

/// <summary>Hangs on somebody or something that is a statue now, of ice or of stone, or was one once.</summary>
public abstract class Statue : Component, IResetable
{
    /// <summary>Seconds for which it stands.</summary>
    public float frozenWaitTime = 2.5f;

    /// <summary>What it is of.</summary>
    public Material? stoneMaterial;
    public SceneObject? freezeFX, shatterFX;

    StoneLook look = null!;
    Body? body;
    RigidbodyHelper? figure;
    RagdollHelper? ragdoll;
    RagdollInteractor? recovery;
    Animator? animator;
    NavigationAgent? agent;
    bool isHeld, wasKinematic;

    public bool IsFrozen { get; private set; }

    protected SceneObject Target { get; private set; } = null!;

    protected bool IsVehicle { get; private set; }

    protected bool IsPlayer => Target.Tag == Tags.Player;

    /// <summary>Of whatever it may be.</summary>
    public static bool Is(SceneObject target)
    {
        foreach (var statue in target.FindAllBelow<Statue>())
            if (statue.IsFrozen)
                return true;
        return false;
    }

    /// <summary>Somebody else gets this body, or somebody has brought him back.</summary>
    public void ResetStates()
    {
        if (IsFrozen)
            Release();
    }

    protected void Prepare(SceneObject target)
    {
        (Target, IsVehicle) = (target, target.TryFind(out VehicleComponents? _));
        (body, figure, agent) = (target.Find<Body>(), target.Find<RigidbodyHelper>(), target.Find<NavigationAgent>());
        (animator, ragdoll, recovery) = (target.Find<Animator>(), target.Find<RagdollHelper>(), target.Find<RagdollInteractor>());
        look = new(target, this);
        freezeFX.SetActiveSafe(false);
        shatterFX.SetActiveSafe(false);
        target.Find<Resetor>().OrNull()?.Add(this);
    }

    protected void Freeze()
    {
        IsFrozen = true;
        Wear(stoneMaterial);
        freezeFX.SetActiveSafe(true);
        shatterFX.SetActiveSafe(false);
        Hold(true);
    }

    protected virtual void Release()
    {
        IsFrozen = false;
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
        if (IsVehicle)
            return;
        // Whom a car has thrown down meanwhile doesn't stand there again.
        var isUp = !isHeld && ragdoll.OrNull() is not { VeryRagdolled: true };
        animator.OrNull()?.Enabled = isUp;
        if (IsPlayer)
            return;
        agent.OrNull()?.Enabled = isUp;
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
        if (!body.Exists())
            return;
        if (isHeld)
            wasKinematic = body.isKinematic;
        body.isKinematic = isHeld || wasKinematic;
    }
}
