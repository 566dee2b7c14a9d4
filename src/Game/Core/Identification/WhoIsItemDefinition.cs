namespace App.Core;

/// <summary>How to tell one kind of thing by its tags. Definitions are compared by identity.</summary>
public sealed class WhoIsItemDefinition(string rootTag, string[] childTags, bool hasColliderOnRoot)
{
    public WhoIsItemDefinition(string rootTag, string childTag = "", bool hasColliderOnRoot = true)
        : this(rootTag, childTag == "" ? [] : [childTag], hasColliderOnRoot) { }

    /// <summary>The tag of the thing's top object.</summary>
    public string RootTag { get; } = rootTag;

    /// <summary>Tags of objects below it whose colliders belong to the thing.</summary>
    public string[] ChildTags { get; } = childTags;

    /// <summary>Whether a collider on the top object counts.</summary>
    public bool HasColliderOnRoot { get; } = hasColliderOnRoot || childTags.Length == 0;
}
