/*
 * SetData stores the items, and OnShow or Reload builds the rows from them: the old ones are
 * destroyed, then the head and one row for each item are made from the templates. Refresh only has
 * the present rows redraw themselves, so new or removed items need a Reload.
 */
namespace App.GUI;

/// <summary>A table: a head, and a row for each item, coloured in turn, that appear one after the other.</summary>
public sealed class RowsContainerView : Component
{
    public bool isUseRowTypeColors = true;
    public RowTypeColors? rowTypeColors;
    public RowViewHolderBase? headerRowViewHolderTemplate, dataRowViewHolderTemplate;

    /// <summary>Seconds from row to row.</summary>
    public float effectRowDelay = 0.1f;
    public bool isHideOnStart;

    DataRowsLayoutGroupControl? dataRowsLayoutGroupControl;

    public IEnumerable<IDataHolder>? Items { get; private set; }

    /// <summary>Read anew each time that the rows are made.</summary>
    public void SetData<T>(IEnumerable<T> data) where T : IDataHolder => Items = data.Select(static item => (IDataHolder)item);

    public void OnShow() => Reload();

    public void Reload()
    {
        Clear();
        // The head is optional, gets no item and appears without a delay.
        if (headerRowViewHolderTemplate.Exists())
            AddRow(headerRowViewHolderTemplate, item: null, rowTypeColors?.headerRowColor);
        // With the delay of 0.1 the rows start at 0, 0.1 and 0.2 seconds, coloured odd, even, odd.
        var (isOdd, delay) = (true, 0f);
        foreach (var item in Items ?? [])
        {
            var row = AddRow(dataRowViewHolderTemplate!, item, isOdd ? rowTypeColors?.oddRowColor : rowTypeColors?.evenRowColor);
            row.Find<Effects.UISelectableColorMultiplierEffect>().OrNull()?.Activate(delay);
            // Each row fades in for 0.2 seconds after its delay, so the third is whole after 0.4.
            row.Object.Components.Add(new UiPanelAnimation { intro = new() { Alpha = 0, Seconds = 0.2f, Delay = delay } });
            (isOdd, delay) = (!isOdd, delay + effectRowDelay);
        }
    }

    public void Refresh()
    {
        foreach (var row in Column().FindAllBelow<RowViewHolderBase>())
            row.Refresh();
    }

    public void Clear()
    {
        // Everything in the column goes, the head too.
        foreach (var row in Column().Object.Children)
            row.Destroy();
    }

    protected override void OnCreated()
    {
        if (isHideOnStart)
            Object.Active = false;
    }

    /// <summary>
    /// Looked for when first needed, also among inactive objects, as the table may still be hidden,
    /// and then kept.
    /// </summary>
    DataRowsLayoutGroupControl Column() => dataRowsLayoutGroupControl.Exists()
        ? dataRowsLayoutGroupControl : dataRowsLayoutGroupControl = FindBelow<DataRowsLayoutGroupControl>(includeInactive: true)!;

    RowViewHolderBase AddRow(RowViewHolderBase template, IDataHolder? item, Color? color)
    {
        var row = template.Instantiate();
        // The row knows its item before it comes into the column.
        row.Initialize(item);
        Column().AddControl(row.Object);
        // Without rowTypeColors the colour is null and the row keeps the template's.
        if (isUseRowTypeColors && color is { } own)
            row.SetBackgroudColor(own);
        return row;
    }
}
