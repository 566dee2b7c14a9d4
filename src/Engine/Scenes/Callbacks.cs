namespace Engine.Scenes;

/// <summary>The callbacks that a component class overrides, found once a class, so that a missing one costs nothing.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    PhysicsStep = 1 << 0,
    Frame = 1 << 1,
    LateFrame = 1 << 2,
    EndOfFrame = 1 << 3,
    TriggerEnter = 1 << 4,
    TriggerStay = 1 << 5,
    TriggerExit = 1 << 6,
    CollisionEnter = 1 << 7,
    CollisionStay = 1 << 8,
    CollisionExit = 1 << 9,
    AnimatorMove = 1 << 10,
    AnimatorGoals = 1 << 11,
    ParticleCollision = 1 << 12,
    Visible = 1 << 13,
    Hidden = 1 << 14,

    Contacts = TriggerEnter | TriggerStay | TriggerExit | CollisionEnter | CollisionStay | CollisionExit,
    EveryFrame = PhysicsStep | Frame | LateFrame | EndOfFrame,
}
