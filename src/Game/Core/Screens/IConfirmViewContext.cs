namespace App.GUI;

/// <summary>What the confirm dialog asks, and whom it tells the answer.</summary>
public interface IConfirmViewContext
{
    string Description { get; }
    int ConfirmTextID { get; }
    int RefuseTextID { get; }
    void OnClose(bool isAccept);
}
