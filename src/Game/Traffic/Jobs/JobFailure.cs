namespace App.Traffic;

/// <summary>The texts that say why a job is over.</summary>
static class JobFailure
{
    public const int TooManyCrashes = 320906, PassengerHurt = 320907, VehicleLost = 320908, PassengerLost = 320909;
}
