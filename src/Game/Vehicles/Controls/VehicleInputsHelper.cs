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

    static float Vertical => Input.Axis("Vertical");

    static float Horizontal => Input.Axis("Horizontal");

    static bool IsHeld(InputButton button, bool byKeys) => byKeys || button.IsPressed;
}
