namespace App.Vehicles;

/// <summary>What the player's keys and buttons ask of a vehicle.</summary>
public static class VehicleInputsHelper
{
    /// <summary>From the middle to the full lock in a fifth of a second.</summary>
    const float SteeringSpeed = 5;

    /// <summary>1, 0 or -1; forward wins when both are held.</summary>
    public static int GetVerticalInput() =>
        IsHeld(InputUtils.VehicleForward, Vertical > 0) ? 1 : IsHeld(InputUtils.VehicleBack, Vertical < 0) ? -1 : 0;

    /// <summary>Call it once a physics step with its former answer. Left wins when both are held.</summary>
    public static float GetHorizontalInput(float current, float deltaTime = Time.PhysicsStep)
    {
        var goal = IsHeld(InputUtils.VehicleLeft, Horizontal < 0) ? -1 : IsHeld(InputUtils.VehicleRight, Horizontal > 0) ? 1 : 0;
        return Maths.MoveTowards(current, goal, deltaTime * SteeringSpeed);
    }

    /// <summary>
    /// Steers little at first, so that a tap keeps a vehicle in its lane; a held key goes as far as ever. Whoever lets go drives straight
    /// on at once.
    /// </summary>
    /// <param name="steering">The answer of <see cref="GetHorizontalInput"/>, now and in the last step.</param>
    /// <param name="former">As above.</param>
    public static float Gently(float steering, float former)
    {
        const int onset = 2, release = 4;
        var share = MathF.Abs(steering);
        return MathF.CopySign(MathF.Pow(share, share < MathF.Abs(former) ? release : onset), steering);
    }

    static float Vertical => Input.Axis("Vertical");

    static float Horizontal => Input.Axis("Horizontal");

    static bool IsHeld(InputButton button, bool byKeys) => byKeys || button.IsPressed;
}
