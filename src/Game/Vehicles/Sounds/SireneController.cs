namespace App.Vehicles;

/// <summary>The two lights of an emergency vehicle's light bar.</summary>
public sealed class SireneController : Component
{
    public bool Running => Object.Active;

    public void Run() => Object.Active = true;

    public void Stop() => Object.Active = false;
}
