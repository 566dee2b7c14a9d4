namespace App.Util;

/// <summary>Knows whether its object is under water.</summary>
public class BaseUnderwaterTrigger : Component
{
    bool isUnderWater;

    /// <summary>In a room below the surface in which it is dry, like the tunnel under the sea.</summary>
    bool isUnderWaterBlocked;

    public bool IsUnderWater
    {
        get => isUnderWater && !isUnderWaterBlocked;
        set
        {
            if (value && !isUnderWater)
                OnUnderwaterOn();
            else if (!value && isUnderWater)
                OnUnderwaterOff();
            isUnderWater = value;
        }
    }

    public Water? ActiveWater { get; private set; }

    public Body? Rigidbody { get; private set; }

    public Collider? Collider { get; private set; }

    protected override void OnCreated() => OnInitialize();

    /// <summary>Whoever was hidden under water, or in a dry room below it, is shown again somewhere else.</summary>
    protected override void OnEnabled()
    {
        isUnderWaterBlocked = false;
        IsUnderWater = false;
        ActiveWater = null;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.UnderwaterBlocker)
            isUnderWaterBlocked = true;
        else if (contact.Other.Object.Tag == Tags.Water
                 && !WaterManager.IsInsideUnderwaterBlocker(contact.Other.Bounds.ClosestPoint(Transform.Position)))
            ActiveWater = contact.Other.Find<Water>();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.UnderwaterBlocker)
            isUnderWaterBlocked = false;
        else if (contact.Other.Object.Tag == Tags.Water)
            LeaveWater();
    }

    protected override void OnFrame() => OnUpdate();

    protected virtual void OnInitialize()
    {
        Rigidbody = Find<Body>();
        Collider = FindBelow<Collider>();
    }

    protected virtual void OnUnderwaterOn() { }

    protected virtual void OnUnderwaterOff() { }

    protected virtual void OnUpdate()
    {
        if (!ActiveWater.Exists() || !Collider.Exists())
            return;
        IsUnderWater = !isUnderWaterBlocked && IsBelowSurface(ActiveWater, Collider.Bounds.Center);
    }

    protected virtual bool IsBelowSurface(Water water, Vector3 middle) => middle.Y < water.WaterSurfaceYpos;

    /// <summary>Its hook still needs to know the water.</summary>
    void LeaveWater()
    {
        IsUnderWater = false;
        ActiveWater = null;
    }
}
