/*
 * Fills three captions with the names of the dogs in slots 1 to 3, or with the text for an empty
 * one, and turns a chosen place back into a slot for the context to equip.
 */
namespace App.GUI;

using DogSlot = DogManager.DogSlot;

/// <summary>Chooses at which of the three places beside the hero a dog goes.</summary>
public sealed class DogEquipViewController : BaseController<DogEquipView, IDogEquipContext>
{
    [LocalizeID]
    public int emptyTextID;

    readonly string[] data = new string[3];
    string emptyText = "";

    protected override void OnInitialize()
    {
        emptyText = LocalizationManager.GetLocalizedText(emptyTextID);
        // Places count from 0 and slots from 1, so place 2 becomes slot 3.
        view.Select = place => context.OrNull()?.EquipSelected((DogSlot)(place + 1));
    }

    protected override void OnShow(bool resume)
    {
        for (var i = 0; i < data.Length; i++)
            data[i] = (context.OrNull()?.Dogs.Find(dog => dog.Slot == (DogSlot)(i + 1))).OrNull()?.DisplayName ?? emptyText;
        (view.Data, view.DataChanged) = (data, true);
    }
}
