namespace App.Quests;

/// <summary>A box with a lid.</summary>
public sealed class LootBoxModel : Component
{
    public ClipPlayer openAnimation = null!;

    /// <summary>From the first moment of the opening until the lid is shut again.</summary>
    public bool IsOpen { get; private set; }

    public void PlayOpenAnimation()
    {
        IsOpen = true;
        openAnimation.Play();
    }

    /// <summary>Shuts it at once.</summary>
    public void Restart()
    {
        IsOpen = false;
        openAnimation.Stop();
        openAnimation.Show(0);
    }
}
