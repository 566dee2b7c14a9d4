/*
 * Puts sample panels together out of the kit's pieces and hangs them on a single Screen,
 * registered under the name in the template attribute. All calls the panel methods, each of which
 * returns a loose tree, and only there do the panels get their place on the canvas. Sliders,
 * switches and check boxes get start values here but no handlers, so the screen shows looks and
 * states rather than settings that are kept.
 */
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Ui;

/// <summary>Every control on one screen, to try them and to judge the look.</summary>
static class Showcase
{
    /// <summary>
    /// At uses one point as anchor and pivot, so offsets must point inwards: the (1, 1) corner
    /// needs -28, -28, while the (1, 0) corner needs -28, 28.
    /// </summary>
    [Template("Ui/Showcase")]
    static SceneObject All() => Screen("Showcase",
        Settings().At(0, 0.5f, 40, 0),
        Shop().At(0.5f, 1, 90, -28),
        Health().At(1, 1, -28, -28),
        Actions().At(1, 0, -28, 28),
        Floating("Boss down!", UiStyle.TitleSize).At(0.5f, 0, 60, 60));

    static SceneObject Settings() => Sheet(400,
        Title("Settings"),
        Row(Picture("Sound", 26), Text("Sound").Growing(), SliderBar(0.7f)),
        Row(Picture("Music", 26), Text("Music").Growing(), SliderBar(0.4f)),
        Row(Picture("Aim", 26), Text("Aim for me").Growing(), Switch(isOn: true)),
        Row(Picture("Phone", 26), Text("Shaking").Growing(), Switch()),
        Row(CheckBox(isOn: true), Text("Show the <color=#ffc933>tips</color> again").Growing()),
        Field("Name of your dog"),
        Row(TextButton("Back", UiStyle.Card, "Back").Growing(), TextButton("Save", UiStyle.Primary, "Check").Growing()));

    static SceneObject Shop() => Sheet(330,
        Heading("Garage"),
        List(212,
            Offer("Car", "City car", "1,200", true),
            Offer("Plane", "Sky glider", "18,500", true),
            Offer("Rocket", "Jet pack", "42,000", false),
            Offer("Dog", "Good boy", "500", true),
            Offer("Shirt", "Red cape", "2,750", false)));

    /// <summary>
    /// One flag drives both icon and button: the Rocket, with false, gets a lock and a button that
    /// can't be pressed.
    /// </summary>
    static SceneObject Offer(string icon, string name, string price, bool isOpen) => Card(Row(
        Picture(icon, 34, UiStyle.Primary),
        Column(Text(name), Row(Coin(16), Caption(price))).Growing(),
        IconButton(isOpen ? "Bag" : "Lock", UiStyle.Good, 44).Disabled(!isOpen)));

    static SceneObject Health() => Card(
        Row(Picture("Heart", 26, UiStyle.Danger), Bar(UiStyle.Danger, 0.72f).Growing()),
        Row(Picture("Energy", 26, UiStyle.Energy), Bar(UiStyle.Energy, 0.45f).Growing()),
        Row(Coin(26), Text("<b>12,480</b>").Growing(), Picture("Gem", 26, Color.White),
            Text("<b>37</b>"))).Sized(260);

    /// <summary>
    /// The size follows from the cells: 3 * 84 = 252 leaves 16 of 268 for two gaps, and 2 * 84 =
    /// 168 leaves 8 of 176 for one.
    /// </summary>
    static SceneObject Actions() => Grid(84, 3,
        TouchButton("Jump", 84), TouchButton("Climb", 84), TouchButton("Fly", 84, UiStyle.Energy, wait: 0.35f),
        TouchButton("Kick", 84), TouchButton("Punch", 84, UiStyle.Danger), TouchButton("Aim", 84)).Sized(268, 176);
}
