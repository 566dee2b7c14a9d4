namespace App.Traffic;

/// <summary>Turns the people cannon. It aims higher than the player looks, for people fly in an arc.</summary>
public sealed class ClownTowerControl : Vehicles.Car.Firetruck.TankTowerControl
{
    /// <summary>How much steeper the barrel stands than the look.</summary>
    public float cannonVerticalAngleMultiplicator = 3;

    protected override Quaternion Raise(Quaternion cannon) =>
        Quaternion.Normalize(cannon with { X = cannon.X * cannonVerticalAngleMultiplicator });
}
