namespace App;

/// <summary>Lines of wind around a hero who moves fast.</summary>
public sealed class SpeedParticlesManager : Component
{
    /// <summary>Metres a second from which on the wind is seen.</summary>
    const float Sprinting = 7, Falling = 12, Flying = 15, OnRope = 35;

    /// <summary>Its parent is turned into the wind.</summary>
    public SceneObject partiklyAir = null!;

    Body rigidbody = null!;
    CharacterControl characterControl = null!;
    FlyController? flyController;
    RopeController? ropeController;

    Transform Wind => partiklyAir.Parent!.Transform;

    protected override void OnCreated()
    {
        rigidbody = Find<Body>()!;
        characterControl = Find<CharacterControl>()!;
        flyController = Find<FlyController>();
        ropeController = Find<RopeController>();
    }

    /// <summary>While the world stands still, they would hang in the picture.</summary>
    protected override void OnFrame()
    {
        if (Time.StandsStill)
            partiklyAir.Active = false;
    }

    protected override void OnPhysicsStep()
    {
        var runsFast = characterControl.RunningFast;
        if (characterControl.m_IsGrounded && !runsFast)
            partiklyAir.Active = false;
        else if (ropeController.Exists() && ropeController.Running())
            Show(ropeController.pullToRopeSpeed > OnRope, ropeController.particleDir - Wind.Position);
        else
        {
            var least = runsFast ? Sprinting : flyController.Exists() && flyController.running ? Flying : Falling;
            Show(rigidbody.Velocity.Length() > least, rigidbody.Velocity);
        }
    }

    void Show(bool isFast, Vector3 into)
    {
        if (isFast)
            Wind.Rotation = Maths.LookRotation(into);
        partiklyAir.Active = isFast;
    }
}
