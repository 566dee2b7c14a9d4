namespace App.Fighting;

/// <summary>A capsule by the centres of its ends.</summary>
public sealed class CapsuleDefinition
{
    public Vector3 start, end;
    public float radius = 1;
}
