namespace App.Traffic;

/// <summary>Flies past, when nothing else can fly.</summary>
public sealed class FlybyAirTraffic : AirTraffic
{
    public override bool IsFallback => true;
}
