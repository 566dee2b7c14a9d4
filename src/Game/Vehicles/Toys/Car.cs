/*
 * Moves a body by force and torque taken from Control, which a CarControl writes. Physics steps
 * drive it, turn the tires and schedule the righting of a car that lies tipped, while frames work
 * out engine pitch, drift sound and smoke. Broken is set in a frame from the hull's damage, and
 * later physics steps read it to clear Control.
 */
using System.Collections;

namespace App.Vehicles.Toys;

/// <summary>A simple car that is pushed and turned instead of rolling on wheels. It drives on flat ground at height 0.</summary>
public sealed class Car : Component
{
    /// <summary>Structural damage that breaks it.</summary>
    const float MostDamage = 0.065f;

    /// <summary>Metres; above, the wheels have no ground.</summary>
    const float HighestDrive = 0.1f;

    const float Push = 20, FastestTurn = 2;

    /// <summary>Seconds until it gets up, for a car that lies still.</summary>
    const float GetUpAfter = 2;

    public Color Color = Color.White;
    public Transform? RTire, LTire;

    /// <summary>X steers, Y drives, both -1 to 1.</summary>
    public Vector2 Control;
    public AudioSource? EngineSound, DriftSound;
    public ParticleSystem? Smoke;
    public ImpactDeformable? CarHullDeformable;

    Body body = null!;
    bool isAI;

    /// <summary>The engine's pitch, which follows the speed.</summary>
    public float RPM { get; private set; }

    public bool Broken { get; private set; }

    /// <summary>0 to 1.</summary>
    public float CarDamage => Math.Clamp((CarHullDeformable.OrNull()?.StructuralDamage ?? 0) / MostDamage, 0, 1);

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        StartRoutine(RaiseVolume());
    }

    protected override void OnFirstFrame()
    {
        isAI = Find<AIControl>().Exists();
        if (CarHullDeformable.Exists())
            CarHullDeformable.Paint(Color);
    }

    protected override void OnFrame()
    {
        var speed = body.Velocity.Length() / Push;
        // At speed 10 the share is 0.5: the pitch heads for 1.7 under throttle, for 0.7 when
        // coasting, and for 0 once broken.
        var goal = Broken ? 0 : Control.Y != 0 ? 2 * (speed + 0.25f) + 0.2f : speed + 0.2f;
        RPM = Maths.Lerp(RPM, goal, Time.Delta * 3);
        if (EngineSound.Exists())
            EngineSound.pitch = RPM;
        if (!isAI && DriftSound.Exists())
            Drift(DriftSound, MathF.Abs(body.AngularVelocity.Y));
        Broken = CarDamage >= 1;
        if (Smoke.Exists())
            Smoke.emits = Broken;
    }

    protected override void OnPhysicsStep()
    {
        // Cleared in each step, since whoever steers keeps writing to it.
        if (Broken)
            Control = default;
        if (Transform.Position.Y < HighestDrive)
            Drive();
        // Without the check for a pending call, each step of lying still would queue another.
        if (LiesStill() && !IsInvoking(UnturnCar))
            Invoke(UnturnCar, GetUpAfter);
        Turn(RTire);
        Turn(LTire);
    }

    public void UnturnCar() => Transform.EulerAngles = new(0, Transform.EulerAngles.Y, 0);

    void Drive()
    {
        body.AddForce(Transform.Forward * (Control.Y * Push));
        // The limit only withholds torque and doesn't slow a spin. In reverse the steering changes
        // sign, so the car backs towards the side its tires point to.
        if (body.AngularVelocity.Length() < FastestTurn)
            body.AddTorque(Transform.Up * ((Control.Y < 0 ? -Control.X : Control.X) * Push));
    }

    bool LiesStill()
    {
        if (body.Velocity.Length() >= 0.1f || body.AngularVelocity.Length() >= 0.1f)
            return false;
        var angles = Transform.EulerAngles;
        // Angles are measured the short way round from 0: 359 is a tilt of 1 and passes as
        // upright, 350 is one of 10 and doesn't.
        return MathF.Abs(Maths.DeltaAngle(0, angles.X)) > 1 || MathF.Abs(Maths.DeltaAngle(0, angles.Z)) > 1;
    }

    void Turn(Transform? tire)
    {
        if (tire.Exists())
            tire.LocalEulerAngles = new(0, Control.X * 45, 0);
    }

    static void Drift(AudioSource sound, float spin)
    {
        if (spin >= 1 && !sound.IsPlaying)
            sound.Play();
        else if (spin < 1 && sound.IsPlaying)
            sound.Stop();
        sound.volume = spin * 0.5f;
    }

    IEnumerator RaiseVolume()
    {
        // Half a unit a second, so silence to full takes two seconds; it ends early if the source
        // is gone.
        while (EngineSound.Exists() && EngineSound.volume < 1)
        {
            EngineSound.volume += Time.Delta * 0.5f;
            yield return null;
        }
    }
}
