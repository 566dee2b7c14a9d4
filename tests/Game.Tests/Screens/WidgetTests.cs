/*
 * Checks four widgets on objects built by hand, without loading a scene: typed speech, a quantity
 * picker, a pulsing button and a table. Each test sets the widget up, lets a measured time pass
 * and compares what is shown at that moment. The expected values therefore hang on the durations
 * given to Run and Refresh, and on the speeds and delays given to the widgets.
 */
using App.GUI.Controls.Buttons;
using App.GUI.Effects;

namespace Game.Tests.Screens;

public sealed class WidgetTests : GameTest
{
    [Fact]
    public void Words_are_typed_letter_by_letter_page_by_page_and_get_their_colour_at_the_end()
    {
        // Each letter has its own moment.
        PicturesASecond = StepsASecond;
        var label = new Label();
        var speech = new MonologTextControl { textContent = label, isHideAfterTyping = false, symbolsPerSecond = 10 };
        World.Place(new SceneObject("Speech") { Components = { new UiRect(), label, speech } });
        // The line break divides the speech into two pages, "Hey you" and "Bye".
        speech.Initialize("<color=#ff0000ff>Hey</color> you\nBye");
        speech.Show();
        // At 10 symbols a second, the letters come at about 0, 0.1 and 0.2 s, so "Hey" stands
        // there after 0.25 s. The colour tags are neither shown nor counted as letters.
        Refresh(0.25f);
        Assert.Equal("Hey", label.text);
        // Breaks off the first page; the next letters, "By", already belong to the second.
        Assert.True(speech.StopTyping());
        Refresh(Time.PhysicsStep);
        Refresh(0.15f);
        Assert.Equal("By", label.text);
        // Time enough for the last letter. The label then begins with the first page again, now
        // with its tags.
        Refresh(0.4f);
        Assert.StartsWith("<color=#ff0000ff>Hey</color>", label.text);

        void Refresh(float seconds)
        {
            // The number of steps is rounded up: 2.5 pictures make 3 steps. The Refresh after the
            // loop lets the control see the time of the last picture.
            for (var step = 0; step < seconds / Picture; step++)
            {
                speech.Refresh();
                Run(Picture);
            }
            speech.Refresh();
        }
    }

    [Fact]
    public void A_held_button_counts_on_and_stays_inside_the_limits()
    {
        var (plus, minus, label) = (new ButtonWithStateIndicator(), new ButtonWithStateIndicator(), new Label());
        var picker = new QuantityControl { plusButton = plus, minusButton = minus, quantityText = label };
        World.Place(new SceneObject("Picker") { Components = { new UiRect(), label, picker },
            Children = { Press("Plus", plus), Press("Minus", minus) } });
        // The limits are 0 and 1500 with steps of 10, and the picker starts at the upper limit.
        picker.Initialize(0, 1500, 10);
        Assert.Equal("1,500", label.text);
        Run(Picture);
        // The press itself takes one step, 1500 to 1490. Holding on for 0.9 s adds just one more,
        // to 1480.
        minus.OnPointerDown(new PointerEvent());
        Assert.Equal(1490, picker.Quantity);
        Run(0.9f);
        Assert.Equal(1480, picker.Quantity);
        Run(15);
        // At least 8 further steps, from 1480 to 1400, must have come in 15 s, without running
        // down to the lower limit.
        Assert.InRange(picker.Quantity, 100, 1400);
        minus.OnPointerUp(new PointerEvent());
        picker.Quantity = -5;
        Assert.Equal(0, picker.Quantity);

        static SceneObject Press(string name, Button button) => new(name) { Components = { new UiRect(), new Image(), button } };
    }

    [Fact]
    public void A_pulsing_button_is_itself_again_when_it_is_switched_off()
    {
        var pulse = Place(new UIScaleEffect());
        // The 0.5 is a delay in seconds: at 0.4 s the scale is still 1, at 0.6 s it has grown past
        // 1.05.
        pulse.Activate(0.5f);
        Run(0.4f);
        Assert.Equal(Vector3.One, pulse.Transform.LocalScale);
        Run(0.2f);
        Assert.True(pulse.Transform.LocalScale.X > 1.05f);
        pulse.Deactivate();
        // One picture after switching off is enough to bring the scale back to exactly 1.
        Run(Picture);
        Assert.Equal(Vector3.One, pulse.Transform.LocalScale);
    }

    [Fact]
    public void A_table_shows_what_is_in_the_list_now_row_after_row()
    {
        var list = new List<Share> { new("Sun"), new("Moon") };
        var rows = new SceneObject("Rows") { Components = { new UiRect(), new VerticalLayout(), new DataRowsLayoutGroupControl() } };
        var template = new SceneObject("Row") { Components = { new UiRect(), new HorizontalLayout(), new ShareRow() } };
        var table = new RowsContainerView { isUseRowTypeColors = false, dataRowViewHolderTemplate = template.Find<ShareRow>() };
        World.Place(new SceneObject("Table") { Components = { table }, Children = { rows } });
        table.SetData(list);
        table.OnShow();
        // Added after SetData: the table must read the same list again on Reload, without being
        // given it a second time.
        list.Add(new("Star"));
        table.Reload();
        Run(Picture);
        Assert.Equal(["Sun", "Moon", "Star"], rows.FindAllBelow<ShareRow>().Select(row => row.HolderItem!.Name));
        Run(0.15f);
        var seen = Seen();
        // The rows fade in one after another, so shortly after the start each is fainter than the
        // one above it. A second later all are fully visible.
        Assert.True(seen[0] > seen[1] && seen[1] > seen[2], string.Join(' ', seen));
        Run(1);
        Assert.Equal([1, 1, 1], Seen());

        float[] Seen() => [.. rows.FindAllBelow<ShareRow>().Select(static row => row.Find<CanvasGroup>()!.ShownAlpha)];
    }

    sealed record Share(string Name) : IDataHolder;

    sealed class ShareRow : RowViewHolderBase<Share>
    {
        /// <summary>
        /// Nothing to draw, as the test reads only the row's item and its alpha.
        /// </summary>
        protected override void OnRefresh() { }
    }
}
