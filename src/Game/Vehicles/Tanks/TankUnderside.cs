namespace App.Vehicles;

/// <summary>
/// The room below a tank's hull, tracks included, and just before and behind it. What is as low as a bench breaks in there, whichever way
/// the tank rolls or turns, or else carries its tracks, like a rock. A machine that hunts the hero would go through all that is higher:
/// it breaks that, too.
/// </summary>
public sealed class TankUnderside : Component
{
    /// <summary>Metres above the ground. What is higher meets the hull.</summary>
    const float LowestHull = 0.8f;

    /// <summary>Metres. What is larger may be a roof, and has to hold a tank that lands on it.</summary>
    const float LargestRock = 4;

    protected override void OnTriggerEnter(Contact contact)
    {
        var (thing, tank) = (contact.Other, contact.Own.Body!);
        var isLow = thing.Bounds.Max.Y < Transform.Position.Y + LowestHull;
        if ((isLow || tank.isKinematic) && thing.Find<BreakableItem>().OrNull() is { } prop)
            prop.RollOver(tank);
        else if (isLow && !thing.isTrigger && !thing.Body.Exists()
            && MathF.Max(thing.Bounds.Size.X, thing.Bounds.Size.Z) < LargestRock)
            foreach (var hull in tank.FindAllBelow<Collider>())
                hull.IgnoreCollision(thing);
    }
}
