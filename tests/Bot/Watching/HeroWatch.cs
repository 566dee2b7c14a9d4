namespace Bots;

/// <summary>Sees to it that the player can see and move his hero: no wall around him, and an eye that follows him and the mouse.</summary>
sealed class HeroWatch(Findings findings)
{
    /// <summary>Seconds that any of it may last, and that somebody dead or arrested may wait for his next chance.</summary>
    const float Allowed = 3, LongestEnd = 30;

    /// <summary>Seconds that a throw may take. As long as one goes on, nobody else can begin another.</summary>
    const float LongestThrow = 10;

    /// <summary>Metres from which the hero is a dot, and seconds that a look may rest though the mouse moves.</summary>
    const float Farthest = 30, Frozen = 5;

    /// <summary>Pixels to a side that nobody moves the mouse without wanting to look there.</summary>
    const float Nudge = 3;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    readonly Lasting lasting = new();
    readonly Collider[] touched = new Collider[4];
    float lastYaw, lastMouse;

    public void Forget() => lasting.Forget();

    public void Look(Bot bot)
    {
        var hero = bot.Hero.HeroObject!;
        var eye = ServiceLocator.GetCamera()!.Transform;
        var isUp = !bot.IsDead && ServiceLocator.Get<CrimeManager>().OrNull()?.Busted != true;
        Note(bot, hero, "never comes back", !isUp, LongestEnd);
        Note(bot, hero, "a throw that never ends", World.Find<AnimationSimulator>().OrNull()?.IsRunning == true, LongestThrow);
        Note(bot, hero, "hero in a wall", isUp && !bot.IsRiding && IsInWall(hero), Allowed);
        Note(bot, hero, "hero out of sight", !Bot.IsChoosing && Vector3.Distance(eye.Position, bot.Position) > Farthest, Allowed);
        Note(bot, hero, "frozen camera", isUp && !bot.IsRiding && IsFrozen(eye), Frozen);
        (lastYaw, lastMouse) = (eye.EulerAngles.Y, Input.MousePosition.X);
    }

    bool IsFrozen(Transform eye) => eye.EulerAngles.Y == lastYaw && MathF.Abs(Input.MousePosition.X - lastMouse) > Nudge;

    /// <summary>His middle is, whichever way up he is.</summary>
    bool IsInWall(SceneObject hero) =>
        PhysicsQuery.OverlapSphere(hero.Find<Collider>()!.Bounds.Center, 0.08f, touched, walls, Triggers.Ignore) > 0;

    void Note(Bot bot, SceneObject hero, string fault, bool isSo, float allowed)
    {
        if (lasting.IsTooLong(hero, fault, isSo, allowed))
            findings.Add(fault, $"{Account.Of(hero)}, {bot.Doing}, {bot.Mode}, {hero.Find<Animator>()!.GetState().Path}");
    }
}
