namespace App.Scenery;

/// <summary>Shows a board while somebody looks at it. On a small computer one that nobody looks at is given up in the end.</summary>
public sealed class AdmixVisibleCube : Component
{
    const float SecondsUnseen = 360, SecondsToGo = 1;

    public SceneObject? Admixobj;

    /// <summary>The board looks after itself.</summary>
    public bool automatic;
    public bool destroy, video;

    /// <summary>In megabytes.</summary>
    public int minMemory = 1500;

    bool IsMemoryShort => DeviceMemory.Size < minMemory;

    protected override void OnEnabled()
    {
        if (automatic && Admixobj.Exists())
            Object.Name = $"{Admixobj.Name} Admix_Cube";
    }

    protected override void OnVisible()
    {
        if (automatic)
            return;
        if (IsMemoryShort && video)
        {
            Admixobj.SetActiveSafe(false);
            return;
        }
        Admixobj.SetActiveSafe(true);
        CancelInvoke(desttroy);
    }

    protected override void OnHidden()
    {
        if (automatic || !IsMemoryShort || !destroy)
            return;
        Admixobj.SetActiveSafe(false);
        Invoke(desttroy, SecondsUnseen);
    }

    void desttroy()
    {
        Admixobj.OrNull()?.Destroy(SecondsToGo);
        Object.Destroy(2 * SecondsToGo);
    }
}
