namespace Engine.Animation;

/// <summary>Hands and feet that can be led to a place in the world.</summary>
public enum BodyGoal
{
    LeftHand,
    RightHand,
    LeftFoot,
    RightFoot,
}
