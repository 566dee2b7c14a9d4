namespace App.Player;

/// <summary>Turns a fast fall into a glide.</summary>
public sealed class GlideController : Component, ICharacterModule, ICharacterModeController
{
    /// <summary>A loop: the air that rushes by.</summary>
    public AudioSource? windAudioSource;

    /// <summary>Metres a second at which it is as loud as can be.</summary>
    const float FullGale = 40;

    /// <summary>Metres a second down, from which the air carries, and below which a glide is as good as over.</summary>
    const float FastFall = 10, NoFall = 1;

    const float SecondsToStop = 0.4f;

    /// <summary>Newtons.</summary>
    const float Carry = 1200;

    readonly DurationTimer stopTimer = new();
    Body body = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl characterControl = null!;
    WingsAnimationHandler? wings;

    public CharacterMode CharacterMode => CharacterMode.Glide;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        wings = Find<WingsAnimationHandler>();
    }

    public bool Runnable() => body.Velocity.Y < -FastFall && !characterControl.TestGround();

    public bool Running() => animatorHandler.Glide;

    /// <summary>Whoever he hits now falls.</summary>
    public bool Crashable() => animatorHandler.GlideState.Running || animatorHandler.RollFromGlideState.Running;

    public void Run()
    {
        if (Running() || !Runnable())
            return;
        animatorHandler.Glide = true;
        animatorHandler.GlideX.ForceValue(0);
        animatorHandler.GlideY.ForceValue(1);
        windAudioSource.OrNull()?.Play();
    }

    public void Stop()
    {
        animatorHandler.Glide = false;
        windAudioSource.OrNull()?.Stop();
        stopTimer.Stop();
    }

    /// <param name="move">Where the stick points, in the world.</param>
    public void Control(Vector3 move)
    {
        if (!Running())
            return;
        // Only his feet count: whoever stopped a little above the ground would land without a roll.
        if (characterControl.Grounded || IsFallOver())
        {
            Stop();
            return;
        }
        var ahead = Vector3.Dot(move, Transform.Forward);
        // Two keys at once push no harder than one.
        var pushed = Math.Clamp(ahead, 0, 1);
        var velocity = Transform.InverseTransformDirection(body.Velocity);
        animatorHandler.GlideY.BlendTo(pushed * RoomAhead.Share(Transform, velocity.Z, characterControl.groundRaycastMask));
        animatorHandler.GlideX.BlendTo(Math.Clamp(Vector3.Dot(move, Transform.Right), -1, 1));
        // The air takes nothing from his speed while he leans forward, and much in each step while he leans back.
        var speed = velocity.Z * (ahead < 0 ? 0.8f : 0.94f + 0.06f * pushed);
        // The air does up to three times as much for him: the more, the nearer he is to 40 metres a second down and to none ahead.
        var lift = velocity.Y > 0 ? 1 : Maths.Lerp(3, 1, (velocity.Y + 40) / 40);
        var push = Maths.Lerp(1, 3, (20 - MathF.Max(speed, 0)) / 20);
        body.Velocity = Transform.TransformDirection(new(velocity.X * 0.8f, velocity.Y, speed));
        body.AddForce(Vector3.Lerp(Transform.Forward * push, Transform.Up * lift, 0.3f) * (Carry * pushed));

        windAudioSource.OrNull()?.volume = MathF.Min(1, body.Velocity.Length() / FullGale);
        animatorHandler.GlideX.Update(Time.PhysicsStep);
        animatorHandler.GlideY.Update(Time.PhysicsStep);
        if (wings.Exists())
            wings.GlideY = animatorHandler.GlideY.TargetValue;
    }

    /// <summary>An updraft or a slope has caught him for a while.</summary>
    bool IsFallOver()
    {
        if (body.Velocity.Y <= -NoFall)
            stopTimer.Stop();
        else if (!stopTimer.Running())
            stopTimer.Run(SecondsToStop);
        return stopTimer.Done();
    }
}
