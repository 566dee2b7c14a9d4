using Content.Hud;

namespace Game.Tests.Ai;

/// <summary>The real city with somebody in it who plays.</summary>
public sealed class LivingCityTests : GameTest
{
    const int Seconds = 120;

    /// <summary>Metres; the ground is at 0, the bottom of the sea far above this.</summary>
    const float Underworld = -20;

    readonly ScriptedInput hands = new();
    readonly List<SceneObject> found = [];

    [Fact]
    public void Two_minutes_of_wild_play_break_nothing()
    {
        Input.Source = hands;
        KeyMap.Apply();
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        var player = new RandomPlayer(hands, seed: 7);
        var hero = World.FindByTag(Tags.Player)!;
        var (modes, life) = (new HashSet<CharacterMode>(), hero.Find<Health>()!);
        for (var second = 0; second < Seconds; second++)
        {
            for (var step = 0; step < 1 / Time.PhysicsStep; step++)
            {
                player.Act();
                Loop.Frame(Time.PhysicsStep);
            }
            if (second == Seconds / 2)
                life.Kill(DamageTypes.Punch, null);
            modes.Add(hero.Find<CharacterModesHandler>()!.GetRunningMode());
            Count(Tags.Player, most: 1);
            Count(Tags.Enemy, most: 60);
            Count(Tags.Vehicle, most: 100);
        }
        Assert.True(modes.Count > 3, $"All he did was {string.Join(", ", modes)}.");
        Assert.False(life.Dead());
        Assert.Empty(Log.Errors);
    }

    public override void Dispose()
    {
        InputMap.Buttons.Clear();
        base.Dispose();
    }

    /// <summary>Those in the streets, not those in a pool.</summary>
    void Count(string tag, int most)
    {
        World.FindAllByTag(tag, found);
        found.RemoveAll(thing => thing.Parent.Exists());
        // A place that is no number lies nowhere, neither above nor below.
        Assert.DoesNotContain(found, thing => !(thing.Transform.Position.Y > Underworld));
        Assert.InRange(found.Count, 0, most);
    }
}
