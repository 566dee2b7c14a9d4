namespace App.Core;

/// <summary>What a question about a collider or an object found.</summary>
public readonly struct WhoIsResult
{
    internal WhoIsResult(Transform? transform, WhoIsItemDefinition definition, bool isSkipped)
    {
        Transform = transform;
        Definition = definition;
        Skipped = isSkipped;
    }

    /// <summary>The top object of the thing found.</summary>
    public Transform? Transform { get; }

    public SceneObject? GameObject => Transform.OrNull()?.Object;

    /// <summary>The kind that fitted, also for a skipped one.</summary>
    public WhoIsItemDefinition? Definition { get; }

    /// <summary>The thing was found before in this series of questions, so it does not count again.</summary>
    public bool Skipped { get; }

    public bool IsEmpty => !Transform.Exists();

    public bool Compare(WhoIsItemDefinition definition) => Definition == definition;

    public bool Compare(WhoIsItemDefinition[] mask)
    {
        foreach (var kind in mask)
            if (Compare(kind) && Definition is not null)
                return true;
        return false;
    }
}
