namespace Bots;

/// <summary>Something to do in the city for a while.</summary>
public abstract class Pastime
{
    /// <summary>Seconds after which he gives it up.</summary>
    public abstract float Longest { get; }

    /// <summary>Leads through menus or into another scene: nothing else is done until it is over.</summary>
    public virtual bool IsErrand => false;

    /// <summary>He stays in a vehicle; else he gets out at once.</summary>
    public virtual bool IsOnWheels => false;

    public virtual bool IsOver(Bot bot) => false;

    /// <summary>Called before every frame.</summary>
    public abstract void Play(Bot bot);
}
