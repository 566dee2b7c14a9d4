namespace Bots;

/// <summary>Sees to it that the player sees his hero, or what he rides, through whatever goes on about him.</summary>
sealed class SightWatch(Findings findings)
{
    /// <summary>Seconds for which something may come between.</summary>
    const float Allowed = 1;

    /// <summary>Of a thing that is seen through, the most that is left; and metres from the
    /// middle of a post that opens before him.</summary>
    const float Clear = 0.6f, Post = 0.36f;

    /// <summary>
    /// Of the hero himself, what can hardly be seen; and degrees by which somebody looks down on him who finds no room for that
    /// under a low ceiling.
    /// </summary>
    const float Faint = 0.2f, Steep = 45;

    static readonly HumanBone[] parts = [HumanBone.Head, HumanBone.Chest, HumanBone.Hips, HumanBone.LeftLowerLeg];

    readonly Lasting lasting = new();
    readonly RayHit[] hits = new RayHit[32];

    public void Forget() => lasting.Forget();

    public void Look(Bot bot)
    {
        var hero = bot.Hero.HeroObject!;
        var cover = Cover(hero);
        if (lasting.IsTooLong(hero, "hidden", IsMissed(bot) && cover is not null, Allowed))
            findings.Add("hidden hero", $"by {cover}, {Account.Of(hero)}, {bot.Doing}, {bot.Mode}, "
                + $"eye at {ServiceLocator.GetCamera()!.Transform.Position:0.0}, {World.Find<CameraRigController>()!.FreeDistance:0.0} m of room, "
                + $"looks by {ServiceLocator.GetCamera()!.Transform.EulerAngles:0}, he by {hero.Transform.EulerAngles:0}");
    }

    /// <summary>Neither does the player look through his eyes, nor at a screen or at goods.</summary>
    static bool IsMissed(Bot bot) =>
        !InputUtils.GetIsGamePaused() && !Bot.IsChoosing && bot.Hero.AimingController.OrNull()?.IsAiming != true;

    /// <summary>What hides him, if nothing of him is in the picture.</summary>
    string? Cover(SceneObject hero)
    {
        if (hero.FindBelow<SkinnedMeshRenderer>()!.Overrides?.color.A < Faint
            && Maths.DeltaAngle(0, ServiceLocator.GetCamera()!.Transform.EulerAngles.X) < Steep)
            return "his own transparency";
        // A tall machine is seen over what hides its driver.
        if (hero.Root != hero && (World.Find<CameraRigController>().OrNull()?.Anchor).OrNull() is { } anchor
            && CoverOf(anchor.Goal, hero.Root) is null)
            return null;
        var cover = default(string);
        var animator = hero.Find<Animator>()!;
        foreach (var part in parts)
            if (CoverOf(animator.GetBone(part)!.Position, hero.Root) is { } thing)
                cover ??= thing;
            else
                return null;
        return cover;
    }

    string? CoverOf(Vector3 point, SceneObject own)
    {
        var camera = ServiceLocator.GetCamera()!;
        var pixel = camera.WorldToScreen(point);
        if (pixel.Z <= 0 || pixel.X < 0 || pixel.X > camera.PixelWidth || pixel.Y < 0 || pixel.Y > camera.PixelHeight)
            return "the edge of the picture";
        var sight = camera.SightRay(new(pixel.X, pixel.Y));
        var count = PhysicsQuery.RayAll(
            sight.Origin, sight.Direction, hits, Vector3.Distance(sight.Origin, point), triggers: Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider.Object.Root != own && !IsOpen(hits[i].Collider))
                return $"'{hits[i].Collider.Object.Root.Name}/{hits[i].Collider.Object.Name}'";
        return null;
    }

    /// <summary>Each limb of somebody who has fallen is a body of its own.</summary>
    static bool IsOpen(Collider thing) => thing is CapsuleCollider { radius: < Post } && !thing.Body.Exists()
        || thing.Body.Exists() && (thing.TryFindAbove(out Health? whole) ? whole.Object : thing.Body.Object)
            .FindAllBelow<Renderer>().Any(static part => part.Overrides?.color.A < Clear);
}
