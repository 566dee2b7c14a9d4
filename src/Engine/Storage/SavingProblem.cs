namespace Engine.Storage;

/// <summary>Why what changes now is lost at the end.</summary>
public enum SavingProblem
{
    None,

    /// <summary>Another program writes the same file.</summary>
    InUse,

    /// <summary>Nothing can be created in its folder.</summary>
    Closed,

    /// <summary>What was saved before can't be read, and is never written over.</summary>
    Unread,

    /// <summary>The disk takes no more. Saving is tried again.</summary>
    Refused,
}
