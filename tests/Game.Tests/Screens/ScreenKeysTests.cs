/*
 * Checks how `ScreenKeys` passes keys on to the controls of a screen, with small forms built in
 * the test instead of real screens. Each form names the control selected first, and the cases look
 * at the selection, the clicks or the slider after simulated keys.
 */
namespace Game.Tests.Screens;

public sealed class ScreenKeysTests : GameTest
{
    [Fact]
    public void The_first_Enter_ends_the_typing_and_only_the_next_one_answers()
    {
        var (field, answer, answers) = (new InputField(), new Button(), 0);
        answer.Clicked.Add(() => answers++);
        World.Place(new SceneObject("Form")
        {
            Components = { new UiRect(), new ScreenKeys { first = field, afterTyping = answer } },
            Children = { Control(field), Control(answer) },
        });
        Run(0.1f);
        Press(Key.Space);
        Press(Key.Enter);
        // The first Enter has moved the selection from the field to the button without clicking
        // it.
        Assert.Equal((answer.Object, 0), (Selection.Current, answers));
        Press(Key.Enter);
        Assert.Equal(1, answers);
    }

    [Fact]
    public void An_arrow_that_still_steers_a_car_when_a_screen_comes_up_moves_no_slider_there()
    {
        var slider = new Slider();
        Hands.Hold(Key.Right);
        Run(0.1f);
        World.Place(new SceneObject("Pause")
        {
            Components = { new UiRect(), new ScreenKeys { first = slider } }, Children = { Control(slider) },
        });
        // Long enough for a held key to move the slider by repeating, if it were heard.
        Run(1);
        Assert.Equal(0, slider.Part);

        Hands.Release(Key.Right);
        Run(0.1f);
        Press(Key.Right);
        // A fresh press counts, but only as a small step of at most a tenth.
        Assert.InRange(slider.Part, 0.01f, 0.1f);
    }

    static SceneObject Control(Control control) => new(control.GetType().Name) { Components = { new UiRect(), control } };
}
