namespace App.Util;

/// <summary>With what somebody cries out, whatever happens to him.</summary>
public sealed class Throat : Component
{
    public AudioClipsAsset yells = null!;

    /// <summary>Of somebody who puts all his strength into something.</summary>
    public AudioClipsAsset efforts = null!;
}
