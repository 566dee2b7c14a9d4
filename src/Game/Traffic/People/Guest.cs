namespace App.Spawn;

/// <summary>Somebody who belongs to a place.</summary>
readonly record struct Guest(PastimeAIModule Person, RestingPlace Place)
{
    public bool IsThere => Person.Exists() && Place.Exists() && Person.IsActiveAndEnabled && Person.IsSettled && Place.Guest == Person;

    /// <summary>Waits in the pool.</summary>
    public bool IsAtHome => Person.Exists() && !Person.Object.ActiveInHierarchy;

    public Vector3 Position => Person.ComponentsRoot.Position;
}
