namespace App.Player;

/// <summary>Who moves somebody's limbs: his clips, physics, or the way back from one to the other.</summary>
public enum RagdollState
{
    animated = 0,
    ragdolled = 1,
    blendToAnim = 2,
}
