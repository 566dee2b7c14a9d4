using App.GUI;

namespace Views.Places;

/// <summary>From the hall to each table, past the exchange that opens for whoever has no chips, and back to where one stood.</summary>
public sealed class CasinoWaysView : View
{
    public override string Scene => SceneNames.Casino;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Picture("door"),
        .. ThereAndBack("BlackJackMiniGame", SceneNames.BlackJackScene, Key.Escape, Key.E),
        .. ThereAndBack("RouletteMiniGame", SceneNames.RouletteScene, Key.Escape, Key.E),
    ];

    /// <summary>Through a marked spot to its table, and out again to where one came from.</summary>
    static Step[] ThereAndBack(string way, string table, params Key[] leave) =>
    [
        stage =>
        {
            var spot = World.FindByName("Way to " + way)!.Transform;
            Put(spot.Position + spot.Forward, spot.EulerAngles.Y + 180)(stage);
        },
        Wait(0.5f), Press(Key.E), Arrive(table), Picture("at " + way), .. leave.Select(key => Press(key, 0.3f)), Arrive(SceneNames.Casino),
        Picture("back from " + way),
    ];
}
