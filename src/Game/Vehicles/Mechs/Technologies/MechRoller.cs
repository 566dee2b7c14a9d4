using System.Collections;

namespace App.Vehicles;

/// <summary>Lets a mech go down on its wheels and roll.</summary>
public sealed class MechRoller : MechTechnology
{
    /// <summary>Seconds.</summary>
    public float m_ActivationDuration = 1, m_DeactivationDuration = 1;

    /// <summary>Body and cabin so far across each other, as a cosine, turn neither forwards nor backwards.</summary>
    const float Across = 0.1f;

    static readonly NameHash rollerParameter = "roller", turnParameter = "turn";

    State state;
    Routine? change;

    public enum State
    {
        None = 0,
        Activating = 1,
        Activated = 2,
        Deactivating = 3,
    }

    public override bool CanActivate => state == State.None;

    public override bool CanMove => state == State.Activated;

    public override bool IsActive => state != State.None;

    protected override void OnActivate()
    {
        Animator.OrNull()?.SetBool(rollerParameter, true);
        Begin(Change(State.Activating, m_ActivationDuration, State.Activated));
    }

    protected override void OnDeactivate()
    {
        Animator.OrNull()?.SetBool(rollerParameter, false);
        Sound(false);
        Begin(Change(State.Deactivating, m_DeactivationDuration, State.None));
    }

    protected override void OnMove(float sideways, float forward)
    {
        if (!CanMove)
            return;
        var way = Mech.MoveAccordingToCameraDiraction(Time.Delta);
        // Half a push of the stick is a quarter of the speed.
        Mech.Rigidbody.Velocity = (way * (way.Length() * m_MaxForwardSpeed)) with { Y = Mech.Rigidbody.Velocity.Y };
        Sound(way != Vector3.Zero);
    }

    protected override void OnTurn(float turn)
    {
        var along = Vector3.Dot(Maths.SafeNormalize(Maths.Flat(Transform.Forward)), Maths.SafeNormalize(Maths.Flat(Mech.View.Forward)));
        Animator.OrNull()?.SetFloat(turnParameter, turn * (MathF.Abs(along) < Across ? 0 : MathF.Sign(along)));
    }

    /// <summary>Its wheels would not fit below the shield.</summary>
    protected override bool OnIsAbilitySupported(Ability? ability) => ability is not AbilityAbsorbShield;

    /// <summary>Whoever thinks better of it halfway down doesn't roll for a moment in between.</summary>
    void Begin(IEnumerator next)
    {
        change?.Stop();
        change = StartRoutine(next);
    }

    IEnumerator Change(State during, float seconds, State afterwards)
    {
        state = during;
        yield return new WaitSeconds(seconds);
        state = afterwards;
    }

    void Sound(bool isOn)
    {
        if ((Mech.Sounds.OrNull()?.Roller).OrNull() is not { } roller || roller.IsPlaying == isOn)
            return;
        if (isOn)
            roller.Play();
        else
            roller.Stop();
    }
}
