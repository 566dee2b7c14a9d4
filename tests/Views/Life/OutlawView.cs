using App.Core;
using App.Player;
using Bots;

namespace Views.Life;

/// <summary>
/// With nothing but keys and a mouse, through the hero's own camera: he beats people, earns his stars, takes a car, is chased and
/// arrested.
/// </summary>
public sealed class OutlawView : View
{
    /// <summary>Seconds for each thing to happen, counted in frames: the game's own clock rests while a screen is open.</summary>
    const float Patience = 60;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(2), Run];

    static void Run(Stage stage)
    {
        var step = 0;
        Pastime[] plan = [new Assault(stars: 1), new Getaway()];
        var bot = new Bot(seed: 2, () => [plan[step++ % plan.Length]]);
        var crime = World.Find<CrimeManager>()!;
        // Nobody forgets him before the chase is over.
        crime.decreaseCriminalitySpeed = 0;
        Play(stage, bot, () => crime.StarCount > 0);
        stage.TakePicture("star");
        Play(stage, bot, () => bot.IsRiding);
        stage.TakePicture("car");
        Play(stage, bot, () => crime.Busted);
        stage.TakePicture("arrest");
        Play(stage, bot, () => !crime.Busted);
        stage.Play(0.5f);
        stage.TakePicture("station");
    }

    static void Play(Stage stage, Bot bot, Func<bool> condition)
    {
        for (var frame = 0; !condition() && frame * Time.PhysicsStep < Patience; frame++)
        {
            bot.Play();
            stage.Play(Time.PhysicsStep);
        }
    }
}
