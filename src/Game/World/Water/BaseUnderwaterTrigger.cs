namespace App.Util;

/// <summary>Knows whether its object is under water.</summary>
public class BaseUnderwaterTrigger : Component
{
    public bool IsUnderWater { get; set; } // open

    public Water? ActiveWater { get; private set; }

    public Body? Rigidbody { get; private set; }

    public Collider? Collider { get; private set; }

    protected virtual void OnInitialize()
    {
        Rigidbody = Find<Body>();
        Collider = Find<Collider>();
    }

    protected virtual void OnUnderwaterOn() { }

    protected virtual void OnUnderwaterOff() { }

    protected virtual void OnUpdate() { } // open
}
