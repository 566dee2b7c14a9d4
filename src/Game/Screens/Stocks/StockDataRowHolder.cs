/*
 * Gives clickable table rows their common behaviour. Initialization looks up the sound player and
 * hooks the button; a click plays the sound and sends the subclass's Opens message with the row's
 * item. Subclasses fill the labels and colour changes through ShowChange.
 */
namespace App.GUI;

/// <summary>A row that opens a form when it is clicked.</summary>
public abstract class StockDataRowHolder<THolderItem> : RowViewHolderBase<THolderItem> where THolderItem : class, IDataHolder
{
    public AudioClip? clickSound;
    public ColorTypes colorTypes = new();

    CameraSounds? sounds;

    /// <summary>The message that opens it.</summary>
    protected abstract string Opens { get; }

    protected override void OnInitialize(IDataHolder? item)
    {
        base.OnInitialize(item);
        sounds = ServiceLocator.Get<CameraSounds>();
        Find<Button>().AddClickListener(OnClicked);
    }

    protected override void OnSetBackgroudColor(Color color) => Find<Image>()!.color = color;

    /// <summary>Green above 0, red below.</summary>
    protected void ShowChange(Label label, int change) =>
        (label.text, label.color) = (change.ToString(), colorTypes.ColorOf(change));

    void OnClicked()
    {
        sounds.OrNull()?.PlayOneShot(clickSound);
        // HolderItem is read at the click, so a row that has since been given another item sends
        // the present one.
        ServiceLocator.SendMessage(Opens, this, HolderItem);
    }
}
