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

    /// <summary>Metres that his face stands out from the middle of his head, and a second by which he returns to his place.</summary>
    const float Face = 0.15f, ReturnSpeed = 1;

    /// <summary>Degrees down, on top of where the body points.</summary>
    float pitch;

    /// <summary>Metres by which he lies farther back than his strokes have it.</summary>
    float setBack;

    protected override void OnAnimatorGoals(int layer)
    {
        if (layer != 0 || !running && pitch == 0)
            return;
        var speed = body.Velocity.Length();
        var isUnderWay = running && stick.Y > 0 && speed > Drifting && IsUnderwater();
        pitch = Maths.MoveTowards(
            pitch, isUnderWay ? Down(body.Velocity / speed) - Down(Transform.Forward) : 0, rotationSpeed * Time.Delta);
        if (!animatorHandler.Animator.IsFreshlyPosed)
            return;
        var hips = animatorHandler.Animator.GetBone(HumanBone.Hips)!;
        if (pitch != 0)
            hips.RotateAround(bodyCenter.OrNull()?.Position ?? hips.Position, Transform.Right, pitch);
        if (running && !IsDriving)
            KeepBeforeWalls(hips);
    }

    /// <summary>Strokes stretch him far out of his collider: along a ship he would swim with his face in its side.</summary>
    void KeepBeforeWalls(Transform hips)
    {
        var ahead = Vector3.Dot(head!.Position - Transform.Position, Transform.Forward);
        var isBeforeWall = PhysicsQuery.Ray(head.Position - Transform.Forward * ahead, Transform.Forward, out var wall,
            MathF.Max(0, ahead) + Face, Layers.Mask(Layers.Default, Layers.Climbable), Triggers.Ignore);
        var sunk = isBeforeWall && !IsUnderwater() ? ahead + Face - wall.Distance : 0;
        setBack = MathF.Max(MathF.Max(0, sunk), setBack - ReturnSpeed * Time.Delta);
        hips.Position -= Transform.Forward * setBack;
    }

    static float Down(Vector3 way) => -MathF.Asin(Math.Clamp(way.Y, -1, 1)) * Maths.RadiansToDegrees;
}
