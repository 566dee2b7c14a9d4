namespace App.Vehicles;

/// <summary>Drives a motorbike.</summary>
public sealed class MotorbikeControl : Component, IVehicleController, IVehicleAnimator, ISoundableCar, IHandbrakeVehicle, IParalyzable
{
    public float HandbreakInput { get; private set; }
    public float CurrentSpeed => 0; // open
    public float MaxSpeed => 0; // open

    public void Control(float horizontalInput, float verticalInput, float brake, float handbrake) { } // open
    public void Move(float steering, float accel, float footbrake, float handbrake) =>
        Control(steering, accel, -footbrake, handbrake);
    public void SetOptimizedForAI(bool isOptimized) { } // open
    public void UpdateOldRotation() { }
    public void SteerHelper() { }
    public bool MoveEachFrame() => true;
    public float GetRevs() => 0; // open
    public float GetAccelerationInput() => 0; // open
    public void Animate(float deltaTime) { } // open
    public bool Animated() => false; // open
    public void SetAnimated(bool isAnimated) { } // open
    public void Paralyze(float seconds) { } // open
}
