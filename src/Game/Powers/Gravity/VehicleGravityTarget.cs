/*
 * Holds a vehicle in the air and keeps what is in it paralysed. OnSetOwner finds the body and the
 * paralysable parts, OnActivate takes a share in the HeldVehicle and listens for collisions, and
 * OnReset gives both back.
 */
namespace App.Powers;

/// <summary>A vehicle in the air, with its driver in it and its engine off.</summary>
public sealed class VehicleGravityTarget(AudioClip[] impactSounds) : GravityTarget(impactSounds)
{
    const float ParalysisSeconds = 3;

    readonly List<IParalyzable> paralyzables = new(4);
    CollisionDetector? detector;
    HeldVehicle? held;

    protected override void OnSetOwner(SceneObject owner)
    {
        if (!owner.TryFind(out Body? body))
            return;
        (Rigidbody, Mass) = (body, body.mass);
        owner.FindAllBelow(paralyzables);
        Paralyze();
    }

    protected override void OnActivate()
    {
        if (Rigidbody.OrNull() is not { } body)
            return;
        // HeldVehicle counts its takers, so each Take needs exactly one LetGo; taking again while
        // held would leave the count above zero and the vehicle never restored.
        if (!held.Exists())
            held = HeldVehicle.Take(body);
        body.Wake();
        Forget(detector);
        detector = Detect(body, Hit);
    }

    protected override void OnReset()
    {
        Forget(detector);
        detector = null;
        held.OrNull()?.LetGo();
        held = null;
    }

    protected override void OnUpdate(float deltaTime)
    {
        // Renewed at each update, so the paralysis outlasts the last one by up to three seconds.
        Paralyze();
        if (State == GravityState.ZeroGravity)
            Rigidbody!.AddForce(Torque * (Mass * deltaTime));
    }

    /// <summary>Whoever has got out meanwhile is free.</summary>
    void Paralyze()
    {
        foreach (var part in paralyzables)
            if (part.Exists() && part.Object.IsBelow(Rigidbody!.Object))
                part.Paralyze(ParalysisSeconds);
    }

    void Hit(CollisionDetector detector) => CollisionHit?.Invoke(this, detector.Collision);
}
