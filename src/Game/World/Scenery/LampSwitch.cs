namespace App.Scenery;

/// <summary>Lights the lamps below it while something moves through its trigger, and a little longer.</summary>
public sealed class LampSwitch : Component
{
    public float secondsAfterwards = 1.5f;

    readonly List<Light> lamps = [];
    float lastSeen = float.NegativeInfinity;

    protected override void OnCreated() => FindAllBelow(lamps, includeInactive: true);

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.OtherBody.Exists())
            lastSeen = Time.PhysicsNow;
    }

    protected override void OnFrame()
    {
        foreach (var lamp in lamps)
            lamp.Object.Active = Time.PhysicsNow - lastSeen < secondsAfterwards;
    }
}
