namespace App.AI;

/// <summary>What happens to a body again and again.</summary>
public enum ActionType
{
    /// <summary>It loses its limbs one by one.</summary>
    LeperJab = 0,
}
