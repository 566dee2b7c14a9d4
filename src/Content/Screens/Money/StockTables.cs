/*
 * Builds the scrolling tables of the stock exchange out of two templates, a head and a data row.
 * Market and Held make the cells of one row, wire their labels into a holder, and pass it with a
 * matching head to Table, which hands both to the RowsContainerView. Head and row go through the
 * same Cell and Line, so their columns stay in line as long as both have the same number of cells,
 * in the same order and with the same widths. The filling with data happens through the holders,
 * not here.
 */
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>Lists of shares, with a head and a form behind each row.</summary>
static class StockTables
{
    const float RowHeight = 36;

    /// <summary>
    /// One object for all tables. Even rows have the card colour at 0.4 of full opacity, and the
    /// head has no colour of its own, since default sets all channels to zero.
    /// </summary>
    static readonly RowTypeColors rowColors = new()
    {
        headerRowColor = default, oddRowColor = UiStyle.Card, evenRowColor = UiStyle.Card with { A = 0.4f },
    };

    /// <summary>
    /// Shared by the rows here and by the controllers of the market and of selling.
    /// </summary>
    public static readonly ColorTypes Changes = new()
    {
        neutralColor = UiStyle.FaintText, positiveColor = UiStyle.Good, negativeColor = UiStyle.Danger,
    };

    /// <summary>Name, price, how many the player has, and how the price changed.</summary>
    public static SceneObject Market(float height)
    {
        // The order has to match the text numbers of the head below: name, price, quantity,
        // change. Three numbers of 104 take 312, and the name grows into the rest.
        SceneObject[] cells = [Name(), Number(), Number(), Number()];
        var (name, price, quantity, change) = (Label(cells[0]), Label(cells[1]), Label(cells[2]), Label(cells[3]));
        var head = Head<StockMarketHeaderRowHolder>(290022, 290023, 290024, 290025);
        return Table(height, head, Row(cells, new StockMarketViewDataRowHolder
        {
            name = name, currentPrice = price, quantity = quantity, growthPrice = change, colorTypes = Changes,
            clickSound = Click,
        }));
    }

    /// <summary>Name, quantity, paid for one, paid for all, worth today, gain or loss.</summary>
    public static SceneObject Held(float height)
    {
        SceneObject[] cells = [Name(), Number(), Number(), Number(), Number(), Number()];
        var head = Head<StockTransactionHeaderRowHolder>(290022, 4061, 4076, 4062, 290026, 4064);
        // Both the cells and the head need this. With only one of them changed, the titles would
        // no longer stand above their columns. The children of the head are exactly its cells,
        // because Line adds nothing else.
        ShareRoom(cells);
        ShareRoom(head.Object.Children);
        return Table(height, head, Row(cells, new StockTransactionDataRowHolder
        {
            name = Label(cells[0]), quantity = Label(cells[1]), netCostsPerUnit = Label(cells[2]), netCosts = Label(cells[3]),
            marketPrice = Label(cells[4]), gainLoss = Label(cells[5]), colorTypes = Changes, clickSound = Click,
        }));
    }

    /// <summary>So many that all have to become narrower on narrow screens, not the names alone.</summary>
    static void ShareRoom(IReadOnlyList<SceneObject> cells)
    {
        // The base widths are 186 for the name and five times 104 for the numbers, 706 in all
        // before gaps and padding; whatever is left is shared, since every cell grows.
        cells[0].Sized(186);
        foreach (var cell in cells)
            cell.Growing();
    }

    static AudioClip? Click => Resources.Load<AudioClip>("Sounds/Interface/Click");

    public static SceneObject Table(float height, RowViewHolderBase head, RowViewHolderBase row)
    {
        // Head and row are not added to the list here. They serve as templates only, so the
        // content starts without rows.
        var list = List(height);
        var rows = list.Find<ScrollView>()!.content!;
        rows.Find<VerticalLayout>()!.spacing = 4;
        rows.Object.Components.Add(new DataRowsLayoutGroupControl());
        return list.With(new RowsContainerView
        {
            headerRowViewHolderTemplate = head, dataRowViewHolderTemplate = row, rowTypeColors = rowColors, effectRowDelay = 0.05f,
        });
    }

    public static RowViewHolderBase Head<T>(params int[] columns) where T : RowViewHolderBase, new()
    {
        // The first column is treated as the name and grows; the others are 104 wide and aligned
        // to the right, just like the data cells below them.
        SceneObject[] cells = [.. columns.Select(static (textID, place) => Cell(Caption("").Saying(textID), isName: place == 0))];
        // Undoes what Cell has set, so that a long title breaks into a second line; the upright
        // height of 42 instead of 28 makes room for it.
        foreach (var cell in cells)
            Label(cell).wraps = true;
        var head = Line(cells, height: 28).With(new T());
        head.Find<LayoutItem>()!.uprightHeight = 42;
        // Finds by the base type the T that was added just above.
        return head.Find<RowViewHolderBase>()!;
    }

    static RowViewHolderBase Row(SceneObject[] cells, RowViewHolderBase holder)
    {
        var row = Line(cells, RowHeight)
            .With(new Button { pictures = UiStyle.ButtonPictures, colors = new() { Highlighted = new(1.5f, 1.5f, 1.5f) } });
        // The holder is returned instead of the row, and the row stays reachable through the
        // Object of the holder, as Held does with its head.
        row.Components.Add(holder);
        return holder;
    }

    public static SceneObject Line(IEnumerable<SceneObject> cells, float height)
    {
        var line = Piece("Row", new UiRect(), new Image { picture = UiStyle.CardPanel, color = default },
            new HorizontalLayout { padding = new(12, 0), spacing = UiStyle.Small, alignment = new(0, 0.5f), stretches = false })
            .Sized(height: height);
        line.Children.Add([.. cells]);
        return line;
    }

    public static SceneObject Name() => Cell(Text(""), isName: true);

    public static SceneObject Number() => Cell(Text(""), isName: false);

    static SceneObject Cell(SceneObject words, bool isName)
    {
        // The label must sit on the piece itself. Wrapping is off and overflow shrinks, so a long
        // name or number keeps to one line of the row.
        var label = Label(words);
        (label.wraps, label.overflow) = (false, TextOverflow.Shrink);
        if (isName)
            return words.Growing();
        label.alignment = new(1, 0.5f);
        return words.Sized(104);
    }

    static Label Label(SceneObject cell) => cell.Find<Label>()!;
}
