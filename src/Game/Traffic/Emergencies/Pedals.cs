namespace App.Traffic;

/// <summary>What a driver does with hands and feet: steering and throttle from -1 to 1, the brakes from 0 to 1.</summary>
readonly record struct Pedals(float Steering, float Throttle, float Brake, float Handbrake);
