namespace App.Clothing;

/// <summary>For whoever puts a hero together: parts by their names, and colours that tell chosen items apart.</summary>
static class MeshUtil
{
    static readonly Color[] colors =
    [
        Color.Blue, Color.Clear, Color.FromBytes(0, 255, 255), Color.Red, Color.White, Color.FromBytes(255, 235, 4), Color.Green,
        Color.FromBytes(255, 0, 255), Color.FromBytes(128, 128, 128),
    ];

    public static Color GetRandomColor() => Chance.Of(colors);

    /// <summary>The object itself or one below it, be it active or not.</summary>
    public static SceneObject? FindChildByName(string name, SceneObject root)
    {
        if (root.Name == name)
            return root;
        foreach (var child in root.Children)
            if (FindChildByName(name, child).OrNull() is { } found)
                return found;
        return null;
    }
}
