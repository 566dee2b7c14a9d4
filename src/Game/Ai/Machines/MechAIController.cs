namespace App.AI;

/// <summary>Thinks for an enemy mech.</summary>
public class MechAIController : AIController;
