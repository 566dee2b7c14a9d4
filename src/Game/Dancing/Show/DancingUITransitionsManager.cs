namespace App.Dancing;

/// <summary>Leads from a look at the club to the list of songs.</summary>
public sealed class DancingUITransitionsManager : UITransitionsManager;
