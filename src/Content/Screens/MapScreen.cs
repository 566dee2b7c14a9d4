/*
 * Builds the great map: a camera over the city, a window that shows its picture, and the panels on
 * top of it. The camera goes to both the window and the controller, and the zoom buttons get that
 * same controller, so it is made before them. What comes back is a parent with the camera and the
 * screen side by side.
 */
using App.GUI.Buttons;
using Content.City.Plan;
using Content.Hud;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>The city on the whole window, with a legend.</summary>
static class MapScreen
{
    /// <summary>Half the height that one sees at first, in metres.</summary>
    const float Reach = 330;

    public static SceneObject Build()
    {
        var eye = LittleMap.Eye("Eye of the map", Reach);
        var window = LittleMap.Window(eye.Find<Camera>()!, 0, Floating("", UiStyle.BodySize)).Filling(-2);
        var controller = new MapViewController { mapCamera = eye.Find<Camera>()! };
        window.Components.Add(new MoveMap
        {
            southWest = new(CityPlan.Border.West, CityPlan.Border.South), northEast = new(CityPlan.Border.East, CityPlan.Border.North),
        });
        // A click closes the map, and so do two inputs, Pause and Map.
        var back = IconButton("Close", UiStyle.Secondary).With(Sounding()).With(new ResumeButton())
            .With(new KeyPress { input = "Pause" }).With(new KeyPress { input = "Map" }).At(1, 1, -24, -24);
        var legend = CityMapSigns.Legend(window.Find<MapWindow>()!);
        // The zoom buttons stand left of the second legend: 24 + 190 is 214, so 226 leaves a gap
        // of 12. A change of its width must move them too.
        SceneObject[] panels = [legend[0].At(0, 0, 24, 24), legend[1].Sized(190).At(1, 0, -24, 24),
            Zoom("Plus", controller, true, Key.Equal).At(1, 0, -226, 78), Zoom("Minus", controller, false, Key.Minus).At(1, 0, -226, 24),
            back];
        // The same array fills the screen and tells the window what lies over it, so a new panel
        // belongs in the array.
        window.Find<MapWindow>()!.panels = Array.ConvertAll(panels, static panel => panel.Find<UiRect>()!);
        var screen = Waiting(Screen("Map", [window, .. panels])).With(new MapView()).With(controller);
        // Outside the canvas, whose size changes with the window.
        return new("Great map") { Children = { eye, screen } };
    }

    static SceneObject Zoom(string icon, MapViewController map, bool isIn, Key key) =>
        IconButton(icon, UiStyle.Secondary).With(new ZoomMapButton { positive = isIn, mapViewController = map, key = key });
}
