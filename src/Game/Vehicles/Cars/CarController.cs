namespace App.Vehicles;

/// <summary>Drives everything on four wheels and more.</summary>
public sealed class CarController : Component, IVehicleController, IVehicleAnimator, ISoundableCar, IHandbrakeVehicle, IParalyzable,
    IResetable
{
    public float BrakeInput { get; private set; }
    public float HandbreakInput { get; private set; }
    public float CurrentSteerAngle { get; private set; }
    public float CurrentSpeed => 0; // open
    public float MaxSpeed => 0; // open
    public float MaxSteer => 0; // open
    public float Revs { get; private set; }
    public float AccelInput { get; private set; }
    public bool OptimizedForAI { get; private set; }

    public void Move(float steering, float accel, float footbrake, float handbrake) { } // open
    public void SetOptimizedForAI(bool isOptimized) => OptimizedForAI = isOptimized;
    public void UpdateOldRotation() { } // open
    public void SteerHelper() { } // open
    public bool MoveEachFrame() => false;
    public float GetRevs() => Revs;
    public float GetAccelerationInput() => AccelInput;
    public void Animate(float deltaTime) { } // open
    public bool Animated() => false; // open
    public void SetAnimated(bool isAnimated) { } // open
    public void Paralyze(float seconds) { } // open
    public void SetNewSpeed(float speed) { } // open
    public void ResetStates() { } // open
}
