namespace App.GUI;

/// <summary>What a screen does. Sits beside its view.</summary>
public interface IViewController : IEngineObject
{
    void Initialize(IMvcApp app, ViewsManager viewsManager, object vars, object varsManager, AbstractSharedGui shared);

    void Show(object? context);

    void Hide();

    void Suspend();

    void Resume();

    void LateUpdateCall();

    /// <summary>What the last <see cref="Show"/> was given.</summary>
    object? GetContext();
}
