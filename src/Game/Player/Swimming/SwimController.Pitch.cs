namespace App.Player;

/// <summary>
/// How a diver lies in the water: along the way he takes, also where that is not the way he looks. Only what one sees is turned; the
/// body itself stays as the strokes have it.
/// </summary>
public sealed partial class SwimController
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 40;

    /// <summary>Metres a second; slower, one only drifts.</summary>
    const float Drifting = 0.3f;

    /// <summary>Degrees down, on top of where the body points.</summary>
    float pitch;

    protected override void OnAnimatorGoals(int layer)
    {
        if (layer != 0 || !running && pitch == 0)
            return;
        var speed = body.Velocity.Length();
        var isUnderWay = running && stick.Y > 0 && speed > Drifting && IsUnderwater();
        pitch = Maths.MoveTowards(
            pitch, isUnderWay ? Down(body.Velocity / speed) - Down(Transform.Forward) : 0, rotationSpeed * Time.Delta);
        if (pitch == 0 || !animatorHandler.Animator.IsFreshlyPosed)
            return;
        var hips = animatorHandler.Animator.GetBone(HumanBone.Hips)!;
        hips.RotateAround(bodyCenter.OrNull()?.Position ?? hips.Position, Transform.Right, pitch);
    }

    static float Down(Vector3 way) => -MathF.Asin(Math.Clamp(way.Y, -1, 1)) * Maths.RadiansToDegrees;
}
