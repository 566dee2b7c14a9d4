namespace App.Bosses;

/// <summary>Brings bosses into the city, one at a time.</summary>
public sealed class BossManager : Component
{
    /// <summary>The one who fights now.</summary>
    public Boss? Boss => null; // open
}
