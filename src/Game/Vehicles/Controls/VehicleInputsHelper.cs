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
    /// The wheel follows a little later, so that a turn grows evenly with the time for which a key is pressed: a tap keeps a vehicle in its
    /// lane. Whoever lets go drives straight on at once.
    /// </summary>
    /// <param name="wheel">Its former answer.</param>
    /// <param name="input">The answer of <see cref="GetHorizontalInput"/>, now and in the last step.</param>
    /// <param name="former">As above.</param>
    /// <param name="speed">Metres a second: at full speed a short press already crosses the street.</param>
    public static float TurnWheel(float wheel, float input, float former, float speed)
    {
        const float turning = 2.4f, fastTurning = 2.1f, fast = 30, lettingGo = 14;
        var goal = MathF.Abs(input) < MathF.Abs(former) ? 0 : input;
        return Maths.MoveTowards(wheel, goal, Time.PhysicsStep
            * (goal * wheel > 0 || wheel == 0 ? Maths.Lerp(turning, fastTurning, MathF.Abs(speed) / fast) : lettingGo));
    }

    static float Vertical => Input.Axis("Vertical");

    static float Horizontal => Input.Axis("Horizontal");

    static bool IsHeld(InputButton button, bool byKeys) => byKeys || button.IsPressed;
}
