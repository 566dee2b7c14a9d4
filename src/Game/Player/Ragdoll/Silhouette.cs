namespace App.Player;

/// <summary>Lets bullets find the limbs of somebody who sits, crawls or gets up, and so isn't where his own capsule stands.</summary>
public sealed class Silhouette : Component
{
    /// <summary>One for each of the <see cref="bones"/>.</summary>
    public Collider[] limbs = [];
    public Transform[] bones = [];

    /// <summary>Metres above the soles where the head of somebody upright is at least, and from there to the side at most.</summary>
    const float Upright = 1.35f, Aside = 0.2f;

    /// <summary>Seconds between two looks at where his bones are: a city is full of people who sit.</summary>
    const float Pause = 0.1f;

    Transform head = null!;
    RagdollHelper ragdoll = null!;
    float nextLook;

    protected override void OnCreated()
    {
        head = this.GetComponentSafe<Animator>()!.GetBone(HumanBone.Head)!;
        ragdoll = this.GetComponentSafe<RagdollHelper>()!;
    }

    protected override void OnFrame()
    {
        if (Time.Now < nextLook)
            return;
        nextLook = Time.Now + Pause;
        // Whoever rides is hit as a part of what carries him, and a limp body limb by limb anyway.
        var isShown = !IsUpright() && !VehicleComponents.IsAboard(Object) && !ragdoll.VeryRagdolled;
        if (isShown || limbs[0].Enabled)
            Show(isShown);
    }

    bool IsUpright()
    {
        var way = head.Position - Transform.Position;
        return way.Y > Upright && Maths.Flat(way).LengthSquared() < Aside * Aside;
    }

    void Show(bool isShown)
    {
        for (var i = 0; i < limbs.Length; i++)
        {
            limbs[i].Enabled = isShown;
            limbs[i].Transform.SetPose(bones[i].Position, bones[i].Rotation);
        }
    }
}
