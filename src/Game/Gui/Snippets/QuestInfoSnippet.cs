/*
 * Copies the objective's description and its ready-made countdown text to two labels, each only
 * after a change.
 */
namespace App.GUI;

/// <summary>The current objective and the time left for it.</summary>
public sealed class QuestInfoSnippet : BaseSnippet
{
    public Label? textCountDown, textDescription;

    ObjectiveVars objectiveVars = null!;

    protected override void OnInitialize() => objectiveVars = vars.objective;

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(objectiveVars.shortDescription))
            textDescription!.text = objectiveVars.shortDescription.Value!.TrimEnd();
        if (!VarIsDirty(objectiveVars.remainingText))
            return;
        textCountDown!.text = objectiveVars.remainingText.Value!;
        // An empty countdown text switches its label off; the next text that isn't empty brings it
        // back.
        textCountDown.Object.Active = textCountDown.text != "";
    }
}
