namespace App.GUI;

/// <summary>What a screen looks like.</summary>
public interface IView : IEngineObject
{
    /// <summary>Counts for nothing yet.</summary>
    bool CanManageAudioVolume { get; }

    PanelType GetViewType();

    IViewController? GetController();

    Transform GetTransform();

    /// <summary>The world goes on under it.</summary>
    bool IsGameplayView();

    void Initialize(object vars);

    void Show();

    void Hide();

    /// <summary>Another screen comes on top of it for a while.</summary>
    void Suspend();

    void Resume();

    /// <summary>Once a frame while the screen is the active one.</summary>
    void LateUpdateCall();
}
