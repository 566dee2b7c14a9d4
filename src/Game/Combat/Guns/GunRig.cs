namespace App.Weapons;

/// <summary>
/// The point at the shoulder about which a gun is raised and lowered. It looks where the player aims, and every shot kicks it. Who leans
/// forward takes it along, or his head would go into the gun.
/// </summary>
public sealed class GunRig : Component
{
    const float SteepestAim = 55;

    /// <summary>Metres and degrees by which a shot throws it back and up.</summary>
    const float KickBack = 0.045f, KickUp = 5;

    /// <summary>A rate a second: half of the kick is over after a twentieth of one.</summary>
    const float Recovery = 14;

    /// <summary>Degrees a second.</summary>
    const float AimSpeed = 400;

    ShotController holder = null!;
    Transform? virtualTarget;
    Transform? head;
    Vector3 place, uprightHead;
    float pitch, kick;

    protected override void OnCreated()
    {
        holder = FindAbove<ShotController>(includeInactive: true)!;
        place = Transform.LocalPosition;
        head = holder.Find<Animator>().OrNull()?.GetBone(HumanBone.Head);
        uprightHead = Head;
    }

    protected override void OnFirstFrame()
    {
        if (holder.Object.Tag == Tags.Player)
            virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;
        foreach (var weapon in holder.GetAllWeapons())
            weapon.RegisterOnShot(Kick);
    }

    protected override void OnFrame()
    {
        if (!holder.Running())
            return;
        pitch = Maths.MoveTowards(pitch, virtualTarget.Exists() ? PitchTo(virtualTarget.Position) : 0, AimSpeed * Time.Delta);
        kick = Maths.Lerp(kick, 0, Recovery * Time.Delta);
        var rotation = Maths.Euler(pitch - KickUp * kick, 0);
        Transform.SetLocalPose(place + Head - uprightHead - Vector3.Transform(Vector3.UnitZ, rotation) * (KickBack * kick), rotation);
    }

    Vector3 Head => head.Exists() ? holder.Transform.InverseTransformPoint(head.Position) : Vector3.Zero;

    /// <summary>Shots in quick succession add up, but not without end.</summary>
    void Kick() => kick = MathF.Min(1.4f, kick + 1);

    float PitchTo(Vector3 point)
    {
        var way = point - Transform.Position;
        return Math.Clamp(-MathF.Atan2(way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees, -SteepestAim, SteepestAim);
    }
}
