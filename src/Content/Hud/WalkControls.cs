/*
 * Builds the screen for walking: the look pad, the stick, the offer to use something and a row of
 * action buttons.
 */
using Content.Ui;
using static Content.Hud.ActionKeys;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>Controls for someone on foot, for places that have no screens of their own.</summary>
static class WalkControls
{
    /// <summary>
    /// The look pad fills the whole window and so has to come first; after the others it would lie
    /// over them and take their touches.
    /// </summary>
    [Template("Hud/WalkControls")]
    static SceneObject Build() => Screen("Controls", LookPad.Build(), Stick.Build(), Interaction(), LowerRow(
            Key("Vehicle", "Car"), Key("FlyDown", "ArrowDown"), Key("FlyUp", "ArrowUp"), Key("Fly", "Fly"), Key("Laser", "BurningEyes"),
            Key("Rope", "Climb"),
            Key("Sprint", "Run"), Key("Jump", "Jump"), Key("Attack", "Punch")))
        .With(new InputContainer()).With(new CursorGrip());

    /// <summary>There only while there is something to use.</summary>
    static SceneObject Interaction()
    {
        var (face, caption) = (Picture("Hand", 34), Floating("", UiStyle.BodySize).Sized(400, 30).At(0.5f, 1, 0, 36));
        face.Children.Add([KeySign("Interact").At(1, 0.5f, 46), caption]);
        face.At(0.5f, 0, -26, 124);
        face.Active = false;
        // InteractOffer sits on the parent, which stays active, and holds the face that starts
        // hidden. On the face itself it would be switched off along with what it has to show.
        return Piece("Interaction", new UiRect(),
            new InteractOffer { button = face, face = face.Find<Image>()!, caption = caption.Find<Label>()! }).Filling().With(face);
    }
}
