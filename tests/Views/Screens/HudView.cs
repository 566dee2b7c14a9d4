/*
 * Fills the display through its own components and then photographs it in four window sizes, in
 * the dark and under water. Excite runs once, before the first picture, and all later ones show
 * what is left of its work.
 */
using App.Core;
using App.GUI;
using App.GUI.HUD;
using App.Player;
using App.Save;
using Content.City.Plan;

namespace Views.Screens;

/// <summary>The head-up display by day, by night, under water, and in windows of other shapes.</summary>
public sealed class HudView : View
{
    public override string Scene => SceneNames.GameScene;

    /// <summary>
    /// The window goes back to 1280 by 720 before the night. No step restores the exposure, so the
    /// dark is meant for the dive as well.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Do(Excite),
        Wait(0.5f),
        Picture("noon"),
        Size(1920, 1080), Wait(0.1f), Picture("large"),
        Size(1024, 768), Picture("old-screen"),
        Size(1720, 720), Picture("wide"),
        Size(1280, 720),
        Do(static () => World.Find<Sky>()!.exposure = 0.1f),
        Wait(0.2f),
        Picture("night"),
        Put(new(520, -6, 150), yaw: 200),
        Wait(2),
        Picture("under-water"),
    ];

    /// <summary>A job, a boss, money and somebody who shoots.</summary>
    static void Excite()
    {
        // Label, countdown and rows are set directly, so no job has to be running.
        World.Find<MissionLabel>()!.Show("Bring the guest to Casino Aurora", 0);
        World.Find<MissionTimer>()!.StartCountdown(83, null);
        World.Find<HUDText>()!.AddRow("+C250", Color.Green);
        World.Find<HUDText>()!.AddRow("+40 XP", Color.Green);
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.score = 12480;
        save.Save();
        World.Find<MiniMap>()!.ActivateTargetCursor(new(900, 0, 300), TargetCursorType.Taxi);
        // A named object of the scene is passed where a shooter would be.
        World.Find<HUDHitIndicator>()!.Show(World.FindByName("Entrances"));
    }
}
