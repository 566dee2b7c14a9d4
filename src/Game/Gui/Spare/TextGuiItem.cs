/*
 * Keeps its text itself, so reading and writing Text work even while no label is attached.
 */
namespace App.GUI;

public sealed class TextGuiItem : AbstractGuiItem
{
    public Label? textUI;

    string text = "";

    public string Text
    {
        get => text;
        set
        {
            text = value;
            if (textUI.Exists())
                textUI.text = value;
        }
    }

    protected override SceneObject? GetGameObject() => textUI.OrNull()?.Object;
}
