namespace App.Player;

/// <summary>Steps have no end of strength; without this, everybody would push cars about by walking against them.</summary>
public sealed partial class CharacterControl
{
    /// <summary>Kilograms that one can push away on foot.</summary>
    const float HeaviestPush = 200;

    (Vector3 Normal, Vector3 Velocity) heavyThing;

    protected override void OnCollisionEnter(Collision collision) => Feel(collision);

    protected override void OnCollisionStay(Collision collision) => Feel(collision);

    void Feel(in Collision collision)
    {
        if (collision.OtherBody.Exists() && !collision.OtherBody.isKinematic && collision.OtherBody.mass > HeaviestPush)
            heavyThing = (Maths.SafeNormalize(Maths.Flat(collision.Normal)), collision.OtherBody.Velocity);
    }

    /// <summary>What is left of a velocity beside something heavy that was touched in the last step.</summary>
    Vector3 WithoutPushing(Vector3 velocity)
    {
        var push = Vector3.Dot(velocity - heavyThing.Velocity, heavyThing.Normal);
        if (push < 0)
            velocity -= heavyThing.Normal * push;
        heavyThing = default;
        return velocity;
    }
}
