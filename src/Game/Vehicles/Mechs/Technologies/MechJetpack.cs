using System.Collections;

namespace App.Vehicles;

/// <summary>Throws a mech into the air, holds it there, and lets it come down on everybody's heads.</summary>
public sealed class MechJetpack : MechTechnology
{
    /// <summary>Newton seconds.</summary>
    public float LaunchForce = 8000;

    /// <summary>Newtons.</summary>
    public float UpForce = 8000, DownForce = 8000, MoveForce = 1000;
    public AudioClip? launchSound;

    /// <summary>The share of its speed that the air takes in a second of flight.</summary>
    const float FlyingDrag = 1;

    /// <summary>Metres below the highest point at which a launch is over.</summary>
    const float Sinking = 0.05f;

    /// <summary>Seconds after which a launch that gets no higher is over: below a bridge there may be no room for one.</summary>
    const float Patience = 1;

    /// <summary>
    /// Seconds in which it sinks by no more than so many metres a second. Then it stands on something, whatever that is: a shed, a
    /// fountain.
    /// </summary>
    const float Rest = 0.5f, Falling = 0.3f;

    static readonly NameHash landParameter = "land", jetpackParameter = "jetpack";

    readonly List<JetControl> jets = new(4);
    Routine? launch;
    Body body = null!;
    float savedDrag, lastFall;
    bool wantsUp, wantsDown, wantsToStop;

    public JetpackState State { get; private set; }

    public override bool CanActivate => State is JetpackState.None or JetpackState.Landing;

    public override bool IsActive => State != JetpackState.None;

    public override bool IsFlying => State == JetpackState.Flying;

    public override bool CanFly => true;

    protected override void OnInitialize()
    {
        body = Mech.Rigidbody;
        savedDrag = body.drag;
        FindAllBelow(jets, includeInactive: true);
    }

    protected override void OnPhysicsStep()
    {
        if (!IsInitialized)
            return;
        if (wantsUp)
        {
            wantsUp = false;
            body.AddForce(Vector3.UnitY * UpForce);
        }
        else if (wantsDown)
        {
            wantsDown = false;
            body.AddForce(-Vector3.UnitY * DownForce);
        }
        if (IsFlying)
            body.AddForce(-PhysicsWorld.Gravity * body.mass);
        if (State is JetpackState.Flying or JetpackState.Landing && Mech.TryLand() || IsAtRest())
            Land();
        Animator.OrNull()?.SetBool(jetpackParameter, IsActive);
    }

    protected override void OnActivate()
    {
        Animator.OrNull()?.SetBool(landParameter, false);
        if (!CanActivate)
            return;
        if (State == JetpackState.Landing)
            Fly();
        else
            Launch();
        SwitchJets(true);
        Mech.SetActiveFallingEffect(false);
    }

    /// <summary>A launch goes on to its top.</summary>
    protected override void OnDeactivate()
    {
        if (State == JetpackState.Launch)
            wantsToStop = true;
        else if (State != JetpackState.None)
            Fall();
    }

    protected override void OnMove(float sideways, float forward)
    {
        if (!IsFlying)
            return;
        var way = Mech.MoveAccordingToCameraDiraction(Time.Delta);
        body.AddForce(Transform.Forward * (MoveForce * way.Length() * m_MaxForwardSpeed));
    }

    protected override void OnMoveUp() => wantsUp |= IsFlying;

    protected override void OnMoveDown() => wantsDown |= IsFlying;

    bool IsAtRest()
    {
        if (State != JetpackState.Landing || MathF.Abs(body.Velocity.Y) > Falling)
            lastFall = Time.Now;
        return Time.Now - lastFall > Rest;
    }

    void Launch()
    {
        State = JetpackState.Launch;
        launch = StartRoutine(Climb());
    }

    /// <summary>Until it begins to sink.</summary>
    IEnumerator Climb()
    {
        var (start, highest, current, lastRise) = (Transform.Position.Y, 0f, 0f, Time.Now);
        Mech.Sounds.OrNull()?.Engine.OrNull()?.PlayOneShot(launchSound);
        body.AddForce(Vector3.UnitY * LaunchForce, ForceMode.Impulse);
        while (current >= highest - Sinking && Time.Now - lastRise < Patience)
        {
            current = Transform.Position.Y - start;
            if (current > highest)
                (highest, lastRise) = (current, Time.Now);
            yield return null;
        }
        launch = null;
        if (wantsToStop)
            Fall();
        else
            Fly();
    }

    void Fly()
    {
        State = JetpackState.Flying;
        body.drag = FlyingDrag;
    }

    void Fall()
    {
        launch?.Stop();
        launch = null;
        State = JetpackState.Landing;
        wantsToStop = false;
        body.drag = savedDrag;
        SwitchJets(false);
        Mech.SetActiveFallingEffect(true);
    }

    void Land()
    {
        State = JetpackState.None;
        Animator.OrNull()?.SetBool(landParameter, true);
        wantsUp = wantsDown = false;
        body.drag = savedDrag;
        SwitchJets(false);
        Mech.SetActiveFallingEffect(false);
    }

    void SwitchJets(bool isOn)
    {
        foreach (var jet in jets)
            if (jet.Exists())
                jet.SetIsActivet(isOn);
    }
}
