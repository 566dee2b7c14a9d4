namespace App.AI;

/// <summary>A place where a patrol stops and looks along the point's forward direction.</summary>
public sealed class PatrolPoint : BaseBehaviour
{
    /// <summary>Seconds.</summary>
    public FloatRange waitForSeconds;

    public FloatRange WaitForSeconds => waitForSeconds;

    /// <summary>Moves the point onto the walkable ground; false when there is none within the distance.</summary>
    public bool ValidatePosition(float maxDistance)
    {
        if (NavigationMesh.SamplePosition(Position, maxDistance, out var hit))
        {
            Position = hit.Position;
            return true;
        }
        Log.Error($"Patrol Point '{Object.Name}' Parent '{Object.Parent.OrNull()?.Name ?? "NULL"}' is not placed on NavMesh!");
        return false;
    }
}
